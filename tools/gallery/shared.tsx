// What several coming areas share: headers, sections that open, codes, rings, bars, viewers.
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_HEIGHT } from '@/shared/constants/const';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertSeconds } from '@/shared/time';
import { videoAddress } from '@/shared/videoAddress';
import { Accordion, useAccordion } from '@/shared/widgets/Accordion';
import { AnimatedLoadingOverlay } from '@/shared/widgets/AnimatedLoadingOverlay';
import { CircularProgress } from '@/shared/widgets/CircularProgress';
import {
  type CollapsingHeaderHandle,
  CollapsingHeaderScreen,
} from '@/shared/widgets/CollapsingHeaderScreen';
import { ConditionRow } from '@/shared/widgets/ConditionRow';
import { ErrorMessage } from '@/shared/widgets/ErrorMessage';
import { ErrorText } from '@/shared/widgets/ErrorText';
import { FilterTabs } from '@/shared/widgets/FilterTabs';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { HeaderTag } from '@/shared/widgets/HeaderTag';
import { HomeworkHeader } from '@/shared/widgets/HomeworkHeader';
import { ImageZoom, type ImageZoomHandle } from '@/shared/widgets/ImageZoom';
import { NoticeModal, type NoticeModalHandle } from '@/shared/widgets/NoticeModal';
import { QrCode } from '@/shared/widgets/QrCode';
import { SchoolCard } from '@/shared/widgets/SchoolCard';
import { SchoolHeader } from '@/shared/widgets/SchoolHeader';
import { SectionHeader } from '@/shared/widgets/SectionHeader';
import { SeekBar } from '@/shared/widgets/SeekBar';
import { SeeMoreText } from '@/shared/widgets/SeeMoreText';
import { SlideInRight, type SlideInRightHandle } from '@/shared/widgets/SlideInRight';
import { StickyBackHeader } from '@/shared/widgets/StickyBackHeader';
import { VideoFrame } from '@/shared/widgets/VideoFrame';

const nothing = () => {};
const long = 'Ôn tập chương trình học kỳ II môn Ngữ văn lớp 12';
/**
 * The space at the end is needed, since some sections join several copies with nothing between
 * them.
 */
const about =
  'Kỳ thi kéo dài 75 phút với 25 câu hỏi trắc nghiệm. Đề thi kiểm tra khả năng suy luận, tính toán và giải quyết vấn đề của học sinh, không yêu cầu kiến thức vượt chương trình. ';
const QR = 'U2FsdGVkX1+Yk0m2n8J4a1bJ0pQz7cD5wq3V8kXfT0hC2sL9uR6eN1yG4oB7iA3d';

/**
 * Makes a picture as a data address, so no file or network is needed. Base64 also spares escaping
 * the # of a colour, which would otherwise start a fragment in the address. btoa takes only
 * Latin-1 characters, which the colour and sizes must keep to. The circle keeps its radius of 60
 * while the rectangle fills the whole: at 900 by 400 its centre lies at 450, 200.
 */
const drawing = (color: string, width: number, height: number) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="60" fill="#fff"/></svg>`,
  )}`;

/** Runs a step once the widgets are there. */
const Opened = ({ open, children }: { open: () => void; children: ReactNode }) => {
  // By now the children are mounted and their refs filled, which is why the callers read `current`
  // inside `open` and not while rendering. The empty list makes it run once. React takes what an
  // effect returns for its clean-up, so `open` should return nothing, although its type would let
  // a value through.
  useEffect(open, []);
  return children;
};

/**
 * A missing text is handed on as undefined, which is what 'shared-notice-empty' shows: the call is
 * then setModalVisible(true, undefined, long).
 */
const Notice = ({ text }: { text?: string }) => {
  const modal = useRef<NoticeModalHandle>(null);
  return (
    <Opened open={() => modal.current?.setModalVisible(true, text, long)}>
      <NoticeModal ref={modal} />
    </Opened>
  );
};

/**
 * Without an index, show gets undefined and the choice of the first picture is left to ImageZoom.
 * 'shared-zoom' passes a wide and a tall drawing with index 1, 'shared-zoom-failed' a single
 * address with none.
 */
const Zoom = ({ addresses, index }: { addresses: string[]; index?: number }) => {
  const modal = useRef<ImageZoomHandle>(null);
  return (
    <Opened open={() => modal.current?.show(addresses, index)}>
      <ImageZoom ref={modal} />
    </Opened>
  );
};

const Slider = ({ hasKnob }: { hasKnob?: boolean }) => {
  // The bar holds no position of its own here: sliding and seeking both write this state, which
  // feeds the bar and the text beside it. It starts at 50 of 125, which is 40 per cent of the way.
  const [position, setPosition] = useState(50);
  return (
    <View style={styles.row}>
      <SeekBar
        position={position}
        duration={125}
        hasKnob={hasKnob}
        onSlide={setPosition}
        onSeek={setPosition}
      />
      <Text>{position} / 125</Text>
    </View>
  );
};

