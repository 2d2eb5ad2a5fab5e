import { createContext, useContext } from 'react';
import type { Anchor } from '@/shared/widgets/anchor';
import type { ForumComment } from '@/store/digital-classroom/types';

/** What the open discussion shares with all its rows. It stays the same: a new one would draw them all. */
interface TopicContext {
  topicId: string;
  userId?: string;
  avatar?: string | null;
  displayName?: string;
  /** What the pupil has begun to write, by its place. */
  drafts: Map<string, string>;
  onPressSendComment: (content: string, parentId?: string) => Promise<boolean>;
  onPressEdit: (comment: ForumComment, text: string, parentId?: string) => void;
  onPressItemMore: (anchor: Anchor, comment: ForumComment, parentId?: string) => void;
  /** Ends the editing of a comment. */
  closeEdit: () => void;
  toggleAnswers: (commentId: string) => void;
  /** Scrolls down until this part of the list is seen. */
  reveal: (part: Anchor) => void;
}

export const TopicComponentContext = createContext<TopicContext | undefined>(undefined);

export const useTopicContext = (): TopicContext => {
  const context = useContext(TopicComponentContext);
  if (!context) throw new Error('No discussion around this comment');
  return context;
};
