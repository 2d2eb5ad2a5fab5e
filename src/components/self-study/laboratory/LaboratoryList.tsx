import { FlatList, Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { isIpad } from '@/shared/constants/const';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { LaboratoryItem } from '@/store/statistics/types';

const COLUMNS = isIpad() ? 3 : 2;

/** What the pictures leave of the window's width: edges of cards, gaps, and the sides. */
const MARGINS = 60;
const EDGE = 5;
const GAP = 10;
const SIDE = (MARGINS - COLUMNS * EDGE - (COLUMNS - 1) * GAP) / 2;

const Head = () => (
  <View style={styles.head}>
    <Image source={require('@/asserts/images/image_bgLabora-min.png')} style={styles.ground} />
    <Image source={require('@/asserts/images/images_heaItemLabora.png')} style={styles.sign} />
  </View>
);

type Props = {
  data: LaboratoryItem[];
  open: (item: LaboratoryItem) => void;
  /** The list didn't come. */
  isFailed: boolean;
  reload: () => void;
  bottom: number;
};

export const LaboratoryList = ({ data, open, isFailed, reload, bottom }: Props) => {
  const colors = useColors();
  const width = (useWindowDimensions().width - MARGINS) / COLUMNS;
  return (
    <FlatList
      data={data}
      numColumns={COLUMNS}
      keyExtractor={({ urlFile }) => urlFile}
      ListHeaderComponent={Head}
      renderItem={({ item }) => (
        <RippleTouchable
          aria-label={item.title}
          radius={10}
          onPress={() => open(item)}
          style={[
            styles.card,
            shadowStyle.shadowBtn,
            { backgroundColor: colors.colorItemProgress, borderColor: colors.borderColorWhite },
          ]}
        >
          <Image
            source={{ uri: item.urlThunbnail }}
            style={[styles.picture, { width, height: (width * 2) / 3 }]}
          />
          <Text numberOfLines={2} style={[styles.title, { width, color: colors.text }]}>
            {item.title}
          </Text>
        </RippleTouchable>
      )}
      ListEmptyComponent={
        isFailed ? (
          <LoadFailed onReload={reload} />
        ) : (
          <NoData text="Hiện tại chưa có dữ liệu" onReload={reload} />
        )
      }
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}
    />
  );
};

const styles = StyleSheet.create({
  list: { gap: 14 },
  row: { gap: GAP, paddingHorizontal: SIDE },
  head: {
    height: 120,
    alignItems: 'flex-end',
    justifyContent: 'center',
    marginHorizontal: SIDE,
    borderRadius: 12,
    overflow: 'hidden',
  },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch' },
  sign: { height: '100%', resizeMode: 'contain' },
  card: { padding: EDGE / 2 - 0.5, borderWidth: 0.5, borderRadius: 10 },
  picture: { borderRadius: 8, resizeMode: 'stretch' },
  title: {
    minHeight: 28,
    // In a browser a third line would show in a padding.
    marginVertical: 6,
    paddingHorizontal: 4,
    ...textStyle('bold', RFFonsize(13)),
  },
});
