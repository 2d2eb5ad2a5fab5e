import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { LoadFailed } from '@/shared/widgets/NoData';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { Repeated } from '../../Repeated';
import { DARK_SHIMMER } from '../../VideoFramePlaceholder';
import type { LessonComments } from './useLessonComments';
import { VideoCommentInput } from './VideoCommentInput';
import { VideoCommentRow } from './VideoCommentRow';

const bar = { autoRun: true, colorShimmer: DARK_SHIMMER, height: 10 };

const VideoCommentRowPlaceholder = () => (
  <View style={styles.row}>
    <ShimmerBar {...bar} width={50} height={50} style={styles.disc} />
    <View style={styles.lines}>
      <View style={styles.line}>
        <ShimmerBar {...bar} width={SCREEN_WIDTH - 180} />
        <ShimmerBar {...bar} width={50} />
      </View>
      <ShimmerBar {...bar} width={SCREEN_WIDTH - 100} />
    </View>
  </View>
);

type Props = LessonComments & {
  /** The lesson is on its way. One can write as soon as it's there, whatever the others say. */
  isWaiting: boolean;
};

export const CommentSection = ({ isWaiting, state, comments, reload, ...input }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.section}>
      {!isWaiting && <VideoCommentInput {...input} />}
      {isWaiting || state === 'waiting' ? (
        <Repeated Row={VideoCommentRowPlaceholder} count={5} />
      ) : (
        <FlatList
          data={comments}
          keyExtractor={({ time, username }, place) => `${username} ${time} ${place}`}
          renderItem={({ item }) => <VideoCommentRow item={item} />}
          ListEmptyComponent={state === 'failed' ? <LoadFailed onReload={reload} /> : undefined}
          contentContainerStyle={{ paddingBottom: 20 + bottom }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { flex: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 15, padding: 14 },
  disc: { borderRadius: 25 },
  lines: { gap: 12, justifyContent: 'center' },
  line: { width: SCREEN_WIDTH - 100, flexDirection: 'row', justifyContent: 'space-between' },
});
