// The first screens import this file, and the bundler keeps all that it reaches: no heavy library belongs behind it.
export { Avatar, type AvatarProps } from './accounts/Avatar';
export { captionText, type Caption } from './base/caption';
export { Text, type TextProps, type TextVariant } from './base/Text';
export { Touchable, type TouchableProps } from './base/Touchable';
export { usePressLock, type PressHandler } from './base/usePressLock';
export { Button, type ButtonProps } from './buttons/Button';
export { IconButton, type IconButtonProps } from './buttons/IconButton';
export { NavigationHeaderButton } from './header/NavigationHeaderButton';
export { NavigationHeaderButtonsView } from './header/NavigationHeaderButtonsView';
export { WorkspaceHeaderButton } from './header/WorkspaceHeaderButton';
export { Indicator } from './notices/Indicator';
export { FormScreen } from './screen/FormScreen';
export { Screen } from './screen/Screen';
