import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { TopLayer } from '@/platform/top-layer';
import { alertErrApi, showAlertDefault } from '@/shared/alerts';
import { isIpad } from '@/shared/constants/const';
import {
  AssigmentInfoStatus,
  AssignmentType,
  TypePermissionViewResult,
} from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { Icon } from '@/shared/widgets/Icon';
import { ResultStatRow } from '@/shared/widgets/ResultStatRow';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { ApiResponse } from '@/store/request/types';
import { getInfoAssignment } from '@/store/school-online/api';
import type { AssignmentInfo } from '@/store/school-online/types';
import {
  type CardContent,
  Panel,
  panelOf,
  pictureOf,
  rowsOf,
  scoreBadge,
  scoreText,
  wordsOf,
} from './panels';
import { resultOpenerOf } from './resultRoutes';
import { SchoolPauseShimmer } from './SchoolPauseShimmer';
import type { SchoolPauseProps } from './types';
import { useStart } from './useStart';
import { mayViewResult } from './viewRule';

type Opened = SchoolPauseProps & { assignId: string };

/** A player knows enough of its own work to hand it in. */
const knownToPlayer = ({
  pauseModal,
  title = '',
  assignmentType = AssignmentType.practice,
  assignmentContentType,
  dataQuestion,
}: Opened): AssignmentInfo | undefined =>
  pauseModal && assignmentContentType !== undefined
    ? {
        name: title,
        status: AssigmentInfoStatus.Doing,
        assignmentType,
        assignmentContentType,
        duration: 0,
        totalQuestion: dataQuestion?.totalQuestion ?? 0,
        totalQuestionView: dataQuestion?.totalQuestion,
        permissionViewResult: TypePermissionViewResult.view,
      }
    : undefined;

const useInfo = (opened: Opened) => {
  const { assignId, closeModal } = opened;
  const known = knownToPlayer(opened);
  const { data: reply } = useLoaded(assignId, async id => {
    try {
      const found: Partial<ApiResponse<AssignmentInfo>> | null = await getInfoAssignment({
        assignId: id,
      });
      return { info: found?.data?.name ? found.data : undefined };
    } catch (error) {
      return { problem: (error instanceof Error && error.message) || 'Unknow' };
    }
  });
  const [news, setNews] = useState<AssignmentInfo>();
  const isKnown = known !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each reply is told once.
  useEffect(() => {
    const info = news ?? reply?.info;
    if (info) Globals.permissionViewResult = info.permissionViewResult;
    else if (!reply || isKnown) return;
    else if (reply.problem) alertErrApi(closeModal, reply.problem);
    else showAlertDefault({ title: 'Không tồn tại data' }, closeModal);
  }, [reply, news]);
  return [news ?? reply?.info ?? known, setNews] as const;
};

/** For whoever tries the app out: a long press on the title marks the next start as no beta's. */
const useBeta = () => {
  const [isBeta, setBeta] = useState(true);
  const newest = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const turn = (next: boolean) => {
    newest.current = next;
    setBeta(next);
  };
  const turnOff = () => {
    clearTimeout(timer.current);
    turn(false);
    timer.current = setTimeout(() => turn(true), 2_000);
  };
  return { isBeta, turnOff, getBeta: () => newest.current };
};

const Score = ({ score }: { score?: number }) => {
  const colors = useColors();
  return (
    <View style={styles.score}>
      <Text style={[styles.scoreLabel, { color: colors.text }]}>Điểm số</Text>
      <View style={styles.badge}>
        <Image source={images[scoreBadge(score)]} style={styles.badgePicture} />
        <Text style={styles.scoreText}>{scoreText(score)}</Text>
      </View>
    </View>
  );
};

