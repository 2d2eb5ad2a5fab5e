/**
 * Build-time settings. Expo writes `process.env.EXPO_PUBLIC_*` into the bundle, so each must be
 * named in full here. The defaults point at the stand-in services; a deployment gives its own.
 */
const STAND_IN = 'http://localhost:4010/';

/** Callers append relative paths without a separator of their own. */
export const asBase = (address: string) => (address.endsWith('/') ? address : `${address}/`);

const list = (text: string | undefined) =>
  (text ?? '')
    .split(',')
    .map(item => item.trim())
    .filter(Boolean);

export const API_BASE = asBase(process.env.EXPO_PUBLIC_API_BASE ?? `${STAND_IN}main/`);
export const API_BASE_OAUTH = asBase(process.env.EXPO_PUBLIC_API_BASE_OAUTH ?? `${STAND_IN}oauth/`);
/** Our own stand-in signs pupils in: it believes in sign-ins that no provider has seen. */
export const USES_STAND_IN = API_BASE_OAUTH.startsWith(STAND_IN);
export const API_SCHOOL = asBase(process.env.EXPO_PUBLIC_API_SCHOOL ?? `${STAND_IN}school/`);
export const API_BRANH = asBase(process.env.EXPO_PUBLIC_API_BRANH ?? `${STAND_IN}qel/`);
/** Public, unused here: codes are drawn on the device. */
export const API_BRANH_IO = asBase(process.env.EXPO_PUBLIC_API_BRANH_IO ?? `${STAND_IN}qr/`);
export const URL_APP = asBase(process.env.EXPO_PUBLIC_URL_APP ?? `${STAND_IN}web/`);
export const URLMOCKEXAM = asBase(process.env.EXPO_PUBLIC_URLMOCKEXAM ?? `${STAND_IN}mock-exam/`);
/** The paths below it begin with "forum/" themselves. */
export const API_FORUM = asBase(process.env.EXPO_PUBLIC_API_FORUM ?? STAND_IN);
/** Object storage with the answer files of school exams. */
export const EXAM_ANSWER_BUCKET = asBase(
  process.env.EXPO_PUBLIC_EXAM_ANSWER_BUCKET ?? `${STAND_IN}storage/`,
);

/** A public clock, for countdowns on phones whose own is wrong. */
export const WORLD_TIME_BASE = asBase(
  process.env.EXPO_PUBLIC_WORLD_TIME_BASE ?? `${STAND_IN}time/`,
);

/** The product's web address as pupils read it, in exams and on their proof. */
export const PRODUCT_SITE = process.env.EXPO_PUBLIC_PRODUCT_SITE ?? 'velmora.example';

/** Regional collectors of exam events; one of them gets each event. Without any, none is sent. */
export const EXAM_COLLECTORS = list(
  process.env.EXPO_PUBLIC_EXAM_COLLECTORS ?? `${STAND_IN}collector`,
).map(asBase);

/** Deep-link service: its key and the address of its link look-up. */
export const BRANCH_KEY = process.env.EXPO_PUBLIC_BRANCH_KEY ?? 'stand-in';
export const BRANCH_API = asBase(process.env.EXPO_PUBLIC_BRANCH_API ?? `${STAND_IN}deep-link/`);
/** Host of the app's own short links. */
export const LINK_DOMAIN = process.env.EXPO_PUBLIC_LINK_DOMAIN ?? 'go.velmora.vn';

export const WEB_CLIENT_ID = process.env.EXPO_PUBLIC_WEB_CLIENT_ID ?? '';
export const IOS_CLIENT_ID = process.env.EXPO_PUBLIC_IOS_CLIENT_ID ?? '';
/** On when the app's identifier may use "Sign in with Apple". */
export const APPLE_SIGN_IN = Boolean(process.env.EXPO_PUBLIC_APPLE_SIGN_IN);
export const PUSH_SENDER_ID = process.env.EXPO_PUBLIC_PUSH_SENDER_ID ?? '';

/** Sign-on pages outside the app. */
export const MICROSOFT_SIGN_IN =
  process.env.EXPO_PUBLIC_MICROSOFT_SIGN_IN ?? `${STAND_IN}sign-on/microsoft`;
export const CITY_SIGN_ON = asBase(
  process.env.EXPO_PUBLIC_CITY_SIGN_ON ?? `${STAND_IN}sign-on/city`,
);
/** Takes sign-up messages, which cost money. Nobody has the default. */
export const SMS_SHORT_NUMBER = process.env.EXPO_PUBLIC_SMS_SHORT_NUMBER ?? '0000';

/** Origins of the web app and of the primary-school web app: sign-on pages come back to them. */
export const WEB_APP_ORIGIN =
  process.env.EXPO_PUBLIC_WEB_APP_ORIGIN ?? 'http://web-app.localhost:4010';
export const KIDS_WEB_APP_ORIGIN =
  process.env.EXPO_PUBLIC_KIDS_WEB_APP_ORIGIN ?? 'http://kids-web-app.localhost:4010';

