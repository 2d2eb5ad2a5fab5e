import { createAction, createReducer } from '@reduxjs/toolkit';

export const toogleAudioStatusChange = createAction<unknown>('TOOGLE_AUDIO_STATUS_CHANGE');

/** Sounds of the players; every launch begins with them on. */
export const audioReducer = createReducer({ audioStatus: true }, builder => {
  builder.addCase(toogleAudioStatusChange, state => {
    state.audioStatus = !state.audioStatus;
  });
});