const Figures = ({ panel, content }: { panel: number; content: CardContent }) => {
  const colors = useColors();
  const words = wordsOf(panel, content);
  return (
    <>
      {panel === Panel.done && <Score score={content.info.totalScore} />}
      {panel === Panel.resultLater && <Text style={styles.notice}>Thông báo</Text>}
      {words && (
        <Text style={[styles.words, { color: words.color ?? colors.text }]}>{words.text}</Text>
      )}
      {rowsOf(panel, content).map(([kind, value]) => (
        <ResultStatRow key={kind} type={kind} number={value} />
      ))}
      {panel === Panel.paused && <Image source={images.icon_clock_exam} style={styles.clock} />}
    </>
  );
};

const CloseButton = ({ onPress }: { onPress?: () => void }) => (
  <RippleTouchable aria-label="Đóng" hitSlop={8} onPress={onPress} style={styles.close}>
    <Icon name="times" size={16} color={COLORS.WHITE} />
  </RippleTouchable>
);

type ContentProps = {
  info: AssignmentInfo;
  opened: Opened;
  onNews: (info: AssignmentInfo) => void;
};

const Content = ({ info, opened, onNews }: ContentProps) => {
  const { pauseModal: isPause, dataQuestion, assignmentType, closeModal } = opened;
  const colors = useColors();
  const navigation = useScreenNavigation();
  const { isBeta, turnOff, getBeta } = useBeta();
  const { gotoPlay, isStarting } = useStart(opened, getBeta);
  const { askFirst, asked } = useAskFirst();
  const [isOpening, setOpening] = useState(false);
  const ask = useLatest();
  // The list behind the card may write there meanwhile, for another assignment.
  const [deadline] = useState(() => Globals.timeEndInListHomeWork);

  const answered = dataQuestion?.dataList.filter(({ status }) => status === 1).length ?? 0;
  const allAnswered = dataQuestion
    ? answered > 0 && [dataQuestion.dataList.length, info.totalQuestion].includes(answered)
    : info.totalQuestion === 0;
  const content = { info, assignmentType, isPause, answered, allAnswered };
  const mayView = mayViewResult(info.permissionViewResult, deadline);
  const panel = panelOf(info, { isPause, mayView });
  const picture = pictureOf(content);

  const handleClickFinsh = async () => {
    const { assignmentContentType: kind, permissionViewResult, popup } = info;
    if (panel === Panel.done && popup?.htmlPopup) {
      alertErrApi(undefined, popup.htmlPopup.replace(/<[^>]*>/g, ''));
      return;
    }
    const opener = resultOpenerOf(kind);
    const open = opener && opened[opener];
    if (!open) {
      const code = opener ? 1140 : 1120;
      alertErrApi(undefined, `Lỗi assignmentContentType: ${kind}. statuscode: ${code}`);
      return;
    }
    const isHere = ask();
    setOpening(true);
    try {
      await open(permissionViewResult, kind);
    } finally {
      if (isHere()) setOpening(false);
    }
  };

  /** The card may have stood open while another device handed the homework in. */
  const play = (action: 'Start' | 'Continue') =>
    askFirst(
      opened.assignId,
      async () => {
        const reply = await getInfoAssignment({ assignId: opened.assignId });
        if (!reply?.data?.name) throw new Error('No assignment');
        return reply.data;
      },
      newest => {
        const isToDo = newest.status === Panel.start || newest.status === Panel.resume;
        return isToDo ? gotoPlay(newest, action) : onNews(newest);
      },
    );

  const handleClickExit = () =>
    showAlert('', 'Bài làm vẫn chưa được nộp, bạn có muốn rời khỏi đây?', [
      {
        text: 'Đồng ý',
        onPress: () => {
          closeModal?.();
          navigation.goBack();
        },
      },
      { text: 'Ở lại', style: 'cancel' },
    ]);

  const actions: Record<number, [title: string, press: () => void] | undefined> = {
    [Panel.start]: ['Bắt đầu', () => play('Start')],
    [Panel.resume]: ['Tiếp tục', () => play('Continue')],
    [Panel.done]: ['Chi tiết', handleClickFinsh],
    [Panel.handIn]: ['Nộp bài', handleClickFinsh],
  };
  const action = actions[panel];
  const isKnown = Object.values<number>(Panel).includes(panel);

  return (
    <>
      <View style={styles.head}>
        <Pressable onLongPress={turnOff} style={styles.titleBox}>
          <Text role="heading" style={[styles.title, { color: isBeta ? colors.text : '#2CA3C9' }]}>
            {info.name}
          </Text>
        </Pressable>
        <CloseButton onPress={closeModal} />
      </View>
      <ScrollView style={styles.body}>
        {picture && <Image source={images[picture]} style={styles.picture} />}
        <Figures panel={panel} content={content} />
      </ScrollView>
      {isKnown && (
        <View style={[styles.buttons, !action && panel !== Panel.paused && styles.right]}>
          {action && (
            <ButtonSquare
              title={action[0]}
              isLoading={isStarting || isOpening || asked !== undefined}
              onPress={action[1]}
              containerStyle={styles.button}
            />
          )}
          <ButtonSquare
            title={panel === Panel.handIn ? 'Trở về' : 'Quay lại'}
            // Nobody is to leave work that "isn't handed in" while it just is being.
            disabled={panel === Panel.handIn && isOpening}
            onPress={panel === Panel.handIn ? handleClickExit : closeModal}
            containerStyle={[styles.button, styles.back]}
          />
        </View>
      )}
    </>
  );
};

