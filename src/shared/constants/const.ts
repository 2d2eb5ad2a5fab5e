import { Dimensions, PixelRatio } from 'react-native';
import { isPad, isTablet, platformName } from '@/platform/device-info';
import { readClaims } from '@/shared/account/claims';
import { ADMIN_USER_IDS, SCHOOL_REGISTER_FORM } from '@/shared/settings';
import { TypeMarking } from './enums';

export { dataInternation, knowledge, problemsAMC } from './contests';
export { getMyInjectedJsAddToken, hideHeader } from './pageScripts';

// Taken once: layouts keep the metrics of the start, whatever the device is turned to later.
const atStart = Dimensions.get('window');

export const SCREEN_WIDTH = Math.min(atStart.width, atStart.height);
export const SCREEN_HEIGHT = Math.max(atStart.width, atStart.height);
export const WINDOW = { width: SCREEN_WIDTH, height: SCREEN_HEIGHT };
/** Height of a 16:9 video as wide as the upright window. */
export const SCREEN_HEIGHT_YOUTUBE = PixelRatio.roundToNearestPixel(
  WINDOW.width / 1.7777777777777777,
);

/** JPEG quality of photos in answers, per cent. */
export const QUALITY_RESIZE = 50;
export const LIMIT_NUMBER_PICTURES = 18;
export const PADDING_HORI_IPAD = 40;
export const REQUEST_TIME_OUT = platformName === 'ios' ? 60000 : 70000;
/**
 * For work that is handed in, while the pupil can do nothing: by the usual time-out, and then a
 * question how it stands, a line that has died took minutes.
 */
export const SUBMIT_TIME_OUT = 30_000;
export const USER_ID_ADMIN = ADMIN_USER_IDS;
export const urlRegisterSchoolOnline = SCHOOL_REGISTER_FORM;

/** True for every tablet; `isPad` of the platform is for iPads alone. Asked at every call. */
export const isIpad = (): boolean => isPad || isTablet();

const AMC_LEVELS: Record<string, string> = {
  C9: 'AMC10',
  C10: 'AMC10',
  C11: 'AMC12',
  C12: 'AMC12',
};

export const getDataCourseAmc = (token: string): string =>
  AMC_LEVELS[readClaims(token).GradeId ?? ''] ?? 'AMC8';

// Public, though nothing here uses them.
export const NUMBER_ITEM_LIST = 8;
export const GESTURESENABLED = true;
export const typeMarkingNotWork = TypeMarking.onlyView;
/** The one school that may choose its own app icon. */
export const CreateBySchoolIDDLV = 65;
