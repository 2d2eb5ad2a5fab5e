import { useState } from 'react';
import { Image, RefreshControl, StyleSheet, Text, View } from 'react-native';
import { TabScreen } from '@/components/common/header/TabScreen';
import { WINDOW } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ReloadLink } from '@/shared/widgets/NoData';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getMyCourseCategoryRequest } from '@/store/plus/slice';
import type { PlusCourseCategory } from '@/store/plus/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { PlusCategorySection } from './PlusCategorySection';
import { PlusTabPlaceholder } from './PlusTabPlaceholder';

const SETTLING = 500;
const NONE: PlusCourseCategory[] = [];

const PlusBanner = () => (
  <BounceInView delay={500} duration={600} style={styles.banner}>
    <Image
      source={require('@/asserts/images/velmora-plus/image_headerPlus.png')}
      style={styles.picture}
    />
  </BounceInView>
);

const Category = ({ item }: RowProps<PlusCourseCategory>) => (
  <PlusCategorySection categoryData={item} />
);

const Empty = ({ onReload }: { onReload: false | (() => void) }) => (
  <View style={styles.empty}>
    <Text style={[styles.text, { color: useColors().textDescription }]}>Không có dữ liệu</Text>
    {onReload && <ReloadLink onReload={onReload} />}
  </View>
);

/** The Plus courses of the pupil's grade. */
export const PlusMyCoursesTab = ({ navigation }: TabProps) => {
  const dispatch = useAppDispatch();
  const pause = usePause();
  const claims = useAppSelector(state => state.user.userJwt);
  const { myCourseCategory, gradeId } = useAppSelector(state => state.newVelMoraPlusReducer);
  // A renewed token or profile may tell of other courses.
  const { state, isBusy, reload } = useLoaded(
    claims?.gradeId || undefined,
    async grade => {
      try {
        await awaitRequest(dispatch, getMyCourseCategoryRequest, { gradeId: grade });
      } finally {
        await pause(SETTLING);
      }
    },
    claims,
  );

  const courses = gradeId === claims?.gradeId ? myCourseCategory : NONE;
  const isCovered = isBusy && courses.length === 0;

  /** A load that nobody asked for shows no spinner: an iPhone's list would jump to make room for it. */
  const [isPulled, setPulled] = useState(false);
  if (isPulled && !isBusy) setPulled(false);
  const pull = () => {
    setPulled(true);
    reload();
  };

  return (
    <View style={styles.screen}>
      <TabScreen navigation={navigation}>
        <RowList
          data={courses}
          Row={Category}
          refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
          ListHeaderComponent={isCovered ? undefined : PlusBanner}
          ListEmptyComponent={<Empty onReload={state === 'failed' && reload} />}
          ListFooterComponent={<View style={styles.foot} />}
        />
      </TabScreen>
      {isCovered && <PlusTabPlaceholder />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: { alignItems: 'center' },
  picture: { width: RFSquare(250), height: RFSquare(180), resizeMode: 'contain' },
  empty: { height: WINDOW.height / 2, alignItems: 'center', justifyContent: 'center' },
  text: textStyle('regular', RFFonsize(15)),
  foot: { height: 40 },
});
