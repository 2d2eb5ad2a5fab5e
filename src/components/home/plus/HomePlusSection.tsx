import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useTabNavigation } from '@/shared/navigation/screen';
import { MorePill } from '@/shared/widgets/MorePill';
import { NoData } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchMyCourseCategoryAction } from '@/store/plus/slice';
import type { PlusCourseCategory } from '@/store/plus/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { categoryToShow } from './courses';
import { ElementItem, ElementItemShimmer } from './ElementItem';

const SHOWN = 4;

/** The first courses of the Plus area for the pupil's grade. */
export const HomePlusSection = () => {
  const navigation = useTabNavigation();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(state => state.velmoraPlusReducer.dataCourseCategory);
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);

  const { isBusy, reload } = useLoaded(gradeId, grade =>
    awaitRequest(dispatch, fetchMyCourseCategoryAction, { gradeId: grade }),
  );

  // The list is empty while it is loaded again: the courses stay in sight, but not for another grade
  // whose own don't come.
  const [selected, setSelected] = useState<PlusCourseCategory>();
  const found = categoryToShow(categories);
  if (found !== selected && (found || !isBusy)) setSelected(found);

  if (!selected) {
    if (!isBusy) return <NoData onReload={reload} />;
    return (
      <View style={styles.grid}>
        {Array.from({ length: SHOWN }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all alike.
          <ElementItemShimmer key={place} />
        ))}
      </View>
    );
  }
  return (
    <>
      <View style={styles.grid}>
        {asList(selected.data)
          .slice(0, SHOWN)
          .map(item => (
            <ElementItem key={item.id} item={item} />
          ))}
      </View>
      <MorePill onPress={() => navigation.navigate('VelmoraPlus')} />
    </>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 14 },
});
