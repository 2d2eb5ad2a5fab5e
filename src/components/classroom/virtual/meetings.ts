import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/device-info';
import { openAddress } from '@/platform/open-outside';
import {
  CLASSIN_APP_STORE,
  CLASSIN_APP_STORE_PAGE,
  CLASSIN_PLAY_STORE,
  CLASSIN_PLAY_STORE_PAGE,
  MEETING_SERVICE,
  ZOOM_APP_STORE,
  ZOOM_PLAY_STORE,
} from '@/shared/settings';
import type { VirtualClassSchedule } from '@/store/classroom/types';

interface MeetingAppInfo {
  title: string;
  ios: string;
  android: string;
}

const ZOOM: MeetingAppInfo = { title: 'Zoom', ios: ZOOM_APP_STORE, android: ZOOM_PLAY_STORE };
const CLASS_IN: MeetingAppInfo = {
  title: 'ClassIn',
  ios: CLASSIN_APP_STORE,
  android: CLASSIN_PLAY_STORE,
};
/** The agenda opens the stores in a browser. */
const CLASS_IN_PAGES: MeetingAppInfo = {
  title: 'ClassIn',
  ios: CLASSIN_APP_STORE_PAGE,
  android: CLASSIN_PLAY_STORE_PAGE,
};

const appOf = ({ zoomData, classinData }: VirtualClassSchedule): MeetingAppInfo | undefined =>
  zoomData ? ZOOM : classinData ? CLASS_IN : undefined;

export const parseZoomLink = (link: string) => ({
  number: /\/j\/(\d+)/.exec(link)?.[1],
  password: /pwd=([^&]*)/.exec(link)?.[1] ?? '',
});

const ZOOM_HOST = MEETING_SERVICE.replace(/^\w+:\/\/|\/.*$/g, '');

/** The Zoom app's own link. An address without a meeting number is left to the browser. */
export const zoomAppLink = (link: string): string => {
  const { number, password } = parseZoomLink(link);
  return number ? `zoomus://${ZOOM_HOST}/join?confno=${number}&pwd=${password}` : link;
};

const offerApp = (app: MeetingAppInfo | undefined) => {
  if (!app) return;
  showAlert('Tải về ứng dụng?', `Bạn chưa cài ứng dụng ${app.title}`, [
    { text: 'Đóng', style: 'cancel' },
    {
      text: 'Tải về ngay!',
      onPress: () => void openAddress(app[platformName]).catch(() => undefined),
    },
  ]);
};

const open = (link: string, app: MeetingAppInfo | undefined) =>
  openAddress(link).catch(() => offerApp(app));

/** Opens a class in its meeting app, or offers the app. */
export const openClass = (virtual: VirtualClassSchedule, link: string): Promise<void> => {
  const app = appOf(virtual);
  return open(app === CLASS_IN ? link : zoomAppLink(link), app);
};

/** The agenda knows no more than the address. */
export const openMeeting = (link: string): Promise<void> => open(link, CLASS_IN_PAGES);
