import { createSlice } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { type CodeOf, themeMode } from '@/shared/constants/enums';
import { darkPalette, lightPalette, type Palette } from './colors';

export type ThemeMode = CodeOf<typeof themeMode>;
export type ColorModeState = { theme: ThemeMode; colors: Palette };

const light: ColorModeState = { theme: themeMode.LIGHT_MODE, colors: lightPalette };
const dark: ColorModeState = { theme: themeMode.DARK_MODE, colors: darkPalette };

export const paletteOf = (theme: unknown): Palette =>
  theme === themeMode.DARK_MODE ? darkPalette : lightPalette;

const slice = createSlice({
  name: 'colorModeSlice',
  initialState: light,
  reducers: {
    toggleDarkTheme: () => dark,
    toggleLightTheme: () => light,
  },
});

export const colorModeReducer = slice.reducer;
/** Public: no screen offers the dark mode. */
export const { toggleDarkTheme, toggleLightTheme } = slice.actions;

type WithColorMode = { colorModeReducer: ColorModeState };

/** The active palette; the component redraws when the colour mode changes. */
export const useColors = () => useSelector((state: WithColorMode) => state.colorModeReducer.colors);

/** The mode itself, for what a palette can't decide: tab pictures, the status bar's style. */
export const useThemeMode = () =>
  useSelector((state: WithColorMode) => state.colorModeReducer.theme);
