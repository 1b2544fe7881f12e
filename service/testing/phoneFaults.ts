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
      // The navigator gives this property to its cards on every platform.
      if (name === 'visibility') return false;
      if (!(name in nativeStyles)) return true;
      return typeof value === 'string' && (browserLength.test(value) || browserValues[name]?.test(value));
    })
    .map(([name, value]) => `A style that only browsers know: ${name} ${JSON.stringify(value)}`);
  const losesFont = String(style.fontFamily).startsWith('Inter') && style.fontWeight !== undefined;
  return losesFont ? [...faults, 'A fontWeight beside a font of ours'] : faults;
}

type Node = Exclude<Tree, null | unknown[]>;

const isPress = ({ props }: Node) => props.accessible === true && typeof props.onClick === 'function';

/** What a screen reader says of a node: its label, or else all that lies in it. */
function nameOf(node: Node | string): string {
  if (typeof node === 'string') return node;
  const { props, children } = node;
  if (props.accessibilityElementsHidden) return '';
  return props.accessibilityLabel ?? (children ?? []).map(nameOf).join(' ').trim();
}

/** The first control within a node. */
function pressWithin({ children }: Node): Node | undefined {
  for (const child of children ?? []) {
    const found = typeof child === 'string' ? undefined : isPress(child) ? child : pressWithin(child);
    if (found) return found;
  }
  return undefined;
}

function spokenFaults(node: Node) {
  if (node.props.accessible !== true) return [];
  // The rows of a wheel are for fingers only: screen readers use the wheel's own actions.
  const hidden = node.props.accessibilityActions ? undefined : pressWithin(node);
  return [
    ...(hidden ? [`VoiceOver can't reach "${nameOf(hidden)}" within "${nameOf(node)}"`] : []),
    ...(isPress(node) && !nameOf(node)
      ? [`A control without a name: ${JSON.stringify(node.props.testID ?? node)}`]
      : []),
  ];
}

/** What the types and the browser let through, and a phone throws on, draws wrongly or doesn't say. */
export function phoneFaults(tree: Tree | string, parent = ''): string[] {
  if (!tree) return [];
  if (Array.isArray(tree)) return tree.flatMap(node => phoneFaults(node));
  if (typeof tree === 'string') return /Text/.test(parent) ? [] : [`A text outside <Text>: "${tree}"`];

  const { type, props, children } = tree;
  return [
    ...(/^[a-z]+\d?$/.test(type) ? [`An element that only browsers know: <${type}>`] : []),
    ...spokenFaults(tree),
    ...styleFaults(StyleSheet.flatten(props.style) ?? {}),
    ...(children ?? []).flatMap(child => phoneFaults(child, type)),
  ];
}
