import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '@/shared/theme/colorMode';
import { PageHeader } from '@/shared/widgets/PageHeader';

type Props = { title?: string; backCallback?: () => void; children: ReactNode };

/** The frame of all lecture screens. What lies on it has light cards of its own. */
export const LecturePage = ({ title, backCallback, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const colors = useColors();
  return (
    <View
      style={[
        styles.page,
        { paddingTop: top, paddingBottom: bottom, backgroundColor: colors.backgroundTile },
      ]}
    >
      <View style={styles.header}>
        <PageHeader name={title} color={colors.text} backCallback={backCallback} />
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { paddingHorizontal: 15 },
});
