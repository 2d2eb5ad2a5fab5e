import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useStatusBar } from '@/shared/hooks/useStatusBar';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { Icon } from '@/shared/widgets/Icon';
import { type LoadingOverlayHandle, LogoLoadingOverlay } from './LogoLoadingOverlay';
import { ProgressBarLoading } from './ProgressBarLoading';
import { PlaceContext } from './useSettled';

type Props = {
  typeApp: TypeApp;
  /** Changes whenever the buttons get another meaning: they wait for a moment then. */
  place: string;
  /** The edition's header; it brings its own top inset. */
  header: ReactNode;
  overlay: Ref<LoadingOverlayHandle>;
  /** The first load is still running: the overlay covers the question area. */
  loading: boolean;
  /** A later question loads or an answer is being sent: the strip runs. */
  busy: boolean;
  /** The question's web view. It is there before the first question, and gets ready for it. */
  question: ReactNode;
  hasQuestion: boolean;
  /** Loads again what failed. Offered while there is neither a question nor a load. */
  onReload?: () => void;
  /** Footer button and strip; nothing while they are hidden. */
  footer: ReactNode;
  /** Modals. */
  children?: ReactNode;
};

const LIGHT_SIGNS: TypeApp[] = [TypeApp.Velmora, TypeApp.Kids];

/** What all players have in common, from the status bar down to the bottom inset. */
export const PlayerFrame = ({
  typeApp,
  place,
  header,
  overlay,
  loading,
  busy,
  question,
  hasQuestion,
  onReload,
  footer,
  children,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const { colorPrimary } = getColorShema(typeApp);
  const isLight = LIGHT_SIGNS.includes(typeApp);

  useStatusBar(isLight ? 'light-content' : 'dark-content', isLight ? colorPrimary : COLORS.WHITE);

  return (
    <View style={styles.screen}>
      {header}
      <ProgressBarLoading typeApp={typeApp} loading={busy && !loading} />
      <View style={styles.question}>
        {question}
        {!hasQuestion && !loading && !busy && onReload && (
          <Pressable role="button" aria-label="Tải lại" onPress={onReload} style={styles.reload}>
            <Icon name="refresh" size={32} color={colorPrimary} />
          </Pressable>
        )}
        <LogoLoadingOverlay ref={overlay} typeApp={typeApp} loading={loading} />
      </View>
      <PlaceContext value={place}>
        {footer}
        {children}
      </PlaceContext>
      <View style={{ height: bottom }} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  question: { flex: 1, overflow: 'hidden' },
  reload: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
