/*
 * Wraps generated stylesheets for the page and fills in the custom properties they read, from
 * `pictures` or a colour scheme. The sheets lean on the cascade: between rules of equal weight the
 * later one wins, so callers must keep the order.
 */
import { type Html, nothing, style } from '@/shared/pages/html';
import { type ColorScheme, Colors } from '@/shared/theme/editions';
import k12 from '../generated/styles/k12';
import k12Corvane from '../generated/styles/k12Corvane';
import main from '../generated/styles/main';
import mockExam from '../generated/styles/mockExam';
import override from '../generated/styles/override';
import questionList from '../generated/styles/questionList';
import result from '../generated/styles/result';
import { isK12 } from '../kinds';
import { pictures } from './pictures';

/**
 * No other getter here passes `pictures`, so a sheet that reads one of them needs the base sheet
 * on the same page.
 */
export const getMainStyle = (): Html => style(main, pictures);

/** Result pages only, after the base sheet. */
export const getMainResultStyle = (): Html => style(result);

/** Colours of options and their states. */
export const roles = (colors: ColorScheme) => ({
  '--primary': colors.colorPrimary,
  '--success': colors.colorSuccess,
  '--danger': colors.colorDanger,
  '--muted': colors.colorMuted,
});

/**
 * An answer kind that `isK12` refuses adds no sheet at all.
 */
export const getK12Style = (typeAnswer?: number): Html =>
  isK12(typeAnswer) ? style(k12, roles(Colors.velmora)) : nothing;

export const getK12CorvaneStyle = (typeAnswer?: number): Html =>
  isK12(typeAnswer) ? style(k12Corvane, roles(Colors.corvane)) : nothing;

/** After all others. */
export const getMockExamStyle = (colorAnswer: string = Colors.velmora.colorPrimary): Html =>
  style(mockExam, { '--primary': colorAnswer });

/** Lists of questions to read again, after all others. */
export const getListStyle = (): Html => style(questionList);

/**
 * Belongs behind the base sheet and those of the answer kind, or its rules lose to theirs.
 */
export const getOverideStyle = (): Html => style(override);
