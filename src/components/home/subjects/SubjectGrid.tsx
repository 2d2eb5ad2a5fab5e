import { useMemo } from 'react';
import { chaptersOf } from '@/components/common/practice/chaptersOf';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { SubjectTiles, SubjectTilesShimmer } from '@/shared/widgets/SubjectTiles';
import { loadedSubjects } from '@/store/practice/loadedSubjects';
import type { Placeholder, PracticeSubject } from '@/store/practice/types';
import { gridTiles, shuffled } from './gridTiles';
import { MoreSubjectsTile } from './MoreSubjectsTile';

type Props = {
  isLoading: boolean;
  listSubject: readonly (PracticeSubject | Placeholder)[];
  navigation: Pick<ScreenNavigation, 'navigate'>;
};

/** Up to eight subjects, in a new order for each new list. */
export const SubjectGrid = ({ isLoading, listSubject, navigation }: Props) => {
  const { tiles, dataMore } = useMemo(
    () => gridTiles(shuffled(loadedSubjects(listSubject))),
    [listSubject],
  );
  const isUnknown = listSubject.length > 0 && tiles.length === 0;
  if (isLoading || isUnknown) return <SubjectTilesShimmer />;

  const openAll = () =>
    navigation.navigate('SubjectMore', {
      statusbar: 'dark-content',
      data: loadedSubjects(listSubject),
    });
  return (
    <SubjectTiles
      subjects={tiles}
      onPress={subject => navigation.navigate('PracticeChapter', chaptersOf(subject))}
    >
      {dataMore.length > 0 && <MoreSubjectsTile subjects={dataMore} onPress={openAll} />}
    </SubjectTiles>
  );
};
