import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { useAppDispatch } from '@/store/hooks';
import { fetchIeltsGroupAction } from '@/store/ielts/slice';
import type { IeltsGroup } from '@/store/ielts/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { IeltsIntroBlock } from './IeltsIntroBlock';

const Package = ({ item, place, onPress }: RowProps<IeltsGroup>) => (
  <RippleTouchable aria-label={item.name} onPress={() => onPress(item, place)} style={styles.card}>
    <Image source={images.image_ieltsTaskV3} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
      <Text style={styles.count}>{`${item.totalIELTS} tests`}</Text>
    </View>
  </RippleTouchable>
);

/** The packages of mock tests. */
export const IeltsExamScreen = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { state, data, reload } = useLoaded('packages', async () =>
    asList((await awaitRequest(dispatch, fetchIeltsGroupAction, {})).data),
  );
  const empty = { waiting: undefined, failed: <LoadFailed onReload={reload} />, shown: <NoData /> };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderNavigationUI
        title="List of IELTS packages"
        tintColor={COLORS.WHITE}
        navigation={navigation}
      />
      <View style={styles.body}>
        {state === 'waiting' ? (
          <Loading loading />
        ) : (
          <RowList
            data={data ?? []}
            Row={Package}
            onPress={group =>
              navigation.navigate('IeltsExamStep', { group, statusbar: 'light-content' })
            }
            ListHeaderComponent={<IeltsIntroBlock />}
            stickyHeaderIndices={[0]}
            ListEmptyComponent={empty[state]}
            contentContainerStyle={{ paddingBottom: bottom + 10 }}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    marginHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 10,
    overflow: 'hidden',
  },
  picture: { width: '30%', height: 100, resizeMode: 'contain' },
  texts: { flex: 1, gap: 6, padding: 14 },
  name: textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE),
  count: textStyle('regular', RFFonsize(13), COLORS._828282),
});
