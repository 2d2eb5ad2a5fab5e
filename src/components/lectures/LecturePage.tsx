import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { PageHeader } from '@/shared/widgets/PageHeader';

type Props = { title?: string; backCallback?: () => void; children: ReactNode };

/** The frame of all lecture screens. They are light in either colour mode, as their pages are. */
export const LecturePage = ({ title, backCallback, children }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <PageHeader name={title} color={COLORS.DARK_BLUE} backCallback={backCallback} />
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.BACKGROUND },
  header: { paddingHorizontal: 15 },
});
