import { useMemo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabScreen } from '@/components/common/header/TabScreen';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import type { ScreenProps, TabProps } from '@/shared/navigation/screen';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { LoadingAnimation } from '@/shared/widgets/LoadingAnimation';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowEntrance } from '@/shared/widgets/RowEntrance';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { fetchOnlineFromCourseidAction } from '@/store/classroom/slice';
import type { OnlineClass } from '@/store/classroom/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { OnlineClassIntro } from './OnlineClassIntro';
import { TeacherCarousel } from './TeacherCarousel';

const OnlineClassItem = ({ item, place, onPress }: RowProps<OnlineClass>) => {
  const colors = useColors();
  const soft = { color: colors.textDescription };
  return (
    <RowEntrance place={place}>
      <RippleTouchable
        aria-label={item.className}
        color="#c4c4c4"
        size={200}
        duration={200}
        onPress={() => onPress(item, place)}
        style={styles.row}
      >
        <Image
          source={getIconSubject(item.subjectCode)}
          style={[styles.icon, { borderColor: colors.borderColorWhite }]}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {item.className}
          </Text>
          <Text numberOfLines={2} style={[styles.teacher, soft]}>
            {item.teacherName}
          </Text>
        </View>
        {Boolean(item.gradeName) && (
          <Text style={[styles.grade, soft, { borderColor: colors.textDescription }]}>
            {item.gradeName}
          </Text>
        )}
      </RippleTouchable>
    </RowEntrance>
  );
};

const Title = ({ text }: { text: string }) => (
  <Text role="heading" style={[styles.title, { color: useColors().text }]}>
    {text}
  </Text>
);

type Props = Pick<TabProps, 'navigation'> & Partial<Pick<ScreenProps<'OnlineScreen'>, 'route'>>;

/** The pupil's live classes, as a tab or opened by itself; who has none learns what they are. */
export const OnlineScreen = ({ navigation, route }: Props) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { listClass, checkRegister, classErrors } = useAppSelector(
    state => state.classOnlineReducer,
  );
  const classes = useMemo(() => listClass.filter(item => typeof item !== 'number'), [listClass]);
  const { isBusy, reload } = useLoaded('', () =>
    awaitRequest(dispatch, fetchOnlineFromCourseidAction, { page: 0, isLoadingClass: true }),
  );
  // The tab lives as long as the app: without this, an outage would last as long.
  useOnReturn(() => {
    if (classErrors) reload();
  });

  const list = () => (
    <FadeInView duration={800} style={styles.screen}>
      <RowList
        data={classes}
        Row={OnlineClassItem}
        onPress={item =>
          navigation.navigate('OnlineClassRoom', { item, statusbar: 'light-content' })
        }
        initialNumToRender={5}
        ListHeaderComponent={
          <>
            <Title text="Khoá học nổi bật" />
            <TeacherCarousel />
            <Title text="Khoá học của tôi" />
            {classErrors && <NoData text="Có lỗi xảy ra" onReload={reload} />}
          </>
        }
        ListFooterComponent={<View style={styles.foot} />}
      />
    </FadeInView>
  );
  const wait = (
    <View style={styles.wait}>
      <LoadingAnimation />
    </View>
  );
  const content = isBusy ? wait : checkRegister ? <OnlineClassIntro onRefresh={reload} /> : list();

  if (!route?.params) return <TabScreen navigation={navigation}>{content}</TabScreen>;
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader
        back
        title="Lớp học trực tuyến"
        titleColor={colors.textIntro}
        bgColor={colors.background}
        navigation={navigation}
      />
      {content}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center', opacity: 0.92 },
  title: { marginVertical: 8, marginHorizontal: 16, ...textStyle('bold', RFFonsize(14)) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  icon: { width: RFSquare(35), height: RFSquare(35), borderWidth: 2, borderRadius: 18 },
  texts: { flex: 1 },
  name: textStyle('bold', RFFonsize(12)),
  teacher: textStyle('regular', RFFonsize(12)),
  grade: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 5,
    fontStyle: 'italic',
    ...textStyle('regular', RFFonsize(12)),
  },
  foot: { height: 10 },
});
