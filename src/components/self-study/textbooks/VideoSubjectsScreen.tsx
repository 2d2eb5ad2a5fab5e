import { Image, StyleSheet, View } from 'react-native';
import { GreetingHeader } from '@/components/common/header/GreetingHeader';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getIconSubject } from '@/shared/subjects/icons';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { PanelHeader } from '@/shared/widgets/PanelHeader';
import { TILE_ICON, Tile } from '@/shared/widgets/SubjectTile';
import { SubjectTiles, SubjectTilesShimmer } from '@/shared/widgets/SubjectTiles';
import { judgeStatus } from '@/store/request/createSaga';
import { asList } from '@/store/request/slice';
import { videoApi } from '@/store/video/api';
import type { VideoLessonSubject } from '@/store/video/types';
import { SubjectPage } from '../SubjectPage';

const TILE = (SCREEN_WIDTH - 30) / 4;

/** They have screens of their own. */
const HIDDEN = ['IELTSBASIC', 'IELTSINTER1', 'IELTSINTER2', 'IELTSADVANCED'];

const loadSubjects = async () => {
  const reply = await videoApi.getListSubjectVideoCourseV2({});
  judgeStatus({ isList: true })(reply);
  return asList(reply.data).filter(({ id }) => !HIDDEN.includes(id));
};

type TileProps = { item: VideoLessonSubject; onPress: () => void };

const LessonSubjectTile = ({ item: { id, text }, onPress }: TileProps) => (
  <Tile label={text} width={TILE} onPress={onPress}>
    <View>
      <Image source={getIconSubject(id)} style={styles.icon} />
      <Image source={images.icon_video_item} style={styles.mark} />
    </View>
  </Tile>
);

/** The subjects whose textbooks have video lessons. */
export const VideoSubjectsScreen = ({
  navigation,
}: ScreenProps<'LessonSubject' | 'VideoScreen'>) => {
  const { state, data = [], reload } = useLoaded('subjects', loadSubjects);
  const empty = {
    waiting: <SubjectTilesShimmer tileWidth={TILE} />,
    failed: <LoadFailed onReload={reload} />,
    shown: <NoData onReload={reload} />,
  };
  return (
    <SubjectPage>
      <GreetingHeader
        iswelcome={false}
        isTitle={false}
        descHightlight="Video bài giảng "
        desc="Trực quan - Sinh động - Dễ hiểu"
      />
      <PanelHeader title="Chọn môn học" desc="Chọn môn học để bắt đầu" />
      {data.length > 0 ? (
        <SubjectTiles subjects={[]} tileWidth={TILE} onPress={() => {}}>
          {data.map(item => (
            <LessonSubjectTile
              key={item.id}
              item={item}
              onPress={() => navigation.navigate('Book', { item, id: item.id })}
            />
          ))}
        </SubjectTiles>
      ) : (
        empty[state]
      )}
    </SubjectPage>
  );
};

const styles = StyleSheet.create({
  icon: { width: TILE_ICON, height: TILE_ICON, borderRadius: 20, resizeMode: 'contain' },
  mark: { position: 'absolute', right: 0, bottom: 0, opacity: 0.6 },
});
