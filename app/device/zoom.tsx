import type { ComponentType } from 'react';
import { SnapbackZoom } from 'react-native-zoom-toolkit';
import type { ZoomProps } from './types';

/** Its child follows a pinch, and springs back when the fingers leave. The child needs a size of its own. */
export const Zoom: ComponentType<ZoomProps> = SnapbackZoom;
