import { getIconModal, getTextColor, type StatLabelKey } from '@/shared/statistics';
import { StatLine } from '@/shared/widgets/ResultStatRow';

type Props = {
  type: StatLabelKey;
  /** Exams have their own names for some figures. */
  label: string;
  color?: string;
  /** As the server sends it; without one there is no row. */
  value?: number | string | null;
};

/** One figure of a test. */
export const ItemInfo = ({ type, label, color = getTextColor(type), value }: Props) =>
  value === undefined || value === null ? null : (
    <StatLine icon={getIconModal(type)} label={label} value={String(value)} color={color} />
  );
