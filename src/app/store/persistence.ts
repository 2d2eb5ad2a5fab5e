import { createTransform, type PersistConfig } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import { recordError } from '@/platform/crash-reporting';
import { paletteOf } from '@/shared/theme/colorMode';
import type { RootKey, RootState } from '@/store/registry';
import { rootRecord } from './rootRecord';

type Slice = Record<string, unknown>;

const HOMEWORK_AT_REST = {
  loadingSubmit: false,
  isLoading: false,
  isSending: false,
  // Whoever reads it could write over the answers. The player asks for a new one whenever it opens.
  preSignedUrlAnswer: '',
};

/** No launch restores a busy flag, and the exam player keeps nothing but its answers. */
const onSave: Partial<Record<RootKey, (slice: Slice) => Slice>> = {
  auth: ({ password: _inSecureStore, ...slice }) => ({ ...slice, loading: false }),
  examPlaying: ({ answerCaches }) => ({ answerCaches }),
  assigmentPlaying: slice => ({ ...slice, ...HOMEWORK_AT_REST }),
};

const onRestore: typeof onSave = {
  // An older app's palette may lack colours of this one; those it has stay until the next toggle.
  colorModeReducer: ({ theme, colors }) => ({
    theme,
    colors: { ...paletteOf(theme), ...(colors as object) },
  }),
  auth: slice => ({ ...slice, loading: false }),
  examPlaying: ({ answerCaches }) => ({ answerCaches: answerCaches ?? [] }),
  assigmentPlaying: slice => ({
    ...slice,
    answerAssigmentCaches: slice.answerAssigmentCaches ?? [],
    ...HOMEWORK_AT_REST,
  }),
};

const apply = (rules: typeof onSave) => (slice: Slice, key: string | number | symbol) =>
  rules[key as RootKey]?.(slice) ?? slice;

export const sessionTransform = createTransform<Slice, Slice>(apply(onSave), apply(onRestore), {
  whitelist: ['auth', 'colorModeReducer', 'examPlaying', 'assigmentPlaying'] satisfies RootKey[],
});

export const persistConfig: PersistConfig<RootState> = {
  key: 'root',
  keyPrefix: '',
  storage: rootRecord,
  serialize: false,
  transforms: [sessionTransform],
  whitelist: ['auth', 'colorModeReducer', 'examPlaying', 'assigmentPlaying'] satisfies RootKey[],
  // The default merge would leave a restored exam player without its other fields.
  stateReconciler: autoMergeLevel2,
  // Never give up on a slow device: a restore that "timed out" starts empty and then overwrites
  // the saved answers.
  timeout: 0,
  writeFailHandler: error => recordError(error, 'Persistence'),
};
