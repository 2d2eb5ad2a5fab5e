import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { openAddress } from '@/platform/open-outside';
import { TopLayer } from '@/platform/top-layer';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { siteOf, webAddress } from '@/shared/webAddress';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { VariantButton } from '@/shared/widgets/VariantButton';
import { dispatchers, getLinkInfo } from './linkKinds';
import type { DeepLinkInfo } from './types';

export interface ScanResultModalRef {
  show(info: DeepLinkInfo): void;
  hide(): void;
}

interface Props {
  ref?: Ref<ScanResultModalRef>;
  /** The card has closed and its user stays where they are. */
  onReactive: () => void;
}

/** Tells what a link is before the app follows it. */
export const ScanResultModal = ({ ref, onReactive }: Props) => {
  const { width } = useWindowDimensions();
  const [visible, setVisible] = useState(false);
  const [info, setInfo] = useState<DeepLinkInfo>({});
  const { url = '', data, marketing_title: title } = info;
  const kind = getLinkInfo(url);
  const isWebPage = kind.actionName === 'link';
  // These open in the app whatever site has their word in its address.
  const site = ['google-drive', 'vimeo'].includes(kind.actionName) ? siteOf(url) : undefined;

  const hide = () => {
    setVisible(false);
    onReactive();
  };
  useImperativeHandle(ref, () => ({
    show: next => {
      setInfo(next);
      setVisible(true);
    },
    hide,
  }));

  const openOutside = () => {
    hide();
    // A code may carry anything: only pages open, no other apps.
    const address = webAddress(url);
    if (address) openAddress(address).catch(() => undefined);
  };
  const follow = () => {
    setVisible(false);
    if (kind.actionName && kind.actionName !== 'link') dispatchers[kind.actionName](url, data);
  };

  return (
    <TopLayer visible={visible} onRequestClose={hide}>
      <View style={styles.page}>
        <Pressable style={StyleSheet.absoluteFill} aria-label="Đóng" onPress={hide} />
        <BounceInView style={[styles.card, { width: width - 40 }]}>
          <Text style={styles.kind}>{kind.title}</Text>
          {Boolean(title) && (
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          )}
          {site && <Text style={styles.kind}>{site}</Text>}
          {isWebPage && (
            <>
              <Text role="link" numberOfLines={4} style={styles.title} onPress={openOutside}>
                {url}
              </Text>
              <VariantButton title="Quay lại" center circle style={styles.back} onPress={hide} />
            </>
          )}
          {kind.image && (
            <Image
              source={images[kind.image]}
              resizeMode="contain"
              style={{ width: width - 80, height: ((width - 80) * 191) / 344 }}
            />
          )}
          {Boolean(kind.title) && !isWebPage && (
            <View style={styles.buttons}>
              <ButtonSquare title="Đi tới" containerStyle={styles.button} onPress={follow} />
              <ButtonSquare
                title="Bỏ qua"
                containerStyle={[styles.button, styles.skip]}
                onPress={hide}
              />
            </View>
          )}
          <Pressable
            role="button"
            aria-label="Đóng"
            hitSlop={10}
            style={styles.close}
            onPress={hide}
          >
            <Image source={images.icon_close_modal} style={styles.closeIcon} />
          </Pressable>
        </BounceInView>
      </View>
    </TopLayer>
  );
};

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: {
    minHeight: 300,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: 20,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  kind: textStyle('bold', RFFonsize(14), COLORS._828282),
  title: { ...textStyle('bold', RFFonsize(18), COLORS.DARK_BLUE), textAlign: 'center' },
  back: { paddingHorizontal: 24, borderWidth: 0, backgroundColor: COLORS.AQUA },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-evenly' },
  button: { height: 30, marginBottom: 0 },
  skip: { backgroundColor: COLORS.ORANGE },
  close: { position: 'absolute', top: 12, right: 12 },
  closeIcon: { width: 20, height: 20, tintColor: COLORS._828282 },
});
