import { createAction } from '@reduxjs/toolkit';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { ContentMediaRecord } from './types';

export const contentMedia = requestActions('', failureForms.text)<
  { token?: string; id: string },
  ContentMediaRecord
>(
  'MDL_GET_CONTENT_MEDIA_REQUEST',
  'MDL_GET_CONTENT_MEDIA_SUCCESS',
  'MDL_GET_CONTENT_MEDIA_FAILURE',
);
export const { action: getContentMediaRequest } = contentMedia;
export const resetContentMediaAction = createAction<null>('MDL_RESET_CONTENT_MEDIA_ACTION');

/** No screen reads this slice: it belongs to the store's public shape. */
interface ContentState {
  contentMedia: ContentMediaRecord | null;
  loading: boolean;
}

const initialState: ContentState = { contentMedia: null, loading: true };

export const mediaContentReducer = requestReducer(initialState, (on, builder) => {
  on(contentMedia, { busy: 'loading', request: { contentMedia: null }, keeps: 'contentMedia' });
  builder.addCase(resetContentMediaAction, () => initialState);
});
