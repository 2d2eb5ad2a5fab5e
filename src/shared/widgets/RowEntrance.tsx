import type { ReactNode } from 'react';
import { SlideUpAnim } from './SlideUpAnim';

const ANIMATED = 7;
const STEP = 80;

/** The first rows of a list arrive one after another; the others are scrolled to and stand there. */
export const RowEntrance = ({ place, children }: { place: number; children: ReactNode }) =>
  place < ANIMATED ? <SlideUpAnim delay={STEP * (place + 1)}>{children}</SlideUpAnim> : children;
