import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Id } from '@/shared/ids';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { videoAddress, vimeoAddress } from '@/shared/videoAddress';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { VideoFrame } from '@/shared/widgets/VideoFrame';
import { getContentMediaRequest, resetContentMediaAction } from '@/store/content-media/slice';
import { type ContentMediaRecord, MediaTypeContent } from '@/store/content-media/types';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { type LoadingOverlayHandle, LogoLoadingOverlay } from '../players';
import { DarkScreen } from './DarkScreen';
import { getSourceContentMedia } from './getSourceContentMedia';
import { MediaLessonHeader } from './MediaLessonHeader';
import { WaitingWebView } from './WaitingWebView';

const filmAddress = ({ typeContent, url, code }: ContentMediaRecord) => {
  if (typeContent === MediaTypeContent.CodeYouTube) return videoAddress(url ?? '');
  return typeContent === MediaTypeContent.CodeVimeo ? vimeoAddress(code ?? '') : undefined;
};

const Media = ({ media }: { media: ContentMediaRecord }) => {
  const source = useMemo(() => getSourceContentMedia(media), [media]);
  const film = filmAddress(media);
  return film ? (
    <VideoFrame address={film} />
  ) : (
    <WaitingWebView source={source} wait={<Loading loading overPage />} />
  );
};

/** Lesson codes may come with the line break they were typed with, others as numbers. */
const idOf = ({ id, stepId = '' }: { id?: Id; stepId?: string }) =>
  String(id ?? '').replace(/\r?\n/, '') || stepId;

/** One media lesson: a film, a sound, a document or an activity. */
export const VideoLessonCore = ({ navigation, route }: ScreenProps<'VideoLessonCore'>) => {
  const dispatch = useAppDispatch();
  const overlay = useRef<LoadingOverlayHandle>(null);
  // Not what the store holds: that may still be the lesson of the viewer before.
  const { state, data, reload } = useLoaded(idOf(route.params), id =>
    awaitRequest(dispatch, getContentMediaRequest, { id }),
  );
  const isLoading = state === 'waiting';

  useEffect(() => {
    if (isLoading) overlay.current?.start();
  }, [isLoading]);
  useEffect(() => () => void dispatch(resetContentMediaAction(null)), [dispatch]);

  return (
    <DarkScreen
      color={COLORS.MEDIA_NAVY}
      header={<MediaLessonHeader title={data?.title} navigation={navigation} />}
    >
      <View style={styles.lesson}>
        {data && <Media media={data} />}
        {state === 'failed' && <LoadFailed onReload={reload} />}
        <LogoLoadingOverlay ref={overlay} typeApp={TypeApp.Velmora} loading={isLoading} />
      </View>
    </DarkScreen>
  );
};

const styles = StyleSheet.create({
  lesson: { flex: 1, marginTop: 10, overflow: 'hidden', backgroundColor: COLORS.WHITE },
});
