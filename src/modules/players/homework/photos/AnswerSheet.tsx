import { useRef } from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LIMIT_NUMBER_PICTURES } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BusyDots } from '@/shared/widgets/BusyDots';
import { Icon } from '@/shared/widgets/Icon';
import { ImageZoom, type ImageZoomHandle } from '@/shared/widgets/ImageZoom';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import { PhotoTile } from '../../shared/PhotoTile';
import type { AnswerPhoto } from './photoAnswers';
import type { PhotoSource } from './takePhoto';

type Props = {
  photos: readonly AnswerPhoto[];
  isChoosing: boolean;
  onClose: () => void;
  onAdd: (source: PhotoSource) => void;
  onRemove: (photo: AnswerPhoto) => void;
  /** Sends again what hasn't arrived. */
  onRetry: () => void;
};

const LIMIT = `(*) Tối đa ${LIMIT_NUMBER_PICTURES} file ảnh và mỗi file không quá 10MB`;

/** The lower half of the screen: the pupil's photos, and more of them. */
export const AnswerSheet = ({ photos, isChoosing, onClose, onAdd, onRemove, onRetry }: Props) => {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const zoom = useRef<ImageZoomHandle>(null);
  const isFull = photos.length >= LIMIT_NUMBER_PICTURES;
  const side = Math.max(width / 7, 56);

  return (
    <View role="dialog" aria-modal aria-label="Phiếu trả lời" style={styles.layer}>
      <Pressable aria-label="Đóng phiếu" onPress={onClose} style={styles.shade} />
      <SlideUpAnim
        width={height / 2}
        duration={250}
        delay={1}
        style={[styles.sheet, { height: height / 2, paddingBottom: bottom }]}
      >
        <View style={styles.bar}>
          <Text role="heading" style={styles.title}>
            Chọn Đáp Án
          </Text>
          <RippleTouchable hitSlop={12} onPress={onClose} style={styles.close}>
            <Text style={styles.closeText}>Đóng</Text>
          </RippleTouchable>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.label}>Chọn ảnh</Text>
          <View style={[styles.add, isFull && styles.full]}>
            <RippleTouchable
              disabled={isFull}
              onPress={() => onAdd('library')}
              style={styles.library}
            >
              <Image source={images.gridicons_add} style={styles.plus} />
              <Text style={styles.addText}>Chọn ảnh</Text>
            </RippleTouchable>
            <RippleTouchable
              aria-label="Chụp ảnh"
              disabled={isFull}
              onPress={() => onAdd('camera')}
              style={styles.camera}
            >
              <Icon name="camera" size={24} color={COLORS.DARK_BLUE} />
            </RippleTouchable>
          </View>
          <Text style={[styles.limit, isFull && styles.limitReached]}>{LIMIT}</Text>
          <ScrollView horizontal contentContainerStyle={styles.row}>
            {photos.map((photo, index) => (
              <PhotoTile
                key={photo.address}
                address={photo.look}
                state={photo.state}
                number={index + 1}
                side={side}
                onPress={() =>
                  photo.state !== 'unsent'
                    ? zoom.current?.show(
                        photos.map(({ look }) => look),
                        index,
                      )
                    : onRetry()
                }
                onRemove={() => onRemove(photo)}
              />
            ))}
          </ScrollView>
        </ScrollView>
        {isChoosing && (
          <View style={styles.busy}>
            <BusyDots color={COLORS.WHITE} />
          </View>
        )}
      </SlideUpAnim>
      <ImageZoom ref={zoom} />
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'flex-end' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.OPACITY_BACKGROUND },
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: COLORS.PHOTO_SHEET,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    backgroundColor: COLORS.DARK_BLUE,
  },
  title: textStyle('bold', RFFonsize(16), COLORS.WHITE),
  close: { position: 'absolute', right: 15 },
  closeText: textStyle('regular', RFFonsize(14), COLORS.WHITE),
  content: { gap: 10, padding: 15 },
  label: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  full: { backgroundColor: COLORS.LINE_LIGHT },
  library: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 15,
  },
  plus: { tintColor: COLORS.DARK_BLUE },
  addText: textStyle('regular', RFFonsize(14), COLORS.DARK_BLUE),
  camera: { width: 60, height: 52, alignItems: 'center', justifyContent: 'center' },
  limit: textStyle('regular', RFFonsize(12), COLORS.WHITE),
  limitReached: { color: '#f22' },
  row: { gap: 12, paddingTop: 8, paddingRight: 8 },
  busy: {
    ...StyleSheet.absoluteFill,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.OPACITY_BACKGROUND,
  },
});
