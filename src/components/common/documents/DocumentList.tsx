import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { AssignedDocument } from '@/store/digital-classroom/types';
import { assignTime } from './DocumentCard';
import { FileType, getFileTypeLabel, isHideViewDocument } from './kinds';
import { useDocuments } from './useDocuments';

type ButtonProps = { label: string; icon: ImageSourcePropType; onPress: () => void };

const RoundButton = ({ label, icon, onPress }: ButtonProps) => (
  <RippleTouchable
    aria-label={label}
    hitSlop={4}
    radius={18}
    onPress={onPress}
    style={styles.round}
  >
    <Image source={icon} />
  </RippleTouchable>
);

type Props = {
  data?: readonly AssignedDocument[] | null;
  /** Of the words that stand for an empty list. */
  color?: string;
};

/** A few papers within a longer screen, in the order given. */
export const DocumentList = ({ data, color }: Props) => {
  const colors = useColors();
  const { viewDocument, downloadDocument } = useDocuments();
  const panel = [styles.panel, { backgroundColor: colors.colorItemProgress }];
  if (!data?.length) {
    return (
      <View style={panel}>
        <NoData text="Bạn chưa có học liệu nào" color={color} />
      </View>
    );
  }
  return data.map(item => (
    <View key={item.id} style={[panel, styles.row]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.small, { color: colors.textDescription }]}>
          Thầy cô: {item.userAssign}
        </Text>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {item.name}
        </Text>
        <View style={styles.facts}>
          <Text style={styles.kind}>{getFileTypeLabel(item.typeFile)}</Text>
          <Image source={require('@/asserts/icon/classroom/icon_calendar.png')} />
          <Text style={[styles.small, { color: colors.textDescription }]}>
            {assignTime(item).day.replaceAll('-', '/')}
          </Text>
        </View>
      </View>
      {item.typeFile !== FileType.URL && (
        <RoundButton
          label={`Tải về ${item.name}`}
          icon={require('@/asserts/icon/classroom/icon_download.png')}
          onPress={() => void downloadDocument(item)}
        />
      )}
      {!isHideViewDocument(item.typeFile) && (
        <RoundButton
          label={`Xem ${item.name}`}
          icon={require('@/asserts/icon/classroom/icon_view.png')}
          onPress={() => viewDocument(item)}
        />
      )}
    </View>
  ));
};

const styles = StyleSheet.create({
  panel: {
    marginBottom: 10,
    padding: 12,
    borderRadius: 10,
    boxShadow: '0 1px 4px rgba(43, 65, 130, 0.16)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 3 },
  small: textStyle('regular', RFFonsize(12)),
  name: textStyle('bold', RFFonsize(14)),
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  kind: {
    ...textStyle('bold', RFFonsize(11), COLORS.DARK_BLUE),
    minWidth: 36,
    paddingVertical: 1,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: COLORS.PALE_BLUE,
    textAlign: 'center',
  },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: COLORS.DARK_BLUE,
  },
});
