import { ButtonStatus, TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from './colors';

export type ColorScheme = {
  /** Headers, buttons and highlights. */
  colorPrimary: string;
  /** Right answers. */
  colorSuccess: string;
  /** Wrong answers. */
  colorDanger: string;
  /** Borders and dividers. */
  colorMuted: string;
};

const shared = { colorSuccess: '#68c721', colorDanger: '#FA8334', colorMuted: '#e6e6e6' };

export const Colors = {
  velmora: {
    colorPrimary: '#2B4182',
    colorSuccess: '#4CAF79',
    colorDanger: '#D9534F',
    colorMuted: '#e6e6e6',
  },
  corvane: { colorPrimary: '#E34D5C', ...shared },
  kids: { colorPrimary: '#674ffa', ...shared },
  tarv: { colorPrimary: '#2361AF', ...shared },
} satisfies Record<string, ColorScheme>;

/** An edition that we don't know looks like the main one. */
export const getColorShema = (typeApp?: string): ColorScheme => {
  switch (typeApp) {
    case TypeApp.Corvane:
      return Colors.corvane;
    case TypeApp.Kids:
      return Colors.kids;
    case TypeApp.Tarv:
      return Colors.tarv;
    default:
      return Colors.velmora;
  }
};

export type ButtonTheme = { title: string; color: string; backgroundColor: string };

/** The footer button of every player. Only the kids' edition shows whether the answer was right. */
export const getButtonTheme = (
  status: ButtonStatus,
  typeApp?: string,
  isAnswer?: boolean,
): ButtonTheme => {
  const isKids = typeApp === TypeApp.Kids;
  const primary = getColorShema(typeApp).colorPrimary;
  const afterAnswer = isKids ? (isAnswer ? COLORS.KIDS_RIGHT : COLORS.PINK) : primary;
  switch (status) {
    case ButtonStatus.Answer:
      return { title: 'TRẢ LỜI', color: COLORS.WHITE, backgroundColor: primary };
    case ButtonStatus.Continue:
      return {
        title: isKids ? 'TIẾP TỤC' : 'CÂU TIẾP THEO',
        color: COLORS.WHITE,
        backgroundColor: afterAnswer,
      };
    case ButtonStatus.Finish:
      return { title: 'KẾT THÚC', color: COLORS.WHITE, backgroundColor: afterAnswer };
    case ButtonStatus.Skip:
      return { title: 'BỎ QUA', color: COLORS.TEXT, backgroundColor: COLORS.WHITE };
    default:
      return { title: '', color: COLORS.TEXT, backgroundColor: COLORS.WHITE };
  }
};
