import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { IconMapByType } from '@/components/common/documents/kinds';
import { useIeltsAssignmentOpener } from '@/components/common/ielts/useIeltsAssignmentOpener';
import { COLORS } from '@/shared/theme/colors';
import { trustedNow } from '@/shared/trustedNow';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { IeltsAssignment } from '@/store/ielts/types';
import { EmptyPanel } from './EmptyPanel';
import { describeIelts, NEUTRAL } from './ieltsMission';
import { RoundBadge } from './RoundBadge';
import { Pill, TaskCard } from './TaskCard';

type ButtonProps = Parameters<typeof RoundBadge>[0] & { label: string; onPress?: () => void };

const RoundButton = ({ label, onPress, ...badge }: ButtonProps) => (
  <RippleTouchable
    aria-label={label}
    hitSlop={4}
    radius={18}
    onPress={onPress}
    style={styles.round}
  >
    <RoundBadge {...badge} />
  </RippleTouchable>
);

type RowProps = ReturnType<typeof useIeltsAssignmentOpener> & {
  item: IeltsAssignment;
  now: number;
};

const Row = ({ item, now, openIeltsAssignment, asked }: RowProps) => {
  const { name, typePractice, status } = item.info;
  const { kind, state, result, mayRepeat } = describeIelts(item, now);
  const start = () => openIeltsAssignment(item, 'start');
  const review = () => openIeltsAssignment(item, 'result');
  return (
    <TaskCard
      icon={IconMapByType.get(typePractice || undefined)}
      kind={kind}
      name={name}
      pills={
        <>
          <Pill text={state.text} background={state.background} color={state.color} />
          {result && (
            <Pill text="Result: " background={result.background} color={NEUTRAL}>
              <Text style={{ color: result.figures ? result.color : NEUTRAL }}>
                {result.figures ?? ' not yet'}
              </Text>
            </Pill>
          )}
        </>
      }
      deadline={item.endTime}
    >
      <View style={styles.buttons}>
        {asked?.endsWith(item._id) && (
          <ActivityIndicator aria-label="Đang tải" color={COLORS.DARK_BLUE} />
        )}
        {mayRepeat && <RoundButton label={`Làm lại ${name}`} sign="again" onPress={start} />}
        {status === 2 ? (
          <RoundButton label={`Xem kết quả ${name}`} sign="view" onPress={review} />
        ) : (
          <RoundButton
            label={`Làm bài ${name}`}
            sign="start"
            isYellow={status === 1}
            onPress={status === 0 || status === 1 ? start : undefined}
          />
        )}
      </View>
    </TaskCard>
  );
};

type Props = {
  /** Chosen and ordered already. */
  data?: readonly IeltsAssignment[] | null;
  /** Of the words for an empty list. */
  color?: string;
};

/** The IELTS practices and mock tests that the school gave. */
export const IeltsMissionList = ({ data, color }: Props) => {
  const now = Math.floor(trustedNow() / 1000);
  // One for all rows: the newest tap counts.
  const opener = useIeltsAssignmentOpener();
  if (!data?.length) return <EmptyPanel text="Bạn chưa có nhiệm vụ nào" color={color} />;
  return data.map(item => <Row key={item._id} item={item} now={now} {...opener} />);
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  round: { borderRadius: 18, overflow: 'hidden' },
});
