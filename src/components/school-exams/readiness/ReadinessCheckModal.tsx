/*
 * Shows a modal that runs the readiness checks and hands an item on once all have passed. The
 * owner calls `show` through the ref; the item is kept in `opened`, which both makes the modal
 * visible and mounts `Checks`. `Checks` asks for the permissions, runs every row and enables its
 * button when none is pending or failed. That button closes the modal and passes the item to
 * `onPress` by way of `afterModal`. Closing unmounts `Checks`, so its results are gone by the next
 * opening.
 */
import {
  type ComponentRef,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Image, Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CheckResult } from '@/components/common/conditions/checks';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ConditionRow } from '@/shared/widgets/ConditionRow';
import { askPermissions, type CheckName, rows } from './checks';

export interface ReadinessHandle<Item> {
  /** `onPress` gets the item back once everything is ready. */
  show(item: Item): void;
}

/** Lives as long as the modal is open: every opening checks anew, and none checks twice. */
const Checks = ({ onReady }: { onReady: () => void }) => {
  // A name that is missing here is still being checked; it is neither passed nor failed.
  const [results, setResults] = useState<{ [Name in CheckName]?: CheckResult }>({});

  useEffect(() => {
    // A check may end after the modal has closed. The cleanup clears this flag, and the late
    // result is dropped.
    let isOpen = true;
    // One request serves all rows: each permission check waits for this same promise and picks its
    // own answer.
    const answers = askPermissions();
    for (const [name, { run }] of rows) {
      // Some checks answer at once and others with a promise; `Promise.resolve` lets both take the
      // same path.
      void Promise.resolve(run(answers)).then(result => {
        // Results arrive one by one, while this effect keeps the closure of the first render.
        // Building on `before` keeps the earlier ones, which a spread of `results` would lose.
        if (isOpen) setResults(before => ({ ...before, [name]: result }));
      });
    }
    return () => {
      isOpen = false;
    };
  }, []);

  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // Offsets of the rows within the scrolled content. They are only read when scrolling, so a ref
  // spares a render for each layout.
  const places = useRef<{ [Name in CheckName]?: number }>({});
  // The first failure in the order of the rows, not in time. If the network fails and then the
  // camera, this changes to the camera and the list scrolls up to it; a later failure further down
  // leaves it alone.
  const failed = rows.find(([name]) => results[name]?.isPassed === false)?.[0];
  // On small phones it may lie below the fold, under ticks alone.
  useEffect(() => {
    if (failed) scroll.current?.scrollTo({ y: places.current[failed] });
  }, [failed]);

  // A pending result is undefined, so the button stays disabled until the last check has answered.
  const isReady = rows.every(([name]) => results[name]?.isPassed);
  const stateOf = (result?: CheckResult) => {
    if (!result) return 'checking';
    return result.isPassed ? 'passed' : 'failed';
  };
  return (
    <>
      <ScrollView ref={scroll} style={styles.scroll} contentContainerStyle={styles.content}>
        <Image source={require('@/asserts/images/image_compedition.png')} style={styles.picture} />
        {rows.map(([name, { text, value }]) => {
          const result = results[name];
          return (
            <View
              key={name}
              onLayout={({ nativeEvent }) => {
                places.current[name] = nativeEvent.layout.y;
              }}
            >
              <ConditionRow
                state={stateOf(result)}
                text={text}
                value={result ? result.value : value}
                action={result?.action}
              />
            </View>
          );
        })}
      </ScrollView>
      <ButtonSquare
        title="Tiếp tục"
        disabled={!isReady}
        onPress={onReady}
        containerStyle={[styles.button, { backgroundColor: isReady ? 'green' : COLORS.LINE }]}
      />
    </>
  );
};

type Props<Item> = {
  ref?: Ref<ReadinessHandle<Item>>;
  onPress: (item: Item) => void;
};

/** Whether this device can carry an exam; only then it goes on. */
export const ReadinessCheckModal = <Item,>({ ref, onPress }: Props<Item>) => {
  const { top, bottom } = useSafeAreaInsets();
  const { afterModal, onDismiss } = useAfterModal();
  // The item is wrapped so that `undefined` can mean closed, whatever value the item itself has.
  const [opened, setOpened] = useState<{ item: Item }>();

  const hide = () => setOpened(undefined);
  useOnLeave(hide);
  useImperativeHandle(ref, () => ({ show: item => setOpened({ item }) }));

  const goOn = () => {
    // Hiding only schedules a render. `opened` is still the value of the current one, so the item
    // can be read after it.
    hide();
    if (opened) afterModal(() => onPress(opened.item));
  };
  return (
    <Modal
      visible={opened !== undefined}
      animationType="slide"
      onRequestClose={hide}
      onDismiss={onDismiss}
    >
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Điều kiện làm bài
          </Text>
          <Pressable
            role="button"
            aria-label="Đóng"
            hitSlop={10}
            onPress={hide}
            style={styles.close}
          >
            <Image source={images.icon_close_modal} />
          </Pressable>
        </View>
        {opened && <Checks onReady={goOn} />}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  header: { minHeight: 56, justifyContent: 'center' },
  title: { ...textStyle('bold', 16, COLORS.BLACK), textAlign: 'center' },
  close: { position: 'absolute', right: 15 },
  // The button follows the rows, and stays in sight where these need more than the window.
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: 15,
    paddingBottom: 20,
  },
  picture: { width: 200, height: 144, alignSelf: 'center', marginTop: 50, marginBottom: 20 },
  button: { marginTop: 20 },
});
