import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { LIMIT_NUMBER_PICTURES } from '@/shared/constants/const';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import { COLORS } from '@/shared/theme/colors';
import { shadowStyle } from '@/shared/theme/styles';
import { Icon } from '@/shared/widgets/Icon';
import { PopupList } from '@/shared/widgets/PopupList';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import type { WaitingPhotos } from '../useSheetAnswers';
import { type PhotoSource, takePhoto } from './takePhoto';

const SOURCES: [source: PhotoSource, label: string][] = [
  ['library', 'Từ thư viện'],
  ['camera', 'Từ máy ảnh'],
];

type PhotoProps = {
  address: string;
  onRemove: () => void;
  /** Only while it hasn't arrived. */
  onSend?: () => void;
  isSending?: boolean;
};

const Photo = ({ address, onRemove, onSend, isSending }: PhotoProps) => {
  const [width, setWidth] = useState(SIDE);
  useEffect(() => {
    Image.getSize(
      address,
      (wide, high) => setWidth((SIDE * wide) / high || SIDE),
      () => {},
    );
  }, [address]);
  return (
    <ZoomAnim style={[shadowStyle.shadowBtn, styles.frame]}>
      <Image alt="Ảnh bài làm" source={{ uri: address }} style={[styles.photo, { width }]} />
      {onSend && (
        <Pressable
          role="button"
          aria-label={isSending ? 'Đang gửi ảnh' : 'Gửi lại ảnh'}
          disabled={isSending}
          onPress={onSend}
          style={styles.unsent}
        >
          {isSending ? (
            <ActivityIndicator color={COLORS.WHITE} />
          ) : (
            <Icon name="refresh" size={24} color={COLORS.WHITE} />
          )}
        </Pressable>
      )}
      <Pressable
        role="button"
        aria-label="Xóa ảnh"
        hitSlop={12}
        onPress={onRemove}
        style={[shadowStyle.shadowBtn, styles.badge]}
      >
        <Icon name="times" size={12} color={COLORS.BLACK} />
      </Pressable>
    </ZoomAnim>
  );
};

type Props = {
  photos: readonly string[];
  /** Whether the sheet is. */
  isOpen: boolean;
  onChange: (photos: string[]) => void;
  unsent: WaitingPhotos;
};

export const PhotoRow = ({ photos, isOpen, onChange, unsent }: Props) => {
  const button = useRef<ComponentRef<typeof View>>(null);
  const [isChoosing, setChoosing] = useState(false);
  const [busy, setBusy] = useState(0);
  const ask = useLatest();
  // The end of the time closes the sheet; the list of sources would stand over what comes then.
  useEffect(() => {
    if (!isOpen) setChoosing(false);
  }, [isOpen]);

  const add = async (source: PhotoSource) => {
    setBusy(count => count + 1);
    await unsent.add(takePhoto(source));
    setBusy(count => count - 1);
  };
  /** Another photo may arrive while the pupil is asked. */
  const drop = useSteady((address: string) => onChange(photos.filter(photo => photo !== address)));
  const remove = (take: () => void) => {
    const isNewest = ask();
    showAlert('Xóa ảnh', 'Bạn có chắc chắn muốn xóa ảnh này không?', [
      { text: 'Hủy', style: 'cancel' },
      {
        text: 'Xóa',
        style: 'destructive',
        onPress: () => isNewest() && take(),
      },
    ]);
  };

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        <View ref={button} collapsable={false}>
          <Pressable
            role="button"
            aria-label="Thêm ảnh"
            aria-busy={busy > 0}
            onPress={() =>
              setChoosing(photos.length + unsent.waiting.length < LIMIT_NUMBER_PICTURES)
            }
            style={[shadowStyle.shadowBtn, styles.frame, styles.add]}
          >
            {busy > 0 ? (
              <ActivityIndicator size="large" color={COLORS.SHEET_TEAL} />
            ) : (
              <View style={styles.plus}>
                <Icon name="plus" size={24} color={COLORS.WHITE} />
              </View>
            )}
          </Pressable>
        </View>
        {unsent.waiting.map(photo => (
          <Photo
            key={photo.address}
            address={photo.address}
            isSending={unsent.isSending(photo)}
            onSend={() => void unsent.sendAgain(photo)}
            onRemove={() => remove(() => unsent.remove(photo))}
          />
        ))}
        {photos.map(address => (
          <Photo key={address} address={address} onRemove={() => remove(() => drop(address))} />
        ))}
      </ScrollView>
      <PopupList
        anchor={button}
        visible={isChoosing}
        labels={SOURCES.map(([, label]) => label)}
        accent={COLORS.SHEET_TEAL}
        width={150}
        onClose={() => setChoosing(false)}
        onChoose={place => {
          const [source] = SOURCES[place] ?? [];
          if (source) void add(source);
        }}
      />
    </>
  );
};

const SIDE = 100;

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, paddingVertical: 10, paddingHorizontal: 10 },
  frame: { borderRadius: 10, backgroundColor: COLORS.WHITE },
  add: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  plus: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: COLORS.SHEET_TEAL,
  },
  photo: { height: SIDE, borderRadius: 5 },
  unsent: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS.OPACITY_BACKGROUND,
  },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
});
