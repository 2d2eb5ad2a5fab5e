import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { panelStyles } from './panel';

type Props = { buttons?: ReactNode; children: ReactNode };

/** What a small phone has no room for scrolls; the buttons stay in sight. */
export const PanelFrame = ({ buttons, children }: Props) => (
  <>
    <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll}>
      {children}
    </ScrollView>
    {buttons && <View style={panelStyles.buttons}>{buttons}</View>}
  </>
);

const styles = StyleSheet.create({ scroll: { flexGrow: 0, flexShrink: 1 } });
