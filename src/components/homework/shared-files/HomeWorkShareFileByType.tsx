import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBrowser } from '@/platform/device-info';
import { useStatusBar } from '@/shared/hooks/useStatusBar';
import type { ScreenProps } from '@/shared/navigation/screen';
import { requirePerAndroid } from '@/shared/permissions/media';
import { COLORS } from '@/shared/theme/colors';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { DrawingEditor } from './DrawingEditor';
import { DocumentEditor, PhotoEditor } from './FilesEditor';
import type { SubmitType } from './kinds';
import { LinkEditor, YoutubeEditor } from './LinkEditors';
import { RecordingEditor } from './RecordingEditor';
import type { EditorProps } from './types';
import { VideoEditor } from './VideoEditor';

const EDITORS: Record<SubmitType, ComponentType<EditorProps>> = {
  1: RecordingEditor,
  2: VideoEditor,
  3: PhotoEditor,
  4: LinkEditor,
  5: DocumentEditor,
  6: DrawingEditor,
  7: YoutubeEditor,
};

/** Where the pupil makes the answer, in the way chosen before, and hands it in. */
export const HomeWorkShareFileByType = ({
  navigation,
  route,
}: ScreenProps<'HomeWorkShareFileByType'>) => {
  const { type, itemData } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const Editor: ComponentType<EditorProps> | undefined = EDITORS[type];
  useStatusBar('dark-content', COLORS.WHITE);
  // A browser asks when the microphone is opened.
  const [isAnswered, setAnswered] = useState(isBrowser);
  useEffect(() => {
    if (!isBrowser) void requirePerAndroid().then(() => setAnswered(true));
  }, []);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBack
        title="Shared File"
        backgroundColor={COLORS.WHITE}
        viewDark
        navigation={navigation}
      />
      {/* Android loses a question that is asked while another is open: the camera would wait for good. */}
      {Editor && isAnswered && <Editor assignId={itemData.assignId} />}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.WHITE } });
