import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { EventDelivery, SchoolExamEvent } from './examEvents';

export const snowPlow = requestActions('', failureForms.error)<EventDelivery, SchoolExamEvent[]>(
  'TRACK_SNOW_PLOW_REQUEST',
  'TRACK_SNOW_PLOW_SUCCESS',
  'TRACK_SNOW_PLOW_FAILURE',
);

export const { action: trackSnowPlowRequest } = snowPlow;

/** No screen reads this slice: it belongs to the store's public shape. */
interface SnowPlowState {
  /** Events that still have to arrive. Nothing is held back as yet. */
  snowData: SchoolExamEvent[];
}

const initialState: SnowPlowState = { snowData: [] };

export const snowPlowReducer = requestReducer(initialState, on => {
  on(snowPlow, {
    success: (delivered, { snowData }) => ({
      snowData: snowData.filter(({ eid }) => !delivered.some(event => event.eid === eid)),
    }),
  });
});
