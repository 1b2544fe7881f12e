// Piece by piece: the library's index would bring every shape and filter into the page.
import Core from 'konva/lib/Core';

export { Group } from 'konva/lib/Group';
export { Layer } from 'konva/lib/Layer';
export { Shape } from 'konva/lib/Shape';
export { Image as Picture } from 'konva/lib/shapes/Image';
export { Line } from 'konva/lib/shapes/Line';
export { Text } from 'konva/lib/shapes/Text';
export { Transformer } from 'konva/lib/shapes/Transformer';
export { Stage } from 'konva/lib/Stage';

// A tap that wobbles is still a tap.
Core.dragDistance = 4;
