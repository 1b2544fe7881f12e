import { fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { parse } from '@/foundation/text/doc';
import { paint } from '../model/paint';
import { MentionInput } from './MentionInput';

test('the native field gets a value only for the one commit in which the app writes', () => {
  const values: unknown[] = [];
  const onTextChange = jest.fn();
  const field = () => screen.getByLabelText('Note');
  let isShown = false;
  const note = (value: string) => (
    <Profiler id="note" onRender={() => isShown && values.push(field().props.value)}>
      <MentionInput value={value} onTextChange={onTextChange} placeholder="Note" renderSuggestions={() => null} />
    </Profiler>
  );
  render(note('@mention[Jo](1)'));
  isShown = true;
  const { parser } = field().props;

  // The native side colours a text before the app hears of it.
  expect(parser('Hi Jo')).toEqual([{ type: 'mention-user', start: 3, length: 2 }]);
  fireEvent(field(), 'change', {
    nativeEvent: { text: 'Hi Jo', selection: { start: 3, end: 3 } },
  });
  expect(onTextChange.mock.calls).toEqual([['Hi @mention[Jo](1)']]);
  screen.update(note('Hi @mention[Jo](1)'));
  expect(values.filter(value => value !== undefined)).toEqual([]);

  screen.update(note(''));
  expect(values.filter(value => value !== undefined)).toEqual(['']);
  expect(field().props.value).toBeUndefined();
  expect(field().props).toMatchObject({ defaultValue: '', parser });
});

const { runInNewContext } = jest.requireActual<{ runInNewContext: (code: string) => () => unknown }>('node:vm');

interface Worklet {
  __closure: Record<string, unknown>;
  __initData: { code: string };
}

/** Rebuilds a worklet as the colouring thread does: from its code and what it has captured, and from nothing else. */
function elsewhere(captured: unknown): unknown {
  if (typeof captured !== 'function') return captured;
  const { __closure, __initData } = captured as unknown as Worklet;
  const closure = Object.fromEntries(Object.entries(__closure).map(([name, value]) => [name, elsewhere(value)]));
  return runInNewContext(`(${__initData.code})`).bind({ __closure: closure });
}

test('the colouring needs nothing that its own thread lacks', () => {
  const painting = { doc: parse('AI @mention[Jo](1) www.a.org #tag end'), aiTexts: ['AI'], excess: 1 };
  const text = `x ${painting.doc.text}`;
  const runs = (elsewhere(paint) as typeof paint)(text, painting);
  expect(Array.from(runs, run => run.ink)).toEqual(['ai', 'mention', 'link', 'hashtag', 'excess']);
});
