import type { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

type Tree = ReturnType<typeof screen.toJSON>;

const { default: nativeStyles } = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
);

const browserValues: Record<string, RegExp> = { position: /fixed|sticky/, display: /block|grid|inline/ };
const browserLength = /^calc\(|^-?[\d.]+(px|r?em|d?v[hw])$|-content$/;

function styleFaults(style: Record<string, unknown>) {
  const faults = Object.entries(style)
    .filter(([name, value]) => {
      // The navigator hands this one to its cards everywhere.
      if (name === 'visibility') return false;
      if (!(name in nativeStyles)) return true;
      return typeof value === 'string' && (browserLength.test(value) || browserValues[name]?.test(value));
    })
    .map(([name, value]) => `A style that only browsers know: ${name} ${JSON.stringify(value)}`);
  const losesFont = String(style.fontFamily).startsWith('Inter') && style.fontWeight !== undefined;
  return losesFont ? [...faults, 'A fontWeight beside a font of ours'] : faults;
}

/** What the types and the browser let through, and a phone throws on or draws wrongly. */
export function phoneFaults(tree: Tree | string, parent = ''): string[] {
  if (!tree) return [];
  if (Array.isArray(tree)) return tree.flatMap(node => phoneFaults(node));
  if (typeof tree === 'string') return /Text/.test(parent) ? [] : [`A text outside <Text>: "${tree}"`];

  const { type, props, children } = tree;
  return [
    ...(/^[a-z]+\d?$/.test(type) ? [`An element that only browsers know: <${type}>`] : []),
    ...styleFaults(StyleSheet.flatten(props.style) ?? {}),
    ...(children ?? []).flatMap(child => phoneFaults(child, type)),
  ];
}