/** What tells the newest version in each store: the App Store's look-up, the Play Store's own page. */
export const APP_STORE = asBase(process.env.EXPO_PUBLIC_APP_STORE ?? `${STAND_IN}store/`);
export const PLAY_STORE = asBase(process.env.EXPO_PUBLIC_PLAY_STORE ?? `${STAND_IN}store/`);

/** The app's own pages in the two stores, for a rating; the maker's pages, for the settings screen. */
export const GOOGLE_PLAY_APP =
  process.env.EXPO_PUBLIC_GOOGLE_PLAY_APP ??
  `${PLAY_STORE}store/apps/details?id=vn.velmora.app&hl=vi`;
export const ITUNES_APPLE_APP =
  process.env.EXPO_PUBLIC_ITUNES_APPLE_APP ?? `${APP_STORE}lookup?bundleId=vn.velmora.app`;
export const FB_PAGE = process.env.EXPO_PUBLIC_FB_PAGE ?? `${STAND_IN}web/facebook`;
export const YOUTUBE_PAGE = process.env.EXPO_PUBLIC_YOUTUBE_PAGE ?? `${STAND_IN}web/youtube`;
export const ITUNES_APPLE_APP_FB =
  process.env.EXPO_PUBLIC_ITUNES_APPLE_APP_FB ?? 'itms-apps://apps.apple.com/app/id284882215';
export const GOOGLE_PLAY_APP_FB =
  process.env.EXPO_PUBLIC_GOOGLE_PLAY_APP_FB ??
  'https://play.google.com/store/apps/details?id=com.facebook.katana';

/** On when pupils take their school's exams in the app. Otherwise it offers them in the web app. */
export const OPEN_EXAM = Boolean(process.env.EXPO_PUBLIC_OPEN_EXAM);

/** Accounts of designated administrators, separated by commas. No real account has the default. */
export const ADMIN_USER_IDS = list(
  process.env.EXPO_PUBLIC_ADMIN_USER_IDS ?? '000000000000000000000000',
);
export const SCHOOL_REGISTER_FORM =
  process.env.EXPO_PUBLIC_SCHOOL_REGISTER_FORM ?? `${STAND_IN}web/register-school`;

/** Downloaded to measure the connection, which takes it to be 12,000,000 bytes long. */
export const SPEED_TEST_FILE =
  process.env.EXPO_PUBLIC_SPEED_TEST_FILE ?? `${STAND_IN}web/speed-test`;
/** Numbers with 010 belong to nobody in Việt Nam. */
export const SUPPORT_HOTLINE = process.env.EXPO_PUBLIC_SUPPORT_HOTLINE ?? '0100 000 100';
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'hotro@velmora.example';
export const TERMS_PAGE = process.env.EXPO_PUBLIC_TERMS_PAGE ?? `${URL_APP}privacy-policy/`;
/** Site of the interactive textbook. */
export const TEXTBOOK_SITE = asBase(process.env.EXPO_PUBLIC_TEXTBOOK_SITE ?? `${URL_APP}textbook/`);
export const SUPPORT_CHAT = process.env.EXPO_PUBLIC_SUPPORT_CHAT ?? `${STAND_IN}web/support-chat`;
/** Tells of the printed books that are offered beside mock exams. */
export const PROMOTION_PAGE = process.env.EXPO_PUBLIC_PROMOTION_PAGE ?? `${STAND_IN}web/books`;
/** Stands in for teachers without a picture of their own. */
export const ONLINE_TEACHER_PICTURE_URL =
  process.env.EXPO_PUBLIC_ONLINE_TEACHER_PICTURE_URL ?? `${STAND_IN}storage/learning/teacher.png`;
/** Stylesheet of the icon font on the page round a course's lesson. Nothing there needs it by default. */
export const LESSON_ICON_STYLES = process.env.EXPO_PUBLIC_LESSON_ICON_STYLES ?? '';
/** Web address of the service in which live lessons meet. */
export const MEETING_SERVICE = process.env.EXPO_PUBLIC_MEETING_SERVICE ?? 'https://zoom.us/';
/** Pages of the meeting apps in the stores, by the stores' own links: itms-apps://…, market://… */
export const ZOOM_APP_STORE = process.env.EXPO_PUBLIC_ZOOM_APP_STORE ?? `${APP_STORE}zoom`;
export const ZOOM_PLAY_STORE = process.env.EXPO_PUBLIC_ZOOM_PLAY_STORE ?? `${PLAY_STORE}zoom`;
export const CLASSIN_APP_STORE = process.env.EXPO_PUBLIC_CLASSIN_APP_STORE ?? `${APP_STORE}classin`;
export const CLASSIN_PLAY_STORE =
  process.env.EXPO_PUBLIC_CLASSIN_PLAY_STORE ?? `${PLAY_STORE}classin`;
/** Two of them by their web addresses. */
export const CLASSIN_APP_STORE_PAGE =
  process.env.EXPO_PUBLIC_CLASSIN_APP_STORE_PAGE ?? `${APP_STORE}classin`;
