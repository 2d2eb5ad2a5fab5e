import { PhoneTopLayer } from './PhoneTopLayer';
import type { TopLayerComponent } from './types';

export const TopLayer: TopLayerComponent = PhoneTopLayer;
