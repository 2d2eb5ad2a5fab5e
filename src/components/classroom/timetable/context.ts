import { createContext } from 'react';
import type { VirtualClassSchedule } from '@/store/classroom/types';

interface TimeTable {
  /** Header of the chosen day. */
  currentDay: string;
  /** Its midnight, in milliseconds. */
  midnight: number;
  /** Starts the way into a virtual class. */
  onPressVirtual: (virtual: VirtualClassSchedule) => void;
  /** The class whose address is being asked for. */
  joining?: string;
  isLoading: boolean;
}

export const TimeTableContext = createContext<TimeTable>({
  currentDay: '',
  midnight: 0,
  onPressVirtual: () => {},
  isLoading: true,
});
