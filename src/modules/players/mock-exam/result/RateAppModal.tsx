import { useEffect, useState } from 'react';
import { Image, Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { share } from '@/platform/share';
import { askForRating } from '@/platform/store-rating';
import { WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { GOOGLE_PLAY_APP, ITUNES_APPLE_APP, PRODUCT_SITE } from '@/shared/settings';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';

/** The name by which pupils know the app from before. */
const BRAND = ' RidavazEd ';
const STARS = [1, 2, 3, 4, 5];
/** The pupil sees the stars light up first. */
const LIT_FOR = 1000;

const DONE = 'nonShowRating';
export const mayAskForRating = async (score = 0): Promise<boolean> =>
  score > 8 && platformName === 'android' && (await deviceStorage.getRateApp()) !== DONE;

const shareApp = () =>
  share({
    title: PRODUCT_SITE,
    text: `${PRODUCT_SITE} cung cấp chế độ luyện tập phù hợp cho mọi đối tượng học sinh`,
    address: platformName === 'ios' ? ITUNES_APPLE_APP : GOOGLE_PLAY_APP,
  }).catch(() => undefined);

const Button = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

type Props = { visible: boolean; onClose: () => void };

/** Asked once, after a good test. */
export const RateAppModal = ({ visible, onClose }: Props) => {
  const [stars, setStars] = useState(0);

  const refuse = () => {
    onClose();
    void deviceStorage.saveRateApp(DONE);
  };
  const rate = () => {
    refuse();
    askForRating(GOOGLE_PLAY_APP).catch(() => undefined);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another star begins anew.
  useEffect(() => {
    if (stars === 0 || !visible) return;
    const timer = setTimeout(rate, LIT_FOR);
    return () => clearTimeout(timer);
  }, [stars, visible]);

  return (
    <Modal visible={visible} transparent animationType="fade" onRequestClose={() => {}}>
      <View style={styles.veil}>
        <ZoomAnim style={styles.card}>
          <Image source={images.icon_app} />
          <Text style={styles.question}>
            Bạn thấy ứng dụng<Text style={styles.brand}>{BRAND}</Text>như thế nào?
          </Text>
          <View style={styles.row}>
            {STARS.map(star => (
              <Pressable
                key={star}
                role="button"
                aria-label={`${star} sao`}
                hitSlop={6}
                onPress={() => setStars(star)}
              >
                <Image source={star <= stars ? images.Star_Active : images.Star_nonActive} />
              </Pressable>
            ))}
          </View>
          <View style={styles.row}>
            <Button title="Đánh giá ngay" onPress={rate} />
            <Button title="Không hiển thị lại" onPress={refuse} />
          </View>
          <Pressable role="button" hitSlop={8} onPress={shareApp} style={styles.row}>
            <Icon name="share" size={16} color={COLORS.WHITE} />
            <Text style={styles.buttonText}>Chia sẻ</Text>
          </Pressable>
        </ZoomAnim>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: WINDOW.width - 20,
    maxWidth: 500,
    minHeight: 300,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 18,
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#015280',
  },
  question: { ...textStyle('regular', 14, COLORS.WHITE), textAlign: 'center' },
  brand: textStyle('bold', 18, COLORS.WHITE),
  row: {
    minHeight: 32,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLORS.WHITE,
    borderRadius: 22,
  },
  pressed: { opacity: 0.6 },
  buttonText: textStyle('bold', 14, COLORS.WHITE),
});
