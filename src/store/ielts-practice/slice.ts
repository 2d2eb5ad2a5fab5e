import { createAction } from '@reduxjs/toolkit';
import { asList, requestActions, requestReducer } from '../request/slice';
import type { IeltsFilter, SpeakingAIDetail } from './types';

/** The failures carry nothing: only whoever waits hears why. */
const actions = requestActions('newIeltsSaga/', () => undefined);

export const topics = actions<{ token?: string }, IeltsFilter[]>(
  'fetchTopicListIelts',
  'fetchTopicListIeltsSuccess',
  'fetchTopicListIeltsFailure',
);
export const questionTypes = actions<{ token?: string; id: string }, IeltsFilter[]>(
  'fetchQuestionTypesIeltsById',
  'fetchQuestionTypesIeltsByIdSuccess',
  'fetchQuestionTypesIeltsByIdFailure',
);
export const speakingDetail = actions<{ token?: string; idPracetice: string }, SpeakingAIDetail>(
  'fetchDetailPraceticeIeltsSpeakingAI',
  'fetchDetailPraceticeIeltsSpeakingAISuccess',
  'fetchDetailPraceticeIeltsSpeakingAIFailure',
);
/** Tells the practice list of a skill to load again. */
export const actionForceUpdateListSkill = createAction('newIeltsSaga/actionForceUpdateListSkill');
/** The server has taken the spoken answer to the question with this step id. */
export const spokenAnswerAccepted = createAction<string>('newIeltsSaga/spokenAnswerAccepted');

export const { action: fetchTopicListIelts } = topics;
export const { action: fetchQuestionTypesIeltsById } = questionTypes;
export const { action: fetchDetailPraceticeIeltsSpeakingAI } = speakingDetail;

interface IeltsPracticeState {
  listTopics: IeltsFilter[];
  listQuestionsType: IeltsFilter[];
  /** Step ids of the questions answered since that detail was loaded: it doesn't know of them. */
  answeredSpeakingAI: string[];
  /** Only its change counts. */
  forceUpdateListSkill: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  loading: boolean;
  detailPraceticeIeltsSpeakingAI: SpeakingAIDetail | null;
}

const initialState: IeltsPracticeState = {
  loading: false,
  listTopics: [],
  listQuestionsType: [],
  detailPraceticeIeltsSpeakingAI: null,
  answeredSpeakingAI: [],
  forceUpdateListSkill: false,
};

export const newIeltsReducer = requestReducer(initialState, (on, builder) => {
  on(topics, { busy: 'loading', success: data => ({ listTopics: asList(data) }) });
  on(questionTypes, { busy: 'loading', success: data => ({ listQuestionsType: asList(data) }) });
  on(speakingDetail, {
    busy: 'loading',
    success: data => ({ detailPraceticeIeltsSpeakingAI: data, answeredSpeakingAI: [] }),
    failure: { detailPraceticeIeltsSpeakingAI: null },
  });
  builder.addCase(spokenAnswerAccepted, (state, { payload }) => {
    state.answeredSpeakingAI.push(payload);
  });
  builder.addCase(actionForceUpdateListSkill, state => {
    state.forceUpdateListSkill = !state.forceUpdateListSkill;
  });
});
