/*
 * Covers the finished player with the result: stars for the accuracy, the right and wrong counts,
 * and two picture buttons to go or to start again. The figures come from practiceInfo in the
 * store, so they must be there before the board is shown; until then the counts are blank and five
 * stars appear. Both leaving and restarting pass through closeThen, which lets one tap through per
 * opening. Kids and Tarv share the board and differ in background, heading and placing.
 */
import { useImperativeHandle } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Modal,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isPad } from '@/platform/device-info';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { useAppSelector } from '@/store/hooks';
import { startPracticeRequest } from '@/store/practice-playing/slice';
import { useAsk } from '../../shared/playerHooks';
import { useSettled } from '../../shared/useSettled';
import type { FinishModalProps } from '../types';
import { Stars, starsFor } from './Stars';
import { stay, useExit } from './useExit';

/**
 * The keys also decide which editions the board accepts, since its typeApp is typed by them.
 * Another edition needs a picture here first.
 */
const backgrounds = {
  [TypeApp.Kids]: require('@/modules/assets/images/kids/image_backgroud_5.png'),
  [TypeApp.Tarv]: require('@/modules/assets/images/tarv/modal_finish_tarv.png'),
};

type PictureButtonProps = { title: string; picture: ImageSourcePropType; onPress: () => void };

/**
 * Takes no presses as long as useSettled gives false.
 */
const PictureButton = ({ title, picture, onPress }: PictureButtonProps) => (
  <Pressable
    role="button"
    disabled={!useSettled()}
    onPress={onPress}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Image source={picture} style={styles.picture} />
    <Text style={styles.buttonLabel}>{title}</Text>
  </Pressable>
);

type Props = FinishModalProps & { typeApp: keyof typeof backgrounds };

export const StarBoard = ({ ref, typeApp, problemId, typeExitButton }: Props) => {
  const token = useAppSelector(state => state.auth.token);
  const info = useAppSelector(state => state.practicePlaying.practiceInfo);
  const navigation = useScreenNavigation();
  const ask = useAsk();
  const { top } = useSafeAreaInsets();
  const { visible, show, close, closeThen, leave } = useExit();
  // The parent can also take the board away again without leaving the player, which the plain exit
  // modals do not offer.
  useImperativeHandle(ref, () => ({ show, hide: close }));

  const isKids = typeApp === TypeApp.Kids;
  // For Kids the exit button may merely close the board, and its label changes with it. Tarv
  // ignores typeExitButton and leaves.
  const onlyCloses = isKids && typeExitButton === 'close';

  // The board closes before anything is asked of the server, so a second tap finds it closed and
  // starts no second request. closeThen does not wait for this function, so a failure has to be
  // caught in here.
  const restart = () =>
    closeThen(async () => {
      // || and not ??, because an empty id must also give way to the one in the store: '' with a
      // stored 'p9' restarts 'p9'.
      const problemCode = problemId || info?.problemId;
      if (!problemCode) return;
      try {
        await ask(startPracticeRequest, { token, params: { problemId: problemCode } });
        const statusbar = 'dark-content';
        const time = Date.now();
        // Reached only when the start request has succeeded. Replacing takes the finished player
        // off the stack, so going back from the new one does not lead to it.
        navigation.replace('PracticeCorePlaying', { problemCode, statusbar, typeApp, time });
      } catch {
        // The finished player stays, and offers to load again.
      }
    });

  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={stay}>
      <View style={[styles.board, !isKids && styles.centred]}>
        <Image source={backgrounds[typeApp]} style={styles.background} />
        {isKids && (
          // On phones the background would end short of a padding of the board.
          <View style={{ marginTop: top + 60 }}>
            <Text style={styles.practice}>Bài luyện</Text>
            <Text role="heading" style={styles.done}>
              Đã được hoàn thành
            </Text>
          </View>
        )}
        <Stars count={starsFor(info?.accuracy)} />
        <View style={[styles.score, !isKids && isPad && styles.lower]}>
          <Image
            source={require('@/modules/assets/images/kids/image_backgroud_true_false.png')}
            style={styles.background}
          />
          <Text style={styles.line}>
            {'Số câu đúng: '}
            <Text style={styles.number}>{info?.correctAnswer}</Text>
          </Text>
          <Text style={styles.line}>
            {'Số câu sai: '}
            <Text style={styles.number}>{info?.inCorrectAnswer}</Text>
          </Text>
        </View>
        <View style={styles.buttons}>
          <PictureButton
            title={onlyCloses ? 'Đóng' : 'Thoát'}
            picture={require('@/modules/assets/images/kids/icon_exit.png')}
            onPress={onlyCloses ? close : leave}
          />
          <PictureButton
            title="Làm lại"
            picture={require('@/modules/assets/images/kids/icon_replay.png')}
            onPress={restart}
          />
        </View>
      </View>
    </Modal>
  );
};

/**
 * background fills whatever holds it, and serves both the board and the score panel. It has to be
 * the first child there, or it would cover the rest.
 */
const styles = StyleSheet.create({
  board: { flex: 1, alignItems: 'center', gap: 28 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
  centred: { justifyContent: 'center' },
  practice: { textAlign: 'center', ...textStyle('regular', 20, COLORS.WHITE) },
  done: { textAlign: 'center', ...textStyle('bold', 30, COLORS.WHITE) },
  // As large as its picture.
  score: { width: 280, height: 130, alignItems: 'center', justifyContent: 'center' },
  lower: { marginTop: 40 },
  line: textStyle('regular', 16, COLORS.TEXT),
  number: textStyle('bold', 28),
  buttons: { flexDirection: 'row', gap: 40 },
  picture: { width: 55, height: 55, alignSelf: 'center' },
  buttonLabel: { marginTop: 4, textAlign: 'center', ...textStyle('bold', 16, COLORS.WHITE) },
  pressed: { opacity: 0.6 },
});
