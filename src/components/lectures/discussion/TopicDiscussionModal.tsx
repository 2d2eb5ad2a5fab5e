import { type ComponentRef, useCallback, useMemo, useRef, useState } from 'react';
import {
  FlatList,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/device-info';
import { tryReadClaims } from '@/shared/account/claims';
import { usePause } from '@/shared/hooks/usePause';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { type Anchor, type Frame, measureAnchor } from '@/shared/widgets/anchor';
import { Icon } from '@/shared/widgets/Icon';
import { MoreFoot } from '@/shared/widgets/MoreFoot';
import type { ForumComment, ForumTopic } from '@/store/digital-classroom/types';
import { useAppSelector } from '@/store/hooks';
import { whileAbsent } from '../whileAbsent';
import { CommentItem } from './CommentItem';
import { CommentMenu } from './CommentMenu';
import { draftsOf } from './drafts';
import { InputAreaComment } from './InputAreaComment';
import { TopicComponentContext } from './TopicComponentContext';
import { useDiscussion } from './useDiscussion';

type Props = {
  topic: ForumTopic;
  closeModal: () => void;
};

/** Below a field that was scrolled to. */
const MARGIN = 12;

type Menu = { comment: ForumComment; parentId?: string; place: Frame };

type MenuState = { menu: Menu | undefined; setMenu: (menu: Menu | undefined) => void };

const Discussion = ({ topic, closeModal, menu, setMenu }: Props & MenuState) => {
  const { top, bottom } = useSafeAreaInsets();
  const user = useAppSelector(state => state.user.userJwt);
  const userId = useAppSelector(state => tryReadClaims(state.auth.token ?? '')?.userId);
  const drafts = draftsOf(userId);
  const discussion = useDiscussion(topic.id, userId, drafts);
  const { comments, state, answers, loadMore, toggleAnswers, onPressDelete } = discussion;
  const { onPressSendComment, onPressEdit } = discussion;
  const [edited, setEdited] = useState<string>();
  const sheet = useRef<ComponentRef<typeof View>>(null);
  const list = useRef<FlatList<ForumComment>>(null);

  const listBox = useRef<ComponentRef<typeof View>>(null);
  const offset = useRef(0);
  const pause = usePause();
  const [, setRests] = useState(0);
  /** After a long swipe the list can miss that its last rows came into sight: drawing it anew tells. */
  const drawWhenAtRest = async () => {
    for (const wait of [150, 150]) {
      await pause(wait);
      setRests(count => count + 1);
    }
  };
  /** A new comment of the pupil's is about to be drawn, at the end. */
  const hasWritten = useRef(false);
  const reveal = useCallback(
    (part: Anchor) =>
      measureAnchor(listBox, around =>
        measureAnchor(part, ({ y, height }) => {
          const hidden = y + height + MARGIN - around.y - around.height;
          if (hidden > 0) list.current?.scrollToOffset({ offset: offset.current + hidden });
        }),
      ),
    [],
  );
  const context = useMemo(
    () => ({
      topicId: topic.id,
      userId,
      avatar: user?.avatar,
      displayName: user?.displayName,
      drafts,
      onPressSendComment: async (content: string, parentId?: string) => {
        const isSent = await onPressSendComment(content, parentId);
        if (isSent && !parentId) hasWritten.current = true;
        return isSent;
      },
      onPressEdit,
      onPressItemMore: (anchor: Anchor, comment: ForumComment, parentId?: string) => {
        setEdited(undefined);
        // A sheet may begin below the window's upper edge.
        measureAnchor(sheet, around =>
          measureAnchor(anchor, frame =>
            setMenu({
              comment,
              parentId,
              place: { ...frame, x: frame.x - around.x, y: frame.y - around.y },
            }),
          ),
        );
      },
      closeEdit: () => setEdited(undefined),
      toggleAnswers,
      reveal,
    }),
    [
      topic.id,
      userId,
      user,
      drafts,
      onPressSendComment,
      onPressEdit,
      toggleAnswers,
      reveal,
      setMenu,
    ],
  );

  return (
    <TopicComponentContext value={context}>
      <View
        ref={sheet}
        style={[styles.sheet, { paddingTop: platformName === 'ios' ? 12 : top + 12 }]}
      >
        <Pressable
          role="button"
          aria-label="Đóng thảo luận"
          hitSlop={20}
          onPress={closeModal}
          style={styles.close}
        >
          <Icon name="times" size={12} color={COLORS.WHITE} />
        </Pressable>
        {/* The course's list has all of a long one. Here it would leave no room for comments. */}
        <Text role="heading" numberOfLines={3} style={styles.title}>
          Chủ đề thảo luận: {topic.title}
        </Text>
        <KeyboardAvoidingView
          behavior="padding"
          keyboardVerticalOffset={platformName === 'ios' ? 40 + bottom : 0}
          style={styles.body}
        >
          <View ref={listBox} style={styles.body}>
            <FlatList
              ref={list}
              data={comments}
              keyExtractor={({ id }) => id}
              renderItem={({ item, index }) => (
                <CommentItem item={item} index={index} answers={answers[item.id]} edited={edited} />
              )}
              // An empty list takes each change of what stands in it for its end.
              onEndReached={comments.length > 0 ? loadMore : undefined}
              onEndReachedThreshold={0.5}
              onScroll={({ nativeEvent }) => {
                offset.current = nativeEvent.contentOffset.y;
                void drawWhenAtRest();
              }}
              scrollEventThrottle={16}
              onContentSizeChange={() => {
                if (hasWritten.current) list.current?.scrollToEnd();
                hasWritten.current = false;
              }}
              keyboardShouldPersistTaps="handled"
              // Few rows ahead and few at a time: an old phone must draw them between two frames.
              windowSize={7}
              maxToRenderPerBatch={3}
              updateCellsBatchingPeriod={16}
              ListEmptyComponent={whileAbsent(state, loadMore)}
              ListFooterComponent={
                comments.length > 0 ? (
                  <MoreFoot
                    hasMore={state === 'failed'}
                    isLoading={state === 'waiting'}
                    onPress={loadMore}
                  />
                ) : undefined
              }
              contentContainerStyle={styles.list}
            />
          </View>
          {Object.keys(answers).length === 0 && (
            <InputAreaComment style={[styles.input, { paddingBottom: 8 + bottom }]} />
          )}
        </KeyboardAvoidingView>
        {menu && (
          <CommentMenu
            place={menu.place}
            onClose={() => setMenu(undefined)}
            onEdit={() => setEdited(menu.comment.id)}
            onDelete={() => void onPressDelete(menu.comment, menu.parentId)}
          />
        )}
      </View>
    </TopicComponentContext>
  );
};

/** What the class says about a topic, in a sheet over the course. */
export const TopicDiscussionModal = (props: Props) => {
  const [menu, setMenu] = useState<Menu>();
  return (
    <Modal
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={() => (menu ? setMenu(undefined) : props.closeModal())}
    >
      <Discussion {...props} menu={menu} setMenu={setMenu} />
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: COLORS.WHITE },
  close: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    marginRight: 15,
    borderRadius: 10,
    backgroundColor: COLORS.RED,
  },
  title: {
    paddingHorizontal: 15,
    paddingBottom: 10,
    ...textStyle('bold', 16, COLORS.DARK_BLUE),
  },
  body: { flex: 1 },
  list: { paddingHorizontal: 15, paddingBottom: 10 },
  input: { paddingHorizontal: 15, borderTopWidth: 1, borderTopColor: COLORS.LINE_LIGHT },
});
