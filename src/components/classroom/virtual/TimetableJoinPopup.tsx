import type { VirtualClassSchedule } from '@/store/classroom/types';
import { useAppSelector } from '@/store/hooks';
import { JoinCard } from './JoinCard';
import { openClass } from './meetings';

type Props = { data: VirtualClassSchedule; onPressClose: () => void };

/** For a class whose address has come already. */
export const TimetableJoinPopup = ({ data, onPressClose }: Props) => {
  const link = useAppSelector(state => state.classOnlineReducer.joinClass.data);
  return <JoinCard onClose={onPressClose} onJoin={() => void (link && openClass(data, link))} />;
};
