export { Flag } from './Flag';
export { Icon, type IconName, type IconProps } from './Icon';
export { NetworkMark } from './NetworkMark';
