import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useAccordion } from '@/shared/widgets/Accordion';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { getDataListVideoTopic } from '@/store/video/slice';
import type { VideoLesson, VideoTopic } from '@/store/video/types';
import { SectionBar } from './SectionBar';

type Props = { subTopics: VideoTopic<VideoLesson>[]; topicId: VideoTopic['topicId'] };

/** The sub-topics of an open topic, and the lessons of the open one of these. */
export const AccordionSubTheo = ({ subTopics, topicId }: Props) => {
  const navigation = useScreenNavigation();
  const colors = useColors();
  const dispatch = useAppDispatch();

  const renderSubTopic = useAccordion<VideoTopic<VideoLesson>>({
    renderHeader: ({ item, ...section }) => <SectionBar {...section} title={item.topicName} />,
    renderContent: ({ item: { topicId: subTopicId, dataTopics = [] } }) =>
      dataTopics.length === 0 ? (
        <Nothing />
      ) : (
        dataTopics.map(({ id, title }) => (
          <Pressable
            key={id}
            role="button"
            onPress={() =>
              navigation.navigate('VideoAndTheoryPlayer', {
                topicId,
                subTopicId,
                idDataTopic: id,
                dataTopics,
                statusbar: 'light-content',
              })
            }
            style={({ pressed }) => [styles.lesson, pressed && styles.pressed]}
          >
            <Text numberOfLines={1} style={[styles.text, { color: colors.text }]}>
              - {title}
            </Text>
          </Pressable>
        ))
      ),
    prepare: ({ dataTopics, topicId: subTopicId }) =>
      dataTopics ? true : awaitRequest(dispatch, getDataListVideoTopic, { topicId, subTopicId }),
  });

  if (subTopics.length === 0) return <Nothing />;
  return subTopics.map((item, index) => (
    <View key={item.topicId}>{renderSubTopic({ item, index })}</View>
  ));
};

const Nothing = () => (
  <View style={styles.lesson}>
    <Text style={[styles.text, { color: useColors().textDescription }]}>Không có dữ liệu</Text>
  </View>
);

const styles = StyleSheet.create({
  lesson: { minHeight: 44, justifyContent: 'center', marginLeft: 50, marginRight: 20 },
  pressed: { opacity: 0.6 },
  text: textStyle('regular', RFFonsize(13)),
});
