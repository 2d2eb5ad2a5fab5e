import { CourseCard, CourseCardShimmer } from '@/components/common/courses/CourseCard';
import { WINDOW } from '@/shared/constants/const';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useAppSelector } from '@/store/hooks';
import type { PlusCourse } from '@/store/plus/types';
import { courseTarget } from './courses';

const size = { width: WINDOW.width / 2 - 20, lines: 2 };

/** One Plus course. */
export const ElementItem = ({ item }: { item: PlusCourse }) => {
  const navigation = useScreenNavigation();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  const [name, params] = courseTarget(item, gradeId);
  return <CourseCard item={item} onPress={() => navigation.navigate(name, params)} {...size} />;
};

export const ElementItemShimmer = () => <CourseCardShimmer {...size} />;
