/*
 * Holds the checks for the change-password form, as pairs of a test and the message for when it
 * fails.
 */
import type { Rules } from '@/shared/hooks/useForm';

/**
 * Compares without trimming, so spaces alone count as filled in.
 */
const required = (label: string) =>
  [(text: string) => text !== '', `${label} không được để trống`] as const;

const MINIMUM = 6;
/**
 * Exactly six characters pass; five don't.
 */
const longEnough = [
  (text: string) => text.length >= MINIMUM,
  `Mật khẩu phải chứa ít nhất ${MINIMUM} kí tự`,
] as const;

// Letters and digits of any language pass. Not every phone's script engine knows them by class.
const SIGNS =
  /[\s!-/:-@[-`{-~\u0080-\u00a9\u00ab-\u00b9\u00bb-\u00bf×÷\u2000-\u2bff\u3000-\u303f]|[\ud83c-\ud83e]/;
const withoutSigns = [
  (text: string) => !SIGNS.test(text),
  'Mật khẩu không được chứa kí tự đặc biệt !',
] as const;

/**
 * The repeated password is compared once a new one exists; until then just its own checks apply.
 */
export const InfoChangePassword: Rules<'passwordOld' | 'passwordNew' | 'passwordNewAgain'> = {
  passwordOld: [required('Mật khẩu hiện tại')],
  passwordNew: [required('Mật khẩu mới'), longEnough, withoutSigns],
  passwordNewAgain: [
    required('Mật khẩu nhập lại'),
    longEnough,
    withoutSigns,
    [
      (text, { passwordNew }) => passwordNew === '' || text === passwordNew,
      'Mật khẩu nhập lại không giống',
    ],
  ],
};
