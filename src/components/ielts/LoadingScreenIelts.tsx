import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingAnimation } from '@/shared/widgets/LoadingAnimation';

interface LoadingScreen {
  /** Whoever calls it also calls `hide`, at the latest when leaving: it belongs to no screen. */
  show(): void;
  hide(): void;
  getStatus(): boolean;
}

const LoadingScreenIeltsContext = createContext<LoadingScreen>({
  show: () => {},
  hide: () => {},
  getStatus: () => false,
});

export const useLoadingScreenIelts = () => ({
  loadingScreenIelts: useContext(LoadingScreenIeltsContext),
});

/** A veil over all IELTS screens, which any of them may raise. Taps go through: a pupil may leave. */
export const IeltsLoadingOverlay = ({ children }: { children: ReactNode }) => {
  const [isShown, setShown] = useState(false);
  const screen = useMemo<LoadingScreen>(
    () => ({
      show: () => setShown(true),
      hide: () => setShown(false),
      getStatus: () => isShown,
    }),
    [isShown],
  );
  return (
    <LoadingScreenIeltsContext value={screen}>
      <View style={styles.whole}>
        {children}
        {isShown && (
          <View pointerEvents="none" style={styles.veil}>
            <View style={styles.disc}>
              <LoadingAnimation />
            </View>
          </View>
        )}
      </View>
    </LoadingScreenIeltsContext>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    zIndex: 10,
  },
  disc: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    boxShadow: '0 4px 6px rgba(0, 0, 0, 0.3)',
  },
});
