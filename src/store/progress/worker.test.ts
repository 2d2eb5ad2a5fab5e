import { fetchStudyActivitiesRequest } from '../account/actions';
import { describeRequests } from '../testing/requests';
import { chart, history, mastery, overview } from './slice';

const dataError = 'Lỗi Dữ Liệu!';
const rows = [{ timeLine: 5 }];

describeRequests('progress', {
  history: {
    action: history.action,
    payload: { timestamp: 0 },
    reply: rows,
    keeps: ({ process: { listProcess, timeStamp, isLoading } }) => [
      listProcess,
      timeStamp,
      isLoading,
    ],
    success: [rows, 5, false],
    failure: [[], 0, false],
    tells: 'nobody',
    latest: true,
  },
  overview: {
    action: overview.action,
    reply: { accuracy: 80 },
    keeps: state => state.process.userInfomation,
    success: { accuracy: 80 },
    failure: {},
    tells: 'nobody',
  },
  mastery: {
    action: mastery.action,
    reply: { data: [] },
    keeps: ({ process: { dataMatery, isLoadMateryLoading } }) => [dataMatery, isLoadMateryLoading],
    success: [{ data: [] }, false],
    failure: [{}, false],
    tells: 'nobody',
    latest: true,
  },
  'chart of a subject': {
    action: chart.action,
    reply: { data: [] },
    keeps: state => state.process.dataChartSubjectId,
    success: { data: [] },
    failure: dataError,
    offline: dataError,
    newest: true,
  },
  'study diary': {
    action: fetchStudyActivitiesRequest,
    reply: { scoreLogs: [] },
    offline: dataError,
  },
});
