/*
 * Asks the store for its version in a modal and shows the outcome. One call of
 * checkForUpdateVersion opens the modal with a spinner, then either turns it into an offer or
 * closes it and goes on with the caller's callback or an error alert. What follows a closed modal
 * goes through afterModal, so it doesn't meet this one on its way out.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, Image, Modal, StyleSheet, Text, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { checkStoreVersion } from '@/store/app-version/api';
import { dialogStyles } from './dialogStyles';

export interface UpdateVersionHandle {
  /** Asks the store, then offers its newer version or goes on with `upToDate`. */
  checkForUpdateVersion(upToDate: () => void): Promise<void>;
}

export const CheckForUpdate = ({ title = '' }: { title?: string }) => {
  const colors = useColors();
  return (
    <View style={[dialogStyles.box, { backgroundColor: colors.background }]}>
      <Image source={images.icon_app} />
      <Text style={[dialogStyles.text, { color: colors.text }]}>
        Đang kiểm tra phiên bản {title}...
      </Text>
      <ActivityIndicator size={50} color={colors.text} />
    </View>
  );
};

type Offer = {
  currentVersion: string;
  latestVersion: string;
  onPress: () => void;
  onCancel: () => void;
};

/**
 * Has no state: the versions and both handlers come from the dialog. It keeps the white box and
 * fixed text colours of dialogStyles in either colour mode.
 */
export const NeedUpdate = ({ currentVersion, latestVersion, onPress, onCancel }: Offer) => (
  <View style={dialogStyles.box}>
    <Image source={images.icon_app} />
    <Text role="heading" style={dialogStyles.title}>
      Cập nhật Velmora
    </Text>
    <Text style={dialogStyles.text}>
      Phiên bản mới <Text style={dialogStyles.bold}>{latestVersion}</Text> của Ridavazed đã có sẵn
      trên store.
    </Text>
    <Text style={dialogStyles.text}>
      Phiên bản hiện tại của bạn là <Text style={dialogStyles.bold}>{currentVersion}</Text>. Bạn có
      muốn cài đặt bản mới ngay bây giờ?
    </Text>
    <View style={styles.buttons}>
      <ButtonSquare
        title="Bỏ qua"
        onPress={onCancel}
        containerStyle={[styles.button, styles.skip]}
      />
      <ButtonSquare title="Cập nhật" onPress={onPress} containerStyle={styles.button} />
    </View>
  </View>
);

/**
 * Stands in before the first answer, so found always has its strings.
 */
const NOTHING = { currentVersion: '', latestVersion: '', storeUrl: '' };

export const UpdateVersionDialog = ({ ref }: { ref: Ref<UpdateVersionHandle> }) => {
  const [visible, setVisible] = useState(false);
  const [loading, setLoading] = useState(true);
  const [found, setFound] = useState(NOTHING);

  // The two belong together: afterModal takes the next step, and onDismiss must be on the Modal
  // below to report that it has gone. iOS can't present a second modal while the first is still
  // leaving.
  const { afterModal, onDismiss } = useAfterModal();

  const checkForUpdateVersion = async (upToDate: () => void) => {
    // Needed on each check: the one before has left loading false, and its old offer would show
    // again instead of the spinner.
    setLoading(true);
    setVisible(true);
    try {
      const version = await checkStoreVersion();
      // Stored before loading ends, so the offer isn't drawn with the versions of an earlier
      // check.
      setFound(version);
      setLoading(false);
      // Leaves the modal open with the offer: with 1.0.0 installed and 1.10.0 in the store, the
      // check ends here and upToDate isn't called.
      if (version.isNeeded) return;
    } catch (error) {
      setVisible(false);
      // An Error gives its message, so a rejection with "timeout" alerts just that; another thrown
      // value is turned into text.
      afterModal(() => showAlert('', error instanceof Error ? error.message : String(error)));
      return;
    }
    // Reached only when nothing newer was found. It stands outside the try, so a failure in
    // upToDate isn't reported as a failed check.
    setVisible(false);
    afterModal(upToDate);
  };
  useImperativeHandle(ref, () => ({ checkForUpdateVersion }));

  const hide = () => setVisible(false);
  const update = () => {
    hide();
    // Opens the address that came with the answer, not a fixed store page; a failure to open it is
    // swallowed.
    openAddress(found.storeUrl).catch(() => undefined);
  };
  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      onRequestClose={hide}
      onDismiss={onDismiss}
    >
      <View style={dialogStyles.veil}>
        {loading ? <CheckForUpdate /> : <NeedUpdate {...found} onPress={update} onCancel={hide} />}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 20 },
  button: { width: 110, marginBottom: 0 },
  skip: { backgroundColor: COLORS._828282 },
});
