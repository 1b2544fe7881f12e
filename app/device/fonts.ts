import { isBrowser } from './platform';

const weights = {
  'Inter-Light': '300',
  'Inter-Regular': '400',
  'Inter-Medium': '500',
  'Inter-SemiBold': '600',
  'Inter-Bold': '700',
} as const;

type FontName = keyof typeof weights;

/**
 * The text style that selects a weight of Inter. Phones have one family for each weight built in, since iOS mixes up
 * the light weights of a single family. The browser has one variable font, and the system's until that has arrived.
 */
export const font = (name: FontName): { fontFamily: string; fontWeight?: (typeof weights)[FontName] } =>
  isBrowser ? { fontFamily: 'Inter, system-ui, sans-serif', fontWeight: weights[name] } : { fontFamily: name };
