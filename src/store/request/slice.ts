import {
  type ActionCreatorWithPreparedPayload,
  type ActionReducerMapBuilder,
  createAction,
  createReducer,
  type Draft,
} from '@reduxjs/toolkit';
import type { RequestAction, RequestPayload } from './types';

/** What the failure action of a family says of the caught error. */
export const failureForms = {
  /** { error }, the error itself. */
  record: (error: Error) => ({ error }),
  error: (error: Error) => error,
  text: (error: Error) => error.message,
};

/** The worker tells which request it answers: a late reply may be for something no longer open. */
type Outcome<Args extends object, Given, Payload> = ActionCreatorWithPreparedPayload<
  [given: Given, request?: Args],
  Payload,
  string,
  never,
  { request?: Args }
>;

export interface RequestActions<Args extends object, Reply, Failure, Kept = Reply> {
  action: RequestAction<Args, Reply>;
  success: Outcome<Args, Kept, Kept>;
  /** Takes the caught error and says of it what its family says. */
  failure: Outcome<Args, Error, Failure>;
}

/** A request action without outcomes of its own. */
export const requestAction = <Args extends object, Reply>(
  type: string,
): RequestAction<Args, Reply> =>
  createAction(type, (payload: RequestPayload<Args, Reply>) => ({ payload }));

/**
 * The actions of server requests, three at a time. Their types say what the request takes, what the
 * server replies and, where it isn't the reply, what the slice is told. They begin a row of the worker:
 *
 *     const actions = requestActions('schoolOnlineSlice/', failureForms.record);
 *     const classes = actions<{ token: string }, SchoolClass[]>('fetch…', 'fetch…Success', 'fetch…Faild');
 *     export const { action: fetchListClassOfUserAction } = classes;
 *     watchRequests([row(classes, { call: schoolOnlineApi.getListClassUser })]);
 *
 * Those without an exported `action` nothing here dispatches: they are public all the same.
 */
export const requestActions =
  <Failure>(prefix: string, form: (error: Error) => Failure) =>
  <Args extends object = object, Reply = unknown, Kept = Reply>(
    request: string,
    success: string,
    failure: string,
  ): RequestActions<Args, Reply, Failure, Kept> => ({
    action: requestAction(prefix + request),
    success: createAction(prefix + success, (kept: Kept, asked?: Args) => ({
      payload: kept,
      meta: { request: asked },
    })),
    failure: createAction(prefix + failure, (error: Error, asked?: Args) => ({
      payload: form(error),
      meta: { request: asked },
    })),
  });

/** New values of some fields, or how to get them from what the action carries. */
type Change<State, Payload, Args extends object> =
  Partial<State> | ((payload: Payload, state: State, request: Partial<Args>) => Partial<State>);

interface Changes<State, Args extends object, Kept, Failure> {
  /** Raised by the request, lowered by both outcomes. */
  busy?: { [Key in keyof State]: boolean extends State[Key] ? Key : never }[keyof State];
  /** The field that holds the reply (of a list no gaps), and after a failure its first value again. */
  keeps?: { [Key in keyof State]: [Kept] extends [State[Key]] ? Key : never }[keyof State];
  request?: Change<State, Args, Args>;
  success?: Change<State, Kept, Args>;
  failure?: Change<State, Failure, Args>;
}

type On<State> = <Args extends object, Reply, Failure, Kept>(
  actions: RequestActions<Args, Reply, Failure, Kept>,
  changes: Changes<State, Args, Kept, Failure>,
) => void;

/** A reducer told request by request; `builder` takes the actions that ask no server. */
export const requestReducer = <State extends object>(
  initialState: State,
  define: (on: On<State>, builder: ActionReducerMapBuilder<State>) => void,
) =>
  createReducer(initialState, builder => {
    define(({ action, success, failure }, { busy, keeps, ...others }) => {
      const start = keeps && initialState[keeps];
      const keep = (value: unknown) => ({ [keeps as string]: value }) as Partial<State>;
      const changes: typeof others = keeps
        ? {
            success: reply => keep(Array.isArray(start) ? asList(reply as unknown[]) : reply),
            failure: keep(start),
            ...others,
          }
        : others;
      const apply = <Payload, Args extends object>(
        draft: Draft<State>,
        isBusy: boolean,
        change: Change<State, Payload, Args> | undefined,
        payload: Payload,
        request: Partial<Args> = {},
      ) => {
        if (busy) Object.assign(draft, { [busy]: isBusy });
        // The draft reads as the state does.
        const state = draft as State;
        const values = typeof change === 'function' ? change(payload, state, request) : change;
        Object.assign(draft, values);
      };
      builder
        .addCase(action, (state, { payload }) => apply(state, true, changes.request, payload))
        .addCase(success, (state, { payload, meta }) =>
          apply(state, false, changes.success, payload, meta.request),
        )
        .addCase(failure, (state, { payload, meta }) =>
          apply(state, false, changes.failure, payload, meta.request),
        );
    }, builder);
  });

/**
 * For fields that screens map: an error record or a missing list is an empty one, and a gap in a
 * list is left out, since one would end the screen that draws it.
 */
export const asList = <Item>(
  value: readonly (Item | null | undefined)[] | null | undefined,
): Item[] => (Array.isArray(value) ? value.filter((item): item is Item => item != null) : []);
