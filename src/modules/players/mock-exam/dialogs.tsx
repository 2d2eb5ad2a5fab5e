/** What lies over the player before its test is handed in. They share one place: see `Dialogs`. */
import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PanelTitle } from '@/components/common/mock-exam/PanelTitle';
import { panelStyles } from '@/components/common/mock-exam/panel';
import { AppConst } from '@/shared/constants/appConst';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { DialogButton } from '../shared/dialogParts';

/**
 * The player keeps one of these or undefined. The first three have their panels here; 'success'
 * has a component of its own.
 */
export type MockExamDialog = 'confirm' | 'pause' | 'timeUp' | 'success';

const TOO_EARLY = 'Bạn phải làm hết 1/3 thời gian mới được phép nộp bài !';

/**
 * Frame of the three panels here. The box is at most as high as its place, and the contents scroll
 * inside it, so the buttons stay within reach on a low screen or with large letters.
 */
export const DialogBox = ({ children }: { children: ReactNode }) => {
  const colors = useColors();
  return (
    <BounceInView
      duration={700}
      style={[styles.box, { backgroundColor: colors.colorItemProgress }]}
    >
      <ScrollView>{children}</ScrollView>
    </BounceInView>
  );
};

/**
 * A given colour wins over the theme's: refusals stay red in dark mode too, while plain words
 * follow the theme.
 */
const Words = ({ text, color }: { text: string; color?: string }) => {
  const colors = useColors();
  return <Text style={[panelStyles.text, { color: color ?? colors.text }]}>{text}</Text>;
};

const Picture = () => <Image source={images.image_competition} style={panelStyles.picture} />;

/**
 * The least a panel needs to hand the test in. `Closable` adds what a panel needs that may also be
 * closed or refuse.
 */
interface HandingIn {
  isSubmitting: boolean;
  submit: () => void;
}
interface Closable extends HandingIn {
  name: string;
  /** Asked at the press: whether a third of the time isn't over yet. */
  isTooEarly: () => boolean;
  /**
   * Closes the dialog and lets the pupil go on with the test; nothing is handed in.
   */
  closeModal: () => void;
}

/** Says why nothing can be handed in yet. */
const Refusal = ({ closeModal }: Pick<Closable, 'closeModal'>) => (
  <ZoomAnim>
    <Words text={TOO_EARLY} color={COLORS.RED} />
    <View style={panelStyles.buttons}>
      <DialogButton title="Đóng" backgroundColor={COLORS.ORANGE} onPress={closeModal} />
    </View>
  </ZoomAnim>
);

/**
 * Shared by the three panels, so they all show the sending the same way. Whether it is too early
 * isn't asked here: panels that must ask wrap `submit`.
 */
const SubmitButton = ({ isSubmitting, submit }: HandingIn) => (
  <DialogButton
    title="Nộp bài"
    backgroundColor={COLORS.GREEN}
    isBusy={isSubmitting}
    onPress={submit}
  />
);

export const ModalConfirmSubmitCompetition = (props: Closable) => {
  const { name, isSubmitting, isTooEarly, submit, closeModal } = props;
  const colors = useColors();
  // Turns true at a press that comes too early and never back: the refusal leaves just the way out
  // through `closeModal`. The next opening mounts the panel anew and asks again.
  const [isRefused, setRefused] = useState(false);
  return (
    <>
      <Text
        role="heading"
        numberOfLines={2}
        style={[panelStyles.title, styles.name, { color: colors.text }]}
      >
        {name}
      </Text>
      <Picture />
      {isRefused ? (
        <Refusal closeModal={closeModal} />
      ) : (
        <>
          <Words text="Bạn có chắc chắn muốn nộp bài thi ?" color={COLORS.FLAME} />
          <View style={panelStyles.buttons}>
            <SubmitButton
              isSubmitting={isSubmitting}
              submit={() => (isTooEarly() ? setRefused(true) : submit())}
            />
            <DialogButton title="Quay lại" backgroundColor={COLORS.ORANGE} onPress={closeModal} />
          </View>
        </>
      )}
    </>
  );
};

export const MockExamPausePanel = (props: Closable & { onLeave: () => void }) => {
  const { name, isSubmitting, isTooEarly, submit, onLeave, closeModal } = props;
  // Runs one way, from 'confirm' to 'leave' or to 'refusal'. There is no step back; closing and
  // opening the dialog starts at 'confirm' again.
  const [step, setStep] = useState<'confirm' | 'leave' | 'refusal'>('confirm');
  // The three are built at each drawing, but just the chosen one is mounted, so the zoom of
  // 'leave' or 'refusal' starts when its step begins. Handing in asks `isTooEarly` at the press,
  // since the time goes on while the panel is open: a pupil refused at first may succeed after
  // opening it again. While the test is being sent, the button to leave doesn't change the step.
  const steps = {
    confirm: (
      <>
        <Words text={AppConst.txtLabelNote9} />
        <View style={panelStyles.buttons}>
          <SubmitButton
            isSubmitting={isSubmitting}
            submit={() => (isTooEarly() ? setStep('refusal') : submit())}
          />
          <DialogButton
            title="Rời khỏi"
            backgroundColor={COLORS.ORANGE}
            onPress={() => isSubmitting || setStep('leave')}
          />
        </View>
      </>
    ),
    leave: (
      <ZoomAnim>
        <Words text={AppConst.txtLabelNote7} />
        <View style={panelStyles.buttons}>
          <DialogButton title="Thoát" backgroundColor={COLORS.GREEN} onPress={onLeave} />
          <DialogButton title="Đóng" backgroundColor={COLORS.ORANGE} onPress={closeModal} />
        </View>
      </ZoomAnim>
    ),
    refusal: <Refusal closeModal={closeModal} />,
  };
  // Title and picture stay mounted across the steps; only the part below them changes.
  return (
    <>
      <PanelTitle title={name} onClose={closeModal} />
      <Picture />
      {steps[step]}
    </>
  );
};

/**
 * Passes `submit` on without asking `isTooEarly`: the time is over, so the rule about a third of
 * it can't apply. It takes no `closeModal`, which leaves handing in as its one action.
 */
export const MockExamTimeUpPanel = (props: HandingIn) => (
  <>
    <Picture />
    <Words text={AppConst.txtLabelNote5} />
    <View style={panelStyles.buttons}>
      <SubmitButton {...props} />
    </View>
  </>
);

/**
 * `maxHeight` is what makes the scroll view inside `DialogBox` work: without a limit the box would
 * grow with its contents.
 */
const styles = StyleSheet.create({
  box: { width: '100%', maxWidth: 420, maxHeight: '100%', padding: 16, borderRadius: 10 },
  name: { textTransform: 'capitalize' },
});
