import { fresh } from '../http/storage';
import { readJson, send } from '../http/transports';

/**
 * A JSON file of object storage as it is now, whatever the status it came with. To restore a pupil's
 * answers take `readAnswerFile`: here a missing file and a dead line look alike.
 */
export const getDataJSON = async (url: string): Promise<unknown> => {
  let status: number | undefined;
  try {
    const response = await send(fresh(url));
    ({ status } = response);
    return await readJson(response);
  } catch {
    return { error: 'Lỗi 503', status };
  }
};
