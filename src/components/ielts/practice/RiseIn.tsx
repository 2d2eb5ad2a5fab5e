import type { EntranceProps } from '@/shared/widgets/entrance';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';

type Props = EntranceProps & {
  /** Each begins a moment after the one before it. */
  place: number;
};

export const RiseIn = ({ place, style, children }: Props) => (
  <FadeInView delay={100 * place} style={style}>
    <SlideUpAnim delay={100 * place}>{children}</SlideUpAnim>
  </FadeInView>
);
