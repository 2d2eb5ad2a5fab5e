import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowEntrance } from '@/shared/widgets/RowEntrance';
import type { ForumComment } from '@/store/digital-classroom/types';
import { CommentThread } from './CommentThread';
import { InputAreaComment } from './InputAreaComment';
import type { Answers } from './useDiscussion';

type Props = {
  item: ForumComment;
  /** In the list, counted from 0. */
  index: number;
  /** There while they are open. */
  answers?: Answers;
  /** Id of the comment that is being edited, wherever it is. */
  edited?: string;
};

/** A comment with its answers. Drawn anew only when something of its own changes. */
export const CommentItem = memo(({ item, index, answers, edited }: Props) => (
  <RowEntrance place={index}>
    <CommentThread
      item={item}
      isEditing={edited === item.id}
      loading={answers?.isLoading}
      hasAnswers={Boolean(answers?.list?.length)}
    />
    {answers && (
      <>
        {answers.list?.map(answer => (
          <View key={answer.id} style={styles.answer}>
            <CommentThread item={answer} parentId={item.id} isEditing={edited === answer.id} />
          </View>
        ))}
        <InputAreaComment parentId={item.id} autoFocus style={styles.input} />
      </>
    )}
  </RowEntrance>
));

const styles = StyleSheet.create({
  answer: { width: '90%', alignSelf: 'flex-end' },
  input: { width: '88%', alignSelf: 'flex-end' },
});
