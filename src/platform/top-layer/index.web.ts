import './modalFocus';
import { BrowserTopLayer } from './BrowserTopLayer';
import type { TopLayerComponent } from './types';

export const TopLayer: TopLayerComponent = BrowserTopLayer;
