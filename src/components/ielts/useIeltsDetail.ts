import type { ScreenNavigation } from '@/shared/navigation/screen';
import type { IeltsTest } from '@/store/ielts/types';

/** Opens a mock test from the list of either stack: each knows the screen by a name of its own. */
export const useIeltsDetail = (navigation: ScreenNavigation) => (config: IeltsTest) => {
  const isInside = navigation.getState()?.routeNames.includes('IeltsExamDetailScreen');
  const params = { config, statusbar: 'light-content' } as const;
  if (isInside) navigation.navigate('IeltsRoutes', { screen: 'IeltsExamDetailScreen', params });
  else navigation.navigate('IeltsExamDetail', params);
};
