import { navigateWhenReady } from '@/shared/navigation/navigationRef';
import { isPlayerOpen } from '@/shared/navigation/players';
import { flushPages } from '@/shared/pages/useFlush';

/** The data part of a push message. */
export interface PushNotificationData {
  view?: string;
  missionId?: string;
  classId?: string;
  assignId?: string;
}

const HOMEWORK = ['Assign_Class_Student', 'Assign_Back_Student', 'Assign_Class_Student_Done'];

let pending: PushNotificationData | undefined;

/** The message that came last while the app was in the background. Any routing drops it. */
export const pendingMessage = () => pending;
export const setPendingMessage = (data: PushNotificationData | undefined): void => {
  pending = data;
};

const open = (data: PushNotificationData | undefined) => {
  const { view = '', missionId, classId, assignId } = data ?? {};
  if (view === 'Mission_Student' && missionId) {
    navigateWhenReady('MissonDetail', {
      item: { _id: missionId },
      statusbar: 'light-content',
      subjectId: 'TOAN',
      listProbIdAndProbHierachy: {},
    });
  } else if (HOMEWORK.includes(view) && classId) {
    navigateWhenReady('ListHomeWork', {
      idClass: classId,
      assignId,
      name: '',
      subjectCode: '',
      teacherName: '',
      statusbar: 'light-content',
      goFrom: 'notification',
    });
  }
};

/**
 * Opens what a notification is about, as soon as there is somewhere to open it. That ends a running
 * player: what is being typed there comes first.
 */
export const routeNotification = (data: PushNotificationData | undefined): void => {
  pending = undefined;
  if (isPlayerOpen()) void flushPages().then(() => open(data));
  else open(data);
};
