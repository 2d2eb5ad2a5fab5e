import { createAction } from '@reduxjs/toolkit';

/**
 * A success or failure action that says in `meta` what was asked. Where one list grows page by
 * page, a reducer needs it to drop what arrives late for something no longer on screen.
 */
export const outcomeAction = <Payload, Args extends object>(type: string) =>
  createAction(type, (payload: Payload, asked: Args) => ({ payload, meta: asked }));
