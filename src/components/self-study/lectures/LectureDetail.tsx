import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lockOrientation } from '@/platform/orientation';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useBackButton } from '@/shared/hooks/useBackButton';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import { useStatusBar } from '@/shared/hooks/useStatusBar';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getImageTeacher } from '@/shared/subjects/lecturers';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { videoAddress } from '@/shared/videoAddress';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { VideoFrame, type VideoFrameHandle } from '@/shared/widgets/VideoFrame';
import { useAppSelector } from '@/store/hooks';
import { getKnowledge, getVideoDetail } from '@/store/practice/api';
import type { Flashcard } from '@/store/practice/types';
import { asList } from '@/store/request/slice';
import { Repeated } from '../Repeated';
import { DARK_SHIMMER, VideoFramePlaceholder } from '../VideoFramePlaceholder';
import { LectureRow, LectureRowPlaceholder } from './LectureRow';
import { Stars } from './Stars';

/** The screen has slid in by then, and a slow phone has drawn it. */
const WAIT = 1000;

const TextShimmer = ({ width = SCREEN_WIDTH }: { width?: number }) => (
  <ShimmerBar
    autoRun
    width={width}
    height={10}
    colorShimmer={DARK_SHIMMER}
    style={styles.textShimmer}
  />
);

const LectureInfo = ({ title, codeYoutube }: Pick<Flashcard, 'title' | 'codeYoutube'>) => {
  const { name, star } = getImageTeacher(codeYoutube);
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.teacher}>GV : {name}</Text>
      <Stars count={star} />
    </>
  );
};

/** The lecture that plays: another one takes its place only once it has come. */
const useLecture = (first: string) => {
  const pause = usePause();
  const token = useAppSelector(state => state.auth.token);
  const [chosen, choose] = useState(first);
  const wasTapped = useRef(false);
  const { state, data, reload } = useLoaded(chosen, async id => {
    await pause(WAIT);
    return getVideoDetail(token, id);
  });
  const [shown, show] = useState<{ card: Flashcard; autoplay: boolean }>();
  useEffect(() => {
    if (!data) return;
    show(before =>
      before && before.card.codeYoutube === data.codeYoutube
        ? { ...before, card: data }
        : { card: data, autoplay: wasTapped.current },
    );
  }, [data]);

  const play = (id: string) => {
    wasTapped.current = true;
    if (id === chosen) reload();
    else choose(id);
  };
  return { ...shown, state, reload, play };
};

/** A lecture, and the others on the same knowledge. */
export const LectureDetail = ({ navigation, route }: ScreenProps<'LectureDetail'>) => {
  const { flashcardId, codeKnowledge, title } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  useStatusBar('light-content', COLORS.MEDIA_NAVY);
  const token = useAppSelector(state => state.auth.token);
  const player = useRef<VideoFrameHandle>(null);
  const pause = usePause();
  const { card, autoplay, state, reload, play } = useLecture(flashcardId);
  const others = useLoaded(codeKnowledge, async code => {
    await pause(WAIT);
    return asList(await getKnowledge(token, code));
  });
  // The player may have turned the phone: the first press is for leaving its full screen.
  useBackButton(() => lockOrientation('portrait'));

  const isFirstOnItsWay = !card && state === 'waiting';
  const address = card?.codeYoutube ? videoAddress(String(card.codeYoutube)) : undefined;
  const empty = {
    waiting: <Repeated Row={LectureRowPlaceholder} count={5} />,
    failed: <LoadFailed onReload={others.reload} />,
    shown: <NoData />,
  };
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <MainHeader
        back
        navigation={navigation}
        title={card?.title || title}
        titleColor={COLORS.LINE_LIGHT}
        bgColor={COLORS.MEDIA_NAVY}
      />
      {isFirstOnItsWay && <VideoFramePlaceholder />}
      {!card && state === 'failed' && <LoadFailed onReload={reload} />}
      {address && <VideoFrame ref={player} address={address} autoplay={autoplay} />}
      <View style={styles.info}>
        {isFirstOnItsWay &&
          [0, 1, 2].map(line => <TextShimmer key={line} width={SCREEN_WIDTH - 20} />)}
        {address && card && <LectureInfo {...card} />}
      </View>
      <RowList
        data={others.data ?? []}
        Row={LectureRow}
        onPress={({ flashcardId: id }) => {
          player.current?.play();
          play(id);
        }}
        initialNumToRender={4}
        scrollEnabled={others.state !== 'waiting'}
        ListEmptyComponent={empty[others.state]}
        contentContainerStyle={{ paddingBottom: 20 + bottom }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.MEDIA_NAVY },
  info: { gap: 5, padding: 10, borderBottomWidth: 1, borderBottomColor: COLORS.EXAM_TINT },
  title: textStyle('bold', RFFonsize(15), COLORS.WHITE),
  teacher: textStyle('regular', RFFonsize(13), COLORS.LINE_LIGHT),
  textShimmer: { borderRadius: 5 },
});
