import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { platformName } from '@/platform/device-info';

/** A ref to the control that a list hangs from. */
export type Anchor = RefObject<ComponentRef<typeof View> | null>;

export type Frame = { x: number; y: number; width: number; height: number };

/** Tells where the control stands in the window. */
export const measureAnchor = (anchor: Anchor, tell: (frame: Frame) => void): void =>
  anchor.current?.measureInWindow((x, y, width, height) => tell({ x, y, width, height }));

/** iOS drops a dialog that is raised while another one still leaves. */
export const leavesSlowly = platformName === 'ios';
