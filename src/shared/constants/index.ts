import { deviceStorage } from '@/shared/storage/deviceStorage';
import * as Const from './const';

/** Public ways to what this app imports from its own files. */
export const DataHelper = { getToken: deviceStorage.getToken };
export { Const };
