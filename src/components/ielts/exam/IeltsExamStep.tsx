import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { images } from '@/shared/images';
import type { IeltsStackRoutes } from '@/shared/navigation/routes';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppDispatch } from '@/store/hooks';
import { getDetailIeltsAction } from '@/store/ielts/slice';
import type { IeltsTest } from '@/store/ielts/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { useIeltsDetail } from '../useIeltsDetail';
import { QuestionsLine, StatusLine, TimeLine } from './InfoLine';

const Test = ({ item, place, onPress }: RowProps<IeltsTest>) => (
  <RippleTouchable aria-label={item.name} onPress={() => onPress(item, place)} style={styles.card}>
    <Image source={images.image_iconTaskDetail} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.name}>{item.name}</Text>
      <QuestionsLine count={item.totalQuestion} />
      <TimeLine minutes={item.duration} />
      <StatusLine label="Status:   " status={item.status} />
    </View>
  </RippleTouchable>
);

const Band = () => (
  <View style={styles.band}>
    <ZoomAnim>
      <Image source={images.image_headerIelts} style={styles.picture} />
    </ZoomAnim>
  </View>
);

type Props = Pick<ScreenProps, 'navigation'> & {
  route: { params: IeltsStackRoutes['IeltsExamStep'] };
};

/** The mock tests of a package. */
export const IeltsExamStep = ({ navigation, route }: Props) => {
  const { group } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const openDetail = useIeltsDetail(navigation);
  const { state, data, reload } = useLoaded(group.id, async id => {
    const { data: result } = await awaitRequest(dispatch, getDetailIeltsAction, { id });
    return asList('data' in result ? result.data : undefined);
  });
  useOnReturn(reload);
  const empty = { waiting: undefined, failed: <LoadFailed onReload={reload} />, shown: <NoData /> };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderNavigationUI title={group.name} tintColor={COLORS.WHITE} navigation={navigation} />
      <RowList
        data={data ?? []}
        Row={Test}
        onPress={openDetail}
        ListHeaderComponent={<Band />}
        ListEmptyComponent={empty[state]}
        style={styles.body}
        contentContainerStyle={{ paddingBottom: bottom + 10 }}
      />
      <LoadingOverlay isLoading={state === 'waiting'} bgColor="transparent" />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
  band: { alignItems: 'flex-end', paddingHorizontal: 16, backgroundColor: COLORS.DARK_BLUE },
  picture: { height: 120, resizeMode: 'contain' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 10,
    marginHorizontal: 16,
    padding: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  icon: { width: 48, height: 48, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  name: textStyle('bold', RFFonsize(15), COLORS.DARK_BLUE),
});
