import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, Text, View } from 'react-native';
import { createRecorder, RECORD_REFUSED } from '@/platform/recorder';
import { alertAccess } from '@/shared/alerts';
import { getBlob, getFileType } from '@/shared/files';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { minuteText } from '@/shared/time';
import { Icon } from '@/shared/widgets/Icon';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { AudioRow } from './AudioRow';
import { closing } from './captures';
import { TypeFileEnum } from './kinds';
import { AgainButton, DashedBox, EditorForm, Heading } from './parts';
import type { EditorProps, SharedUpload } from './types';
import { useCapture } from './useCapture';

const uploadOf = async (address: string): Promise<SharedUpload> => {
  const [, extension] = /\.(\w+)$/.exec(address) ?? [];
  if (extension) return { address, extension, type: getFileType(extension) };
  // A browser's address has no name, but its bytes know what they are.
  const { type } = await getBlob(address);
  return { address, extension: type.replace(/^.*\/|;.*$/g, ''), type };
};

const RING = 800;

const Ring = ({ delay }: { delay: number }) => {
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionReduced()) return;
    const beat = Animated.timing(growth, {
      toValue: 1,
      duration: RING,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    });
    const timer = setTimeout(() => Animated.loop(beat).start(), delay);
    return () => {
      clearTimeout(timer);
      growth.stopAnimation();
    };
  }, [growth, delay]);
  const opacity = growth.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return <Animated.View style={[styles.ring, { opacity, transform: [{ scale: growth }] }]} />;
};

/** Redraws itself alone. */
const Elapsed = ({ elapsed }: { elapsed: () => number }) => {
  const [time, setTime] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setTime(elapsed()), 250);
    return () => clearInterval(timer);
  }, [elapsed]);
  return (
    <Text role="timer" style={styles.time}>
      {minuteText(time > 1000 ? Math.round(time / 1000) : 0)}
    </Text>
  );
};

export const RecordingEditor = ({ assignId }: EditorProps) => {
  const { capture, keep, discard, form } = useCapture(assignId, TypeFileEnum.AUDIO);
  const [recorder] = useState(createRecorder);
  const [isRecording, setRecording] = useState(false);
  const isTurning = useRef(false);
  const begin = useLatest();

  const start = async () => {
    const isHere = begin();
    // Each has a name of its own: an earlier one may still be on its way.
    await recorder.start(`velmora-${Date.now()}.m4a`);
    if (isHere()) setRecording(true);
    else await recorder.stop();
  };
  const stop = async () => {
    setRecording(false);
    const address = await recorder.stop();
    if (address) await keep(await uploadOf(address));
  };
  const turn = async () => {
    if (isTurning.current) return;
    isTurning.current = true;
    try {
      await (isRecording ? closing.add(stop()) : start());
    } catch (error) {
      // Only the settings can change that.
      if (error instanceof Error && error.message === RECORD_REFUSED) alertAccess.blocked('Micro');
    } finally {
      isTurning.current = false;
    }
  };
  // Android takes a finger from the edge for the way back: nobody is to lose a speech by it.
  usePreventRemove(isRecording, () => void turn());
  const leave = useSteady(() => void closing.add(stop()).catch(() => undefined));
  useEffect(() => leave, [leave]);

  return (
    <EditorForm {...form} onSubmit={isRecording ? () => void turn() : form.onSubmit}>
      <DashedBox style={styles.box}>
        {capture ? (
          <>
            <Heading text="Câu trả lời của bạn" />
            <AudioRow address={capture.address} isQuiet={form.isBusy} />
            <AgainButton
              title="Ghi âm lại"
              icon={<Image source={images.icon_record} style={styles.again} />}
              disabled={form.isBusy}
              onPress={discard}
            />
          </>
        ) : (
          <>
            <View style={styles.place}>
              {isRecording && [0, 200, 400].map(delay => <Ring key={delay} delay={delay} />)}
              <RippleTouchable
                aria-label={isRecording ? 'Dừng ghi âm' : 'Ghi âm'}
                radius={35}
                onPress={() => void turn()}
                style={styles.microphone}
              >
                <Icon name="microphone" size={32} color={COLORS.DARK_BLUE} />
              </RippleTouchable>
            </View>
            {isRecording && <Elapsed elapsed={recorder.elapsed} />}
          </>
        )}
      </DashedBox>
    </EditorForm>
  );
};

const styles = StyleSheet.create({
  box: { minHeight: 170, alignItems: 'center', justifyContent: 'center', gap: 12 },
  place: { width: 90, height: 90, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: 'rgba(43, 65, 130, 0.2)',
  },
  microphone: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    overflow: 'hidden',
    backgroundColor: COLORS.PALE_BLUE,
  },
  time: { ...textStyle('bold', RFFonsize(15), COLORS.DARK_BLUE), fontVariant: ['tabular-nums'] },
  again: { width: 16, height: 16, tintColor: '#64656e' },
});
