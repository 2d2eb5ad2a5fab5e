import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { builtRoutes, OpenScreenOptions } from '@/shared/navigation/options';
import type { IeltsStackRoutes } from '@/shared/navigation/routes';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { IeltsExamDetailScreen } from './exam/IeltsExamDetailScreen';
import { IeltsExamScreen } from './exam/IeltsExamScreen';
import { IeltsExamStep } from './exam/IeltsExamStep';
import { IeltsLoadingOverlay } from './LoadingScreenIelts';
import { ExamIeltsPlaying } from './player/ExamIeltsPlaying';
import { PraceticeIeltsPlaying } from './player/PraceticeIeltsPlaying';
import { ListPracticeIelts } from './practice/ListPracticeIelts';
import { ListPracticeIeltsSkill } from './practice/ListPracticeIeltsSkill';
import { ResultExamIeltsDashboard } from './results/ResultExamIeltsDashboard';
import { ResultExamIeltsDetail } from './results/ResultExamIeltsDetail';
import { ResultPracticeIetls } from './results/ResultPracticeIetls';
import { PraceticeIeltsSpeakingAIPlaying } from './speaking/PraceticeIeltsSpeakingAIPlaying';
import { PraceticeIeltsSpeakingIeltParts } from './speaking/PraceticeIeltsSpeakingIeltParts';
import { ResultIeltsSpeakingAI } from './speaking/ResultIeltsSpeakingAI';

const Stack = createNativeStackNavigator<ParamListBase>();

/** In their order: the first one opens unless another is named. Planned ones end in the notice. */
const ROUTES: {
  [Name in keyof IeltsStackRoutes]: {
    getComponent?: () => ComponentType<IeltsScreenProps<Name>>;
  };
} = {
  ListPracticeIelts: { getComponent: () => ListPracticeIelts },
  ListPracticeIeltsSkill: { getComponent: () => ListPracticeIeltsSkill },
  PraceticeIeltsPlaying: { getComponent: () => PraceticeIeltsPlaying },
  PraceticeIeltsSpeakingIeltParts: { getComponent: () => PraceticeIeltsSpeakingIeltParts },
  PraceticeIeltsSpeakingAIPlaying: { getComponent: () => PraceticeIeltsSpeakingAIPlaying },
  ResultPracticeIetls: { getComponent: () => ResultPracticeIetls },
  ResultExamIeltsDashboard: { getComponent: () => ResultExamIeltsDashboard },
  ResultExamIeltsDetail: { getComponent: () => ResultExamIeltsDetail },
  IeltsExamScreen: { getComponent: () => IeltsExamScreen },
  ResultIeltsSpeakingAI: { getComponent: () => ResultIeltsSpeakingAI },
  IeltsExamStep: { getComponent: () => IeltsExamStep },
  IeltsExamDetailScreen: { getComponent: () => IeltsExamDetailScreen },
  ExamIeltsPlaying: { getComponent: () => ExamIeltsPlaying },
};

export const IeltsRoutes = () => (
  <IeltsLoadingOverlay>
    <Stack.Navigator screenOptions={OpenScreenOptions()}>
      {builtRoutes(ROUTES).map(({ name, getComponent }) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Stack.Navigator>
  </IeltsLoadingOverlay>
);
