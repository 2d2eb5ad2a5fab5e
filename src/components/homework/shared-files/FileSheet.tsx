import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/device-info';
import { WebView } from '@/platform/web-view';
import { COLORS } from '@/shared/theme/colors';
import { pageAddress, viewerAddress } from '@/shared/webAddress';
import { Icon } from '@/shared/widgets/Icon';
import { Loading } from '@/shared/widgets/Loading';
import { PdfDocument } from '@/shared/widgets/PdfDocument';
import type { SharedFile } from '@/store/school-online/types';
import { TypeFileEnum } from './kinds';
import { openable } from './links';

const { PDF, DOCX, PPTX, XLSX } = TypeFileEnum;
const DOCUMENTS: number[] = [PDF, DOCX, PPTX, XLSX];

const Page = ({ file: { typeFile, urlFile } }: { file: SharedFile }) => {
  const [isLoading, setLoading] = useState(true);
  const [source] = useState(() => ({
    // iPhones draw documents by themselves.
    uri:
      platformName === 'ios' || !DOCUMENTS.includes(typeFile)
        ? pageAddress(openable(urlFile))
        : viewerAddress(urlFile),
  }));
  const end = () => setLoading(false);
  return (
    <>
      <WebView
        outside
        source={source}
        scalesPageToFit
        onLoadEnd={end}
        onError={end}
        style={styles.page}
      />
      <Loading overPage loading={isLoading} />
    </>
  );
};

type Props = {
  file: SharedFile | undefined;
  /** Shows papers in the app's own view, not in a page. */
  drawsPdf?: boolean;
  onClose: () => void;
};

/** One file of the teacher's or the pupil's, over the screen that names it. */
export const FileSheet = ({ file, drawsPdf = false, onClose }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  // An iPhone's sheet begins below the status bar.
  const paddingTop = platformName === 'ios' ? 0 : top;
  return (
    <Modal
      visible={Boolean(file?.urlFile)}
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={onClose}
    >
      <View style={[styles.sheet, { paddingTop, paddingBottom: bottom }]}>
        <Pressable
          role="button"
          aria-label="Đóng"
          hitSlop={10}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="times" size={22} color={COLORS.DARK_BLUE} />
        </Pressable>
        <View style={styles.page}>
          {file?.urlFile &&
            (drawsPdf && file.typeFile === PDF ? (
              <PdfDocument address={file.urlFile} fit="width" />
            ) : (
              <Page file={file} />
            ))}
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: COLORS.WHITE },
  close: { alignSelf: 'flex-end', padding: 14 },
  page: { flex: 1 },
});
