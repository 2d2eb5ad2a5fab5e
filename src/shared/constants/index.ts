import { deviceStorage } from '@/shared/storage/deviceStorage';
import * as Const from './const';

export const DataHelper = { getToken: deviceStorage.getToken };
export { Const };
