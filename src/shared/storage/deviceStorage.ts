import { keyValueStore } from '@/platform/key-value-store';
import { readClaims } from '@/shared/account/claims';
import type { Id } from '@/shared/ids';

/** What a setter answers when the device took the value. */
export const SAVED = 'THANH_CONG';

export const DEVICE_KEYS = {
  token: '@token',
  fcmToken: '@FCMToken',
  onSound: '@on_sound',
  onVibrate: '@on_vibrate',
  onDarkMode: '@on_dark_mode',
  onNotification: '@on_notification',
  currentAppIcon: '@current_app_icon',
  competition: '@competition+',
  competitionStart: 'Competition_',
  competitionClock: '@competitionClock+',
  answers: '@answers+',
  userPost: '@userpost',
  avatar: '@avatar',
  userPass: '@userpass',
  codeLumaro: '@codelumaro',
  firstTimeLogin: '@firstTimeLogin',
  birthdaySeen: '@isBirthDay',
  clockCorrection: '@clock_correction',
  rateApp: 'RateAppVelmora',
  unsentAnswers: '@unsentAnswers+',
  unsentPhotos: '@unsentPhotos+',
  tasksHeight: '@tasksHeight',
} as const;

/** Where the answers of an attempt lie until the server has accepted them. */
export const answersKey = (userId: Id, attempt: Id): string =>
  `${DEVICE_KEYS.answers}${userId}+${attempt}`;

type SetterAnswer = typeof SAVED | unknown;

const answer = async (work: () => Promise<unknown>): Promise<SetterAnswer> => {
  try {
    await work();
    return SAVED;
  } catch (error) {
    return error;
  }
};

const setter =
  (key: string) =>
  (value: string): Promise<SetterAnswer> =>
    answer(() => keyValueStore.setItem(key, value));

/** Null when nothing was ever stored, an empty text when the device can't read. */
const getter = (key: string) => async (): Promise<string | null> => {
  try {
    return await keyValueStore.getItem(key);
  } catch {
    return '';
  }
};

/** Of whoever is signed in. */
const ownId = async () => readClaims((await keyValueStore.getItem(DEVICE_KEYS.token)) ?? '').userId;

/** Answers of a mock exam belong to one test and one user of this device. */
const competitionKey = async (testId: string | number, userId?: string): Promise<string> =>
  `${DEVICE_KEYS.competition}${testId}${userId ?? (await ownId())}`;

const getToken = async (): Promise<{ token: string }> => ({
  token: (await getter(DEVICE_KEYS.token)()) ?? '',
});

/** Small values kept outside the persisted store. No operation throws. */
export const deviceStorage = {
  saveToken: setter(DEVICE_KEYS.token),
  getToken,

  saveFCMToken: setter(DEVICE_KEYS.fcmToken),
  getFCMToken: getter(DEVICE_KEYS.fcmToken),

  setOnSound: setter(DEVICE_KEYS.onSound),
  getOnSound: getter(DEVICE_KEYS.onSound),
  // Public, unused here: vibration, dark mode, notifications and the app's icon.
  setOnVibrate: setter(DEVICE_KEYS.onVibrate),
  getOnVibrate: getter(DEVICE_KEYS.onVibrate),
  setOnDarkMode: setter(DEVICE_KEYS.onDarkMode),
  getOnDarkMode: getter(DEVICE_KEYS.onDarkMode),
  getOnNotification: getter(DEVICE_KEYS.onNotification),

  saveCurrentAppIcon: setter(DEVICE_KEYS.currentAppIcon),
  /** Answers the failure itself, not a name, when the device can't read. */
  getCurrentAppIcon: async (): Promise<string | unknown> => {
    try {
      return (await keyValueStore.getItem(DEVICE_KEYS.currentAppIcon)) ?? 'appicon_default';
    } catch (error) {
      return error;
    }
  },

  /** What may still arrive after its pupil has signed out has to name them by `userId`. */
  setDataCompetition: <T extends { testId: string | number }>(
    record: T,
    userId?: string,
  ): Promise<SetterAnswer> =>
    answer(async () =>
      keyValueStore.setItem(await competitionKey(record.testId, userId), JSON.stringify(record)),
    ),
  getDataCompetition: async <T = unknown>(testId: string | number): Promise<T | ''> => {
    try {
      const text = await keyValueStore.getItem(await competitionKey(testId));
      return text ? (JSON.parse(text) as T) : '';
    } catch {
      return '';
    }
  },
  removeDataCompetition: (testId: string | number, userId?: string): void => {
    void answer(async () => keyValueStore.removeItem(await competitionKey(testId, userId)));
  },

  /** "1" once the birthday greeting has been closed. */
  saveBirthdaySeen: setter(DEVICE_KEYS.birthdaySeen),
  getBirthdaySeen: getter(DEVICE_KEYS.birthdaySeen),

  /** Milliseconds between the device's clock and the server's. */
  saveClockCorrection: setter(DEVICE_KEYS.clockCorrection),
  getClockCorrection: getter(DEVICE_KEYS.clockCorrection),

  /** "nonShowRating" once the pupil has rated the app, or wants no more of it. */
  saveRateApp: setter(DEVICE_KEYS.rateApp),
  getRateApp: getter(DEVICE_KEYS.rateApp),

  /** Of the school's tasks on the home tab, when they last stood there. */
  saveTasksHeight: setter(DEVICE_KEYS.tasksHeight),
  getTasksHeight: getter(DEVICE_KEYS.tasksHeight),

  saveUserPost: setter(DEVICE_KEYS.userPost),
  saveAvatar: setter(DEVICE_KEYS.avatar),
  saveUserPass: setter(DEVICE_KEYS.userPass),
  saveCodeLumaro: setter(DEVICE_KEYS.codeLumaro),
  removeFirstTimeLogin: (): Promise<SetterAnswer> =>
    answer(() => keyValueStore.removeItem(DEVICE_KEYS.firstTimeLogin)),
};
