import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { HtmlView } from '@/shared/widgets/HtmlView';
import type { VideoComment } from '@/store/video/types';
import { replaceCmt } from './badKeywords';
import { timeAgo } from './timeAgo';

export const VideoCommentRow = ({ item }: { item: VideoComment }) => {
  const { avatar, displayName, username, time, comment } = item;
  return (
    <View style={styles.row}>
      <Avatar
        avatar={avatar?.includes('http') ? avatar : undefined}
        text={displayName}
        letters={2}
        size={40}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {displayName || username}
          </Text>
          <Text numberOfLines={1} style={styles.time}>
            {timeAgo(time)}
          </Text>
        </View>
        <HtmlView html={replaceCmt(comment)} baseFontStyle={{ color: COLORS.WHITE }} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: COLORS.STAGE_LINE,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, ...textStyle('bold', RFFonsize(14), COLORS.WHITE) },
  time: textStyle('regular', RFFonsize(12), COLORS.EXAM_TINT),
});