const Left = () => {
  // The end is worked out once, by the state's initialiser. Computed on each render it would move
  // ahead with the clock, and the time left would never shrink. It counts in seconds, hence the
  // division of Date.now() by 1000; 3,725 seconds ahead is 1 hour, 2 minutes and 5 seconds.
  const [end] = useState(() => Date.now() / 1000 + 3_725);
  // The hook sits inside an argument but still runs on every render without a condition, as React
  // demands of hooks.
  return <Text style={styles.white}>{convertSeconds(useCountdown(end))}</Text>;
};

const Warning = () => {
  // Opened wraps the sliding part, so this handle is filled by the time start is called; were it
  // empty, the call would be skipped silently.
  const slide = useRef<SlideInRightHandle>(null);
  return (
    <Opened open={() => slide.current?.start()}>
      <SlideInRight ref={slide} style={{ padding: 10 }}>
        <Text style={textStyle('bold', 16, COLORS.RED)}>
          Bạn chỉ có thể xem lại sau khi hết hạn nộp bài
        </Text>
      </SlideInRight>
    </Opened>
  );
};

/**
 * Chapters chooses by position: the second entry holds a nested list and the third one waits, so
 * reordering these moves both behaviours to other titles.
 */
const chapters = ['Chương I. Mệnh đề và tập hợp', `Chương II. ${long}`, 'Chương III. Hàm số'];

/**
 * `draw` calls itself to put an accordion inside an accordion, with `count` as the number of
 * levels still allowed below. The row at index 1 holds the inner list while count is above 0;
 * every other row, and that one at the deepest level, holds plain text. For the row at index 2,
 * prepare returns a promise that settles after 60 seconds, far longer than shots.ts waits for this
 * section, so a tap there leaves the row in preparation.
 */
const Chapters = () => {
  const colors = useColors();
  const draw = (count: number): ReactNode => (
    <Accordion
      data={chapters}
      renderHeader={({ item, isExpanded, isWaiting }) => (
        <View style={[styles.card, isExpanded && styles.open]}>
          <Text numberOfLines={2} style={textStyle('bold', 14, COLORS.DARK_BLUE)}>
            {item}
            {isWaiting && ' …'}
          </Text>
        </View>
      )}
      renderContent={({ index }) =>
        index === 1 && count > 0 ? (
          <View style={{ paddingLeft: 20 }}>{draw(count - 1)}</View>
        ) : (
          <Text style={{ padding: 12, color: colors.text }}>{about}</Text>
        )
      }
      prepare={(_item, index) =>
        index === 2 ? new Promise(done => setTimeout(done, 60_000)) : undefined
      }
    />
  );
  // One level of nesting: draw(1) puts draw(0) into its second row, and there count is 0, so the
  // recursion ends. A larger number adds one inner list for each step.
  return draw(1);
};

/**
 * Numbers run from 1 to 12, and the full stop after each keeps them apart in a search by partial
 * text: 'Chương 1.' is found once, whereas 'Chương 1' would also match 10, 11 and 12. zz.ts finds
 * its rows this way.
 */
const lessons = Array.from({ length: 12 }, (_, index) => `Chương ${index + 1}. ${long}`);

const Course = () => {
  // Filled once the screen is mounted; onOpen reads it only when a row opens, so it isn't needed
  // during the first render.
  const list = useRef<CollapsingHeaderHandle>(null);
  // The box is one screen high, because a list scrolls only within a bounded height; left to grow
  // with its rows it would have nothing to scroll.
  return (
    <View style={{ height: SCREEN_HEIGHT }}>
      <CollapsingHeaderScreen
        ref={list}
        height={220}
        stickyHeight={56}
        sticky={<Text style={[styles.white, { textAlign: 'center' }]}>Kết nối tri thức</Text>}
        fixed={<StickyBackHeader onPress={nothing} />}
        data={lessons}
        renderItem={useAccordion<string>({
          // A closed row puts `false` into the style list, which React Native ignores. `open` has
          // to follow `card` so that its border colour wins.
          renderHeader: ({ item, isExpanded }) => (
            <View style={[styles.card, isExpanded && styles.open]}>
              <Text style={textStyle('bold', 14, COLORS.DARK_BLUE)}>{item}</Text>
            </View>
          ),
          // The text is doubled to make an open row taller, which changes how far the rows below
          // it move.
          renderContent: () => <Text style={{ padding: 12 }}>{about + about}</Text>,
          // Scrolls to the row before the opened one, so that the header above stays in reach.
          // Opening index 2 calls scrollToRow(1); index 0 has no row before it, so the condition
          // stops there and nothing scrolls.
          onOpen: index => index > 0 && list.current?.scrollToRow(index - 1),
        })}
      />
    </View>
  );
};

/**
 * Each value is a function, so a section's widgets, timers and effects start only when it is
 * drawn. The names are used elsewhere: shots.ts selects by their start, so 'shared-zoom' also
 * takes 'shared-zoom-failed', gives 'shared-video' a longer wait, and builds picture names from
 * them. It also puts them between single quotes in a script, so a name can't contain one.
 */
