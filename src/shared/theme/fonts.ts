import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { useFonts } from '@/platform/fonts';

export const fonts = {
  nunito: 'Nunito',
  fontBold: 'Inter-Bold',
  inter: 'Inter-Regular',
  regular: 'Inter-Regular',
} as const;

const FACES = {
  Nunito: Nunito_400Regular,
  'Nunito-Regular': Nunito_400Regular,
  'Nunito-Bold': Nunito_700Bold,
  'Inter-Regular': Inter_400Regular,
  'Inter-Bold': Inter_700Bold,
};

/**
 * Keep the launch screen up until this is true: texts drawn earlier would jump to their real size.
 * A font that can't be loaded doesn't hold the app back; the system's own takes its place.
 */
export const useFontsReady = (): boolean => {
  const [loaded, error] = useFonts(FACES);
  return loaded || error !== null;
};