const Card = (opened: Opened) => {
  const colors = useColors();
  const [info, setNews] = useInfo(opened);
  return (
    // A message may bring it while another card or notice is still open.
    <TopLayer visible onRequestClose={() => opened.closeModal?.()}>
      <View style={styles.shade}>
        <BounceInView
          duration={700}
          style={[styles.card, { backgroundColor: colors.colorItemProgress }]}
        >
          {info ? (
            <Content
              info={info}
              opened={opened}
              onNews={news => {
                setNews(news);
                opened.onNews?.(news.status);
              }}
            />
          ) : (
            <>
              <SchoolPauseShimmer />
              {/* An iPhone has no back button, and a dead line takes a minute to say so. */}
              <View style={styles.corner}>
                <CloseButton onPress={opened.closeModal} />
              </View>
            </>
          )}
        </BounceInView>
      </View>
    </TopLayer>
  );
};

/**
 * The card of one assignment: how the pupil stands with it, and the way to start, to go on or to
 * the result. Players show it while they rest.
 */
export const SchoolPause = ({ modalVisible, assignId, ...props }: SchoolPauseProps) =>
  modalVisible && assignId ? <Card key={assignId} {...props} assignId={assignId} /> : null;

export const EmptyCard = () => <SchoolPause />;

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 30,
    backgroundColor: 'rgba(0,0,0,.6)',
  },
  card: {
    width: isIpad() ? '60%' : '95%',
    maxHeight: '100%',
    padding: 15,
    borderRadius: 10,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginBottom: 10 },
  // As far from the left edge as the button takes from the right.
  titleBox: { flex: 1, marginLeft: 38 },
  title: { ...textStyle('bold', RFFonsize(16)), textAlign: 'center' },
  close: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: COLORS.FADE_BLUE,
  },
  corner: { position: 'absolute', top: 15, right: 15 },
  body: { flexGrow: 0, flexShrink: 1 },
  picture: { width: 200, height: 146, alignSelf: 'center', resizeMode: 'contain' },
  words: {
    ...textStyle('regular', RFFonsize(14)),
    lineHeight: RFFonsize(20),
    marginVertical: 8,
    textAlign: 'center',
  },
  notice: { ...textStyle('bold', RFFonsize(16), COLORS.RED), marginTop: 8, textAlign: 'center' },
  clock: { marginVertical: 8, alignSelf: 'center' },
  score: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  scoreLabel: textStyle('bold', RFFonsize(16)),
  badge: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  badgePicture: { ...StyleSheet.absoluteFill, width: 50, height: 50 },
  scoreText: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: 14,
  },
  right: { justifyContent: 'flex-end' },
  button: { marginBottom: 0 },
  back: { backgroundColor: COLORS.ORANGE },
});
