import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PdfAnswerRecord } from '../answers/types';
import { logOut } from '../auth/slice';

interface PdfAnswers {
  assignId: string;
  /** The answers as the text of their QR code. */
  stringQr: string;
  answers: PdfAnswerRecord[];
}

interface PdfAnswersState {
  pdfAnswersCached: Record<string, PdfAnswers>;
}

const initialState: PdfAnswersState = { pdfAnswersCached: {} };

/** What the pupil last gave on each PDF answer sheet, until sign-out or the end of the app. */
const slice = createSlice({
  name: 'pafAnswersCached',
  initialState,
  reducers: {
    addPdfAnswerCached: (state, { payload }: PayloadAction<PdfAnswers>) => {
      const { assignId, stringQr, answers } = payload;
      state.pdfAnswersCached[assignId] = { assignId, stringQr, answers };
    },
  },
  extraReducers: builder => {
    builder.addCase(logOut, () => initialState);
  },
});

export const { addPdfAnswerCached } = slice.actions;
export const pdfAnswersReducer = slice.reducer;