export const CLASSIN_PLAY_STORE_PAGE =
  process.env.EXPO_PUBLIC_CLASSIN_PLAY_STORE_PAGE ?? `${PLAY_STORE}classin`;
/** Key of the video service, for its player. Public, unused here. */
export const apiKeyYoutube = process.env.EXPO_PUBLIC_YOUTUBE_KEY ?? '';
/** Its embedded player, such as https://www.youtube.com/embed/, takes a video's id at its end. */
export const VIDEO_EMBED = asBase(
  process.env.EXPO_PUBLIC_VIDEO_EMBED ?? `${STAND_IN}frames/embed/`,
);
/** Its pictures of videos, below "vi/", such as https://img.youtube.com/ */
export const VIDEO_THUMBNAILS = asBase(
  process.env.EXPO_PUBLIC_VIDEO_THUMBNAILS ?? `${STAND_IN}frames/`,
);
/** The service's own page with a video, such as https://www.youtube.com/watch?v= */
export const VIDEO_WATCH = process.env.EXPO_PUBLIC_VIDEO_WATCH ?? `${STAND_IN}frames/watch?v=`;
export const VIDEO_DOMAIN = process.env.EXPO_PUBLIC_VIDEO_DOMAIN ?? 'youtube.com';
/** Domain of its short links. */
export const VIDEO_LINK_DOMAIN = process.env.EXPO_PUBLIC_VIDEO_LINK_DOMAIN ?? 'youtu.be';
/** Begins the links under which people share Vimeo's videos. */
export const VIMEO_SITE = asBase(process.env.EXPO_PUBLIC_VIMEO_SITE ?? 'https://vimeo.com/');
/** Its player, such as https://player.vimeo.com/ */
export const VIMEO_EMBED = asBase(process.env.EXPO_PUBLIC_VIMEO_EMBED ?? `${STAND_IN}frames/`);
/** What films' addresses begin with at both players. `player.html` frames no others. */
export const FILM_PLAYERS = [VIDEO_EMBED, `${VIMEO_EMBED}video/`];
/**
 * A secure address with the files of `public/web`, not below `URL_APP`. Players want such a one around
 * them: on phones `player.html` there frames the films of questions, and theory with a film stands there.
 */
export const FRAMING_PAGES = asBase(
  process.env.EXPO_PUBLIC_FRAMING_PAGES ?? 'http://127.0.0.1:4010/web/',
);
/** Online viewer of documents, such as https://docs.google.com/gview; takes the file in its query. */
export const DOCUMENT_VIEWER =
  process.env.EXPO_PUBLIC_DOCUMENT_VIEWER ?? `${STAND_IN}frames/viewer`;
/** Hosts for which the storages of papers and of lecture material sign their addresses. */
export const DOCUMENT_STORAGE_HOST =
  process.env.EXPO_PUBLIC_DOCUMENT_STORAGE_HOST ?? 'localhost:4010';
export const MATERIAL_STORAGE_HOST =
  process.env.EXPO_PUBLIC_MATERIAL_STORAGE_HOST ?? 'localhost:4010';
/** Plays lessons that come as SCORM packages; takes the lesson and the pupil's token in its query. */
export const SCORM_PLAYER = process.env.EXPO_PUBLIC_SCORM_PLAYER ?? `${STAND_IN}frames/scorm`;
/**
 * Sites whose lesson pages get the pupil's token, as "https://…/", separated by commas. Teachers type
 * addresses by hand: any other page opens without it. By default, the sites of our own services.
 */
export const TOKEN_SITES = process.env.EXPO_PUBLIC_TOKEN_SITES
  ? list(process.env.EXPO_PUBLIC_TOKEN_SITES).map(asBase)
  : [API_BASE, API_SCHOOL, URL_APP].flatMap(base => /^https?:\/\/[^/]+\//.exec(base) ?? []);
/** Every reader of answer QR codes must use the same: an upper-case word, "_" and four digits. */
export const ANSWER_QR_PASSPHRASE = process.env.EXPO_PUBLIC_ANSWER_QR_PASSPHRASE ?? 'VELMORA_2026';

/** Pictures of question pages. Without a setting they lie beside the page, in the web-asset folder. */
const besidePage = (address: string | undefined) => (address ? asBase(address) : '');
export const TEMPLATE_ICON_BASE = besidePage(process.env.EXPO_PUBLIC_TEMPLATE_ICON_BASE);
export const KIDS_WEB_ASSET_BASE = besidePage(process.env.EXPO_PUBLIC_KIDS_WEB_ASSET_BASE);

/** What a teacher's marks on photographed homework look like. By default they lie beside the page, too. */
export const MARK_RIGHT_ICON_URL = process.env.EXPO_PUBLIC_MARK_RIGHT_ICON_URL ?? 'mark-right.svg';
export const MARK_WRONG_ICON_URL = process.env.EXPO_PUBLIC_MARK_WRONG_ICON_URL ?? 'mark-wrong.svg';
