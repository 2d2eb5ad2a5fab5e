import { useState } from 'react';
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/shared/navigation/screen';
import { VIDEO_THUMBNAILS } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { videoAddress } from '@/shared/videoAddress';
import { Icon } from '@/shared/widgets/Icon';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { VideoFrame } from '@/shared/widgets/VideoFrame';

const stillOf = (code: string) =>
  `${VIDEO_THUMBNAILS}vi/${encodeURIComponent(code)}/maxresdefault.jpg`;

/** A recorded lesson, and the other ones of its class. */
export const VideoReplay = ({ navigation, route }: ScreenProps<'VideoReplay'>) => {
  const { videoId, arrayVideoId } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const [current, setCurrent] = useState(videoId);
  const lesson = arrayVideoId.find(({ youTubeCode }) => youTubeCode === current);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <MainHeader
        back
        title={lesson?.scheduleName}
        titleColor={COLORS.LINE}
        bgColor={COLORS.MEDIA_NAVY}
        styleTitle={styles.title}
        navigation={navigation}
      />
      <VideoFrame address={videoAddress(current)} />
      <Text role="heading" style={[styles.text, styles.heading]}>
        Bài giảng khác
      </Text>
      <FlatList
        data={arrayVideoId}
        extraData={current}
        keyExtractor={(_, place) => String(place)}
        contentContainerStyle={{ paddingBottom: bottom + 10 }}
        renderItem={({ item: { youTubeCode, scheduleName } }) => (
          <RippleTouchable
            aria-selected={youTubeCode === current}
            onPress={() => setCurrent(youTubeCode)}
            style={styles.row}
          >
            <View style={styles.mark}>
              {youTubeCode === current && <Icon name="play" size={10} color={COLORS.WHITE} />}
            </View>
            <Image source={{ uri: stillOf(youTubeCode) }} style={styles.still} />
            <Text numberOfLines={3} style={[styles.text, styles.name]}>
              {scheduleName}
            </Text>
          </RippleTouchable>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.MEDIA_NAVY },
  title: { paddingLeft: 20 },
  text: textStyle('bold', 16, COLORS.WHITE),
  heading: { margin: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6, paddingRight: 16 },
  mark: { width: 18, alignItems: 'flex-end' },
  still: { width: 150, height: 84.375, borderRadius: 6, backgroundColor: COLORS.STAGE_LINE },
  name: { flex: 1 },
});
