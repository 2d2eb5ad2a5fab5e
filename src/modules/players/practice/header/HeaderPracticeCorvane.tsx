/*
 * Lays out a plain light header with a back button, a one-line title and the speaker button; it
 * shows neither progress nor time. The style sheet is exported for sharing, so a change to it
 * reaches other headers that use it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { HeaderButton } from '../../shared/HeaderButton';
import type { PracticeHeaderProps } from '../types';
import { SpeakerButton } from './parts';

/**
 * The top inset is added to the padding so that the row stays clear of the status bar or notch
 * while the background runs up behind it.
 */
export const HeaderPracticeCorvane = ({ goBack, title }: PracticeHeaderProps) => (
  <View style={[lightHeader.row, { paddingTop: useSafeAreaInsets().top + 12 }]}>
    <HeaderButton
      label="Quay lại"
      picture={require('@/modules/assets/icons/chevron-left.png')}
      onPress={goBack}
    />
    <Text role="heading" numberOfLines={1} style={lightHeader.title}>
      {title}
    </Text>
    <SpeakerButton />
  </View>
);

/** Both telecom editions. */
export const lightHeader = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
  title: { flex: 1, ...textStyle('bold', 16, COLORS.TEXT) },
});
