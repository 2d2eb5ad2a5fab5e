import type { OfAssigment } from '../assigment-playing/api';
import type { ContentType } from '../assigment-playing/types';
import { homeworkQuestions } from '../players/homeworkQuestions';
import { chooseQuestion } from '../players/resultQuestions';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import { selectCurrentQuestion } from '../test-result/slice';
import type { AssigmentDetail, AssigmentResultQuestion } from './types';

export const detail = requestActions('', failureForms.text)<
  { token: string } & OfAssigment,
  AssigmentDetail
>('GET_ASSIGMENT_DETAIL_REQUEST', 'GET_ASSIGMENT_DETAIL_SUCCESS', 'GET_ASSIGMENT_DETAIL_FAILURE');

export const { action: getAssigmentDetailRequest } = detail;

interface AssigmentResultState {
  assigmentContenType: ContentType | null;
  questions: AssigmentResultQuestion[];
  currentQuestion: AssigmentResultQuestion | null;
  // Nothing here reads these: they belong to the store's public shape.
  assigmentDetail: AssigmentDetail | null;
  loading: boolean;
}

const initialState: AssigmentResultState = {
  assigmentDetail: null,
  assigmentContenType: null,
  questions: [],
  currentQuestion: null,
  loading: true,
};

export const assigmentResultReducer = requestReducer(initialState, (on, builder) => {
  on(detail, {
    busy: 'loading',
    request: {
      assigmentDetail: null,
      questions: [],
      currentQuestion: null,
      assigmentContenType: null,
    },
    success: reply => ({
      assigmentDetail: reply,
      assigmentContenType: reply.assignmentContentType,
      questions: homeworkQuestions(reply.data).map(question => ({ ...question, isActive: false })),
    }),
    failure: { assigmentDetail: null, questions: [] },
  });
  builder.addCase(selectCurrentQuestion, (state, { payload }) => {
    const chosen = chooseQuestion(state, payload);
    if (chosen) chosen.assigmentContenType = state.assigmentContenType ?? undefined;
  });
});
