/** Its child follows a pinch, and springs back when the fingers leave. The child needs a size of its own. */
export { SnapbackZoom as Zoom } from 'react-native-zoom-toolkit';
