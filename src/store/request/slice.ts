import {
  type ActionCreatorWithPreparedPayload,
  type ActionReducerMapBuilder,
  createAction,
  createReducer,
  type PayloadActionCreator,
} from '@reduxjs/toolkit';
import type { RequestPayload } from './types';

/** What the failure action of a family says of the caught error. */
export const failureForms = {
  /** { error }, the error itself. */
  record: (error: Error) => ({ error }),
  error: (error: Error) => error,
  text: (error: Error) => error.message,
};

/** The worker tells which request it answers: a late reply may be for something no longer open. */
type Outcome<Args extends object, Given, Payload> = ActionCreatorWithPreparedPayload<
  [given: Given, request?: RequestPayload<Args>],
  Payload,
  string,
  never,
  { request?: RequestPayload<Args> }
>;

export interface RequestActions<Args extends object, Reply, Failure> {
  action: PayloadActionCreator<RequestPayload<Args>>;
  success: Outcome<Args, Reply, Reply>;
  /** Takes the caught error and says of it what its family says. */
  failure: Outcome<Args, Error, Failure>;
}

/**
 * The actions of server requests, three at a time. They spread into a row of the worker:
 *
 *     const actions = requestActions('schoolOnlineSlice/', failureForms.record);
 *     const classes = actions<{ token: string }, SchoolClass[]>('fetch…', 'fetch…Success', 'fetch…Faild');
 *     export const { action: fetchListClassOfUserAction } = classes;
 *     watchRequests([{ ...classes, call: schoolOnlineApi.getListClassUser }]);
 */
export const requestActions =
  <Failure>(prefix: string, form: (error: Error) => Failure) =>
  <Args extends object = object, Reply = unknown>(
    request: string,
    success: string,
    failure: string,
  ): RequestActions<Args, Reply, Failure> => ({
    action: createAction<RequestPayload<Args>>(prefix + request),
    success: createAction(prefix + success, (reply: Reply, asked?: RequestPayload<Args>) => ({
      payload: reply,
      meta: { request: asked },
    })),
    failure: createAction(prefix + failure, (error: Error, asked?: RequestPayload<Args>) => ({
      payload: form(error),
      meta: { request: asked },
    })),
  });

/** New values of some fields, or how to get them from what the action carries. */
type Change<State, Payload, Args extends object> =
  Partial<State> | ((payload: Payload, state: State, request: Partial<Args>) => Partial<State>);

interface Changes<State, Args extends object, Reply, Failure> {
  /** Raised by the request, lowered by both outcomes. */
  busy?: { [Key in keyof State]: boolean extends State[Key] ? Key : never }[keyof State];
  request?: Change<State, RequestPayload<Args>, Args>;
  success?: Change<State, Reply, Args>;
  failure?: Change<State, Failure, Args>;
}

interface AnyRequestAction {
  type: string;
  payload?: unknown;
  meta?: { request?: object };
}

type On<State> = <Args extends object, Reply, Failure>(
  actions: RequestActions<Args, Reply, Failure>,
  changes: Changes<State, Args, Reply, Failure>,
) => void;

/** A reducer told request by request; `builder` takes the actions that ask no server. */
export const requestReducer = <State extends object>(
  initialState: State,
  define: (on: On<State>, builder: ActionReducerMapBuilder<State>) => void,
) =>
  createReducer(initialState, builder => {
    define((actions, { busy, ...changes }) => {
      for (const step of ['request', 'success', 'failure'] as const) {
        const change = changes[step] as Change<State, unknown, object> | undefined;
        const { type } = step === 'request' ? actions.action : actions[step];
        builder.addCase(type, (state, { payload, meta }: AnyRequestAction) => {
          if (busy) Object.assign(state, { [busy]: step === 'request' });
          const values =
            typeof change === 'function'
              ? change(payload, state as State, meta?.request ?? {})
              : change;
          Object.assign(state, values);
        });
      }
    }, builder);
  });

/**
 * For fields that screens map: an error record or a missing list is an empty one, and a gap in a
 * list is left out, since one would end the screen that draws it.
 */
export const asList = <Item>(
  value: readonly (Item | null | undefined)[] | null | undefined,
): Item[] => (Array.isArray(value) ? value.filter((item): item is Item => item != null) : []);
