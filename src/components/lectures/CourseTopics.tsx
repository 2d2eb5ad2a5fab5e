import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { fetchToppicListRequest } from '@/store/digital-classroom/slice';
import type { ForumTopic, LectureCourseDetail } from '@/store/digital-classroom/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { TopicDiscussionModal } from './discussion/TopicDiscussionModal';
import { TopicCreateDialog } from './TopicCreateDialog';
import { whileAbsent } from './whileAbsent';

const TOPIC_TYPE = 1;

/** The topics that a course is discussed under. Asked for anew with each new detail of it. */
export const useTopics = (course: Partial<LectureCourseDetail> | undefined) => {
  const dispatch = useAppDispatch();
  // Null is no id: all courses without one would share its topics.
  const configId = course?.courseId || undefined;
  const { state, reload } = useLoaded(
    configId,
    async id => {
      const asked = { configId: id, topicType: TOPIC_TYPE };
      const { status } = await awaitRequest(dispatch, fetchToppicListRequest, asked);
      if (status !== undefined && status !== 1) throw new Error('No topics');
    },
    course,
  );
  const topics = useAppSelector(({ digitalReducer: { dataTopic, topicConfigId } }) =>
    topicConfigId === configId ? dataTopic : undefined,
  );
  return { configId, state, topics, reload };
};

export const CourseTopics = ({ configId, state, topics, reload }: ReturnType<typeof useTopics>) => {
  const [opened, setOpened] = useState<ForumTopic>();
  const [isCreating, setCreating] = useState(false);
  useOnLeave(() => {
    setOpened(undefined);
    setCreating(false);
  });

  return (
    <View style={styles.list}>
      {topics?.length
        ? topics.map((topic, place) => (
            <Pressable
              key={topic.id}
              role="button"
              onPress={() => setOpened(topic)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text style={styles.number}>{place + 1}</Text>
              <Text style={styles.title}>{topic.title}</Text>
            </Pressable>
          ))
        : ((configId && whileAbsent(state, reload)) ?? (
            <Text style={styles.empty}>Chưa có chủ đề nào</Text>
          ))}
      {configId && (
        <>
          <Pressable
            role="button"
            onPress={() => setCreating(true)}
            style={({ pressed }) => [styles.add, pressed && styles.pressed]}
          >
            <Text style={styles.addLabel}>Thêm chủ đề</Text>
          </Pressable>
          <TopicCreateDialog
            visible={isCreating}
            asked={{ configId, topicType: TOPIC_TYPE }}
            topics={topics}
            onClose={() => setCreating(false)}
            onCreated={reload}
          />
        </>
      )}
      {opened && <TopicDiscussionModal topic={opened} closeModal={() => setOpened(undefined)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  number: {
    width: 28,
    height: 28,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: COLORS.DARK_BLUE,
    ...textStyle('bold', 13, COLORS.WHITE),
    lineHeight: 28,
    textAlign: 'center',
  },
  title: { flex: 1, ...textStyle('regular', 15, COLORS.TEXT) },
  empty: { ...textStyle('regular', 14, COLORS.TEXT_DESCRIPTION), textAlign: 'center' },
  add: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 8,
  },
  addLabel: textStyle('bold', 14, COLORS.DARK_BLUE),
});
