import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  Modal,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useSteady } from '@/shared/hooks/useSteady';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import type { BookGroupRecord } from '@/store/lesson/types';
import { Cover } from './Cover';
import { SeriesPicture } from './SeriesPicture';

export interface BookSwitcherHandle {
  /** To confirm this series; without it the pupil chooses one of `dataDrop`. */
  openModal(item?: BookGroupRecord): void;
  closeModal(): void;
}

type Props = {
  ref?: Ref<BookSwitcherHandle>;
  dataDrop?: readonly BookGroupRecord[];
  /** Name of the series that is followed now. */
  nameBook?: string;
  /** Stands in for an empty list. */
  empty?: ReactNode;
  /** The choice is on its way. */
  isBusy: boolean;
  /** Its owner carries the choice out, and then closes the modal. */
  onChoose: (series: BookGroupRecord) => void;
  /** By the pupil, who wants no choice carried out any more. */
  onClose?: () => void;
};

type ButtonProps = {
  title: string;
  icon: IconName;
  color: string;
  isBusy?: boolean;
  onPress: () => void;
};

const Button = ({ title, icon, color, isBusy = false, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={title}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
  >
    {isBusy ? (
      <ActivityIndicator color={COLORS.WHITE} />
    ) : (
      <>
        <Icon name={icon} size={16} color={COLORS.WHITE} />
        <Text style={styles.buttonText}>{title}</Text>
      </>
    )}
  </Pressable>
);

const TILE_WIDTH = 177;

type ChoiceProps = Pick<Props, 'dataDrop' | 'empty'> & {
  selected?: BookGroupRecord;
  onSelect: (series: BookGroupRecord) => void;
};

const SeriesChoice = ({ dataDrop = [], empty, selected, onSelect }: ChoiceProps) => {
  const list = useRef<FlatList>(null);
  const place = dataDrop.findIndex(({ id }) => id === selected?.id);
  const scroll = useSteady(() => {
    if (place >= 0) list.current?.scrollToIndex({ index: place, viewPosition: 0.5 });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place is what it scrolls for.
  useEffect(() => {
    const timer = setTimeout(scroll, 350);
    return () => clearTimeout(timer);
  }, [scroll, place]);
  return (
    <FlatList
      ref={list}
      horizontal
      data={dataDrop}
      extraData={selected}
      keyExtractor={({ id }) => String(id)}
      // A slow phone lays it out later.
      onContentSizeChange={scroll}
      getItemLayout={(_, index) => ({ length: TILE_WIDTH, offset: TILE_WIDTH * index, index })}
      showsHorizontalScrollIndicator={false}
      ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
      style={styles.list}
      renderItem={({ item, index }) => (
        <Pressable
          role="radio"
          aria-checked={index === place}
          aria-label={item.text}
          onPress={() => onSelect(item)}
          style={[styles.tile, index === place && styles.selected]}
        >
          <Cover source={require('@/asserts/images/self-learning/book_4.png')} style={styles.cover}>
            <Text numberOfLines={2} style={styles.seriesName}>
              {item.text}
            </Text>
            <SeriesPicture series={item} size={70} />
          </Cover>
        </Pressable>
      )}
    />
  );
};

/** Chooses a textbook series, or confirms one. Each opening begins with the one that is followed. */
export const BookSwitcherModal = ({
  ref,
  dataDrop = [],
  nameBook,
  empty,
  isBusy,
  onChoose,
  onClose,
}: Props) => {
  const [visible, setVisible] = useState(false);
  const [item, setItem] = useState<BookGroupRecord>();
  const [picked, setPicked] = useState<BookGroupRecord>();
  const selected = item ?? picked ?? dataDrop.find(({ text }) => text === nameBook);

  const closeModal = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    openModal(series) {
      setItem(series);
      setPicked(undefined);
      setVisible(true);
    },
    closeModal,
  }));
  const leave = () => {
    closeModal();
    onClose?.();
  };
  useOnLeave(leave);

  return (
    <Modal visible={visible} transparent animationType="fade" onRequestClose={leave}>
      <View style={styles.backdrop}>
        <ZoomAnim style={styles.panel}>
          {item ? (
            <>
              <Text style={styles.text}>Bạn đã chọn bộ sách</Text>
              <Text role="heading" style={styles.chosen}>
                {item.text}
              </Text>
              <SeriesPicture series={item} size={100} />
            </>
          ) : (
            <>
              <Text role="heading" numberOfLines={2} style={styles.current}>
                {selected?.text ?? nameBook ?? 'Chọn bộ sách'}
              </Text>
              <SeriesChoice
                dataDrop={dataDrop}
                empty={empty}
                selected={selected}
                onSelect={setPicked}
              />
            </>
          )}
          <View style={styles.buttons}>
            {item ? (
              <Button title="Chọn lại" icon="undo" color={COLORS.ALIZARIN} onPress={leave} />
            ) : (
              <Button title="Quay lại" icon="arrow-left" color={COLORS.FADE_BLUE} onPress={leave} />
            )}
            <Button
              title="Xác nhận"
              icon="check"
              color={COLORS.GREEN}
              isBusy={isBusy}
              onPress={() => selected && onChoose(selected)}
            />
          </View>
        </ZoomAnim>
      </View>
    </Modal>
  );
};

const centred = { textAlign: 'center' } as const;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: {
    width: Math.min(SCREEN_WIDTH - 30, 560),
    alignItems: 'center',
    gap: 16,
    paddingVertical: 22,
    borderRadius: 20,
    backgroundColor: COLORS.DARK_BLUE,
  },
  text: { ...textStyle('regular', RFFonsize(14), COLORS.WHITE), ...centred },
  chosen: { ...textStyle('bold', RFFonsize(22), COLORS.WHITE), ...centred, paddingHorizontal: 16 },
  current: {
    ...textStyle('bold', RFFonsize(16), COLORS.WHITE),
    ...centred,
    marginHorizontal: 16,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: COLORS.WHITE,
    borderRadius: 10,
  },
  list: { flexGrow: 0, width: '100%' },
  empty: { width: Math.min(SCREEN_WIDTH - 30, 560), alignItems: 'center' },
  tile: { width: TILE_WIDTH, alignItems: 'center', paddingVertical: 10, opacity: 0.6 },
  selected: { opacity: 1, filter: 'drop-shadow(0 0 6px #ffffffcc)' },
  cover: {
    width: 150,
    height: 200,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 18,
    paddingBottom: 34,
  },
  seriesName: {
    ...textStyle('bold', RFFonsize(14), COLORS.WHITE),
    ...centred,
    paddingHorizontal: 16,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
  button: {
    minWidth: 130,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  buttonText: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  pressed: { opacity: 0.7 },
});