export const sharedSections: Record<string, () => ReactNode> = {
  'shared-headers': () => (
    <>
      <SchoolHeader title="Bài tập" description="Các bộ đề" icon={images.icon_excerHeaderV3} />
      <View style={{ height: 20 }} />
      <SchoolHeader title={long} description={long} icon={images.icon_clockExamV3} />
      <View style={{ height: 20 }} />
      <HomeworkHeader title="12A1" />
      <HomeworkHeader title={long} isIconButton redot isCheckPermission isClick />
      <HomeworkHeader title={long} isIconButton redot />
      <View style={[styles.row, { backgroundColor: COLORS.DARK_BLUE }]}>
        <HeaderTag tag="Bài tập" />
        <Left />
      </View>
      <HeaderNavigationUI title="Kỳ thi AMC" />
      <View style={{ backgroundColor: COLORS.DARK_BLUE }}>
        <HeaderNavigationUI title={long} tintColor="#fff" image={images.icon_ielts} />
      </View>
      <View style={{ padding: 10 }}>
        <SectionHeader name="Thi thử - thi khảo sát chất lượng" screen="MyLesson" marginTop={0} />
        <SectionHeader
          name="Học liệu số"
          screen="MyLesson"
          extend
          source={images.icon_clockExamV3}
        />
      </View>
    </>
  ),
  'shared-school-rows': () => (
    <>
      <FilterTabs labels={['Tất cả', 'Chưa hoàn thành', long]} chosen={0} onChoose={nothing} />
      <View style={{ padding: 15, gap: 15 }}>
        {[about, long].map((title, place) => (
          <SchoolCard key={title} title={title} place={place} onPress={nothing}>
            <Text>{title}</Text>
          </SchoolCard>
        ))}
      </View>
      <ErrorMessage message="Error with status: 503" onPress={nothing} />
    </>
  ),
  'shared-texts': () => (
    <View style={{ padding: 15, gap: 15 }}>
      {[about + about + about, about].map(text => (
        <View key={text} style={styles.blue}>
          <SeeMoreText
            numberOfLines={5}
            backgroundColor="#2B4182"
            seeMoreText="Show more"
            seeLessText="Show less"
            style={styles.white}
          >
            <Text style={textStyle('bold')}>AMC </Text>
            {text}
          </SeeMoreText>
        </View>
      ))}
      <ErrorText error="Có lỗi xảy ra" marginVertical={5} />
      <ConditionRow state="checking" text="Tốc độ kết nối Internet" value="0.00 MBps" />
      <ConditionRow state="passed" text="Phiên bản hệ điều hành Android 5.0 trở lên" />
      <ConditionRow
        state="failed"
        text="Cho phép lưu ảnh bài làm vào Thư mục ảnh"
        action={{ title: 'Bật', onPress: nothing }}
      />
      <ConditionRow
        state="warning"
        text="Bật tính năng theo dõi"
        action={{ title: 'Bật', onPress: nothing }}
      />
      <Warning />
    </View>
  ),
  'shared-drawings': () => (
    <>
      <View style={styles.row}>
        <CircularProgress />
        <CircularProgress size={70} strokeWidth={6} progress={40} color="#1abc9c" text="6.5" />
        <CircularProgress progress={0} />
      </View>
      <View style={styles.row}>
        <QrCode value={QR} size={160} />
        <QrCode value="17.42.42.027" size={160} color={COLORS.DARK_BLUE} hasLogo />
        <QrCode />
      </View>
      <Slider />
      <Slider hasKnob />
      <View style={{ height: 200 }}>
        <Text>{about}</Text>
        <AnimatedLoadingOverlay isLoading />
      </View>
    </>
  ),
  'shared-accordion': () => <Chapters />,
  'shared-course': () => <Course />,
  'shared-notice': () => <Notice text="Bài làm đang được chấm điểm." />,
  'shared-notice-empty': () => <Notice />,
  'shared-zoom': () => (
    <Zoom addresses={[drawing('#FFC571', 900, 400), drawing('#6AD789', 400, 900)]} index={1} />
  ),
  'shared-zoom-failed': () => <Zoom addresses={['data:image/png;base64,AAAA']} />,
  'shared-video': () => (
    <>
      <VideoFrame address={videoAddress('aB3_-678901')} />
      <VideoFrame address={videoAddress('https://vimeo.com/123/abc/?share=copy')} />
      <VideoFrame />
    </>
  ),
};

/**
 * Stands below the components that use it, which works because they read it only when rendered; a
 * use at the top level above this line would throw. `card` already has a transparent border of
 * width 1, so `open` changes only its colour and dashes, and a row doesn't shift when it opens.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15, padding: 10 },
  white: textStyle('regular', 14, COLORS.WHITE),
  blue: { padding: 12, borderRadius: 8, backgroundColor: '#415cab' },
  card: {
    margin: 6,
    padding: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0,0,0,0.2)',
  },
  open: { borderStyle: 'dashed', borderColor: COLORS.DARK_BLUE },
});
