import { launchSignedIn, pass } from '@/core/testing';
import { newPostAddText, newPostClear, newPostSetText } from '@/features/composer-state';
import { Editing } from './Editing';

function open(value = '') {
  jest.useFakeTimers();
  const editing = new Editing(value, 100);
  const onTextChange = jest.fn();
  const onSelectedTextChange = jest.fn();
  editing.listen({ onTextChange, onSelectedTextChange });
  editing.setFocus(true);
  const type = (text: string) => editing.type(text, text.length, false);
  return { editing, type, onTextChange, onSelectedTextChange, shown: editing.shown.get };
}

test('the caller hears of typing once for each pause, and its late echoes never write to the field', async () => {
  const { editing, type, onTextChange, shown } = open();
  const { written } = shown();
  for (const [text, pause] of [
    ['a', 99],
    ['ab', 100],
    ['abc', 100],
    ['abcd', 0],
  ] as const) {
    type(text);
    await pass(pause);
  }
  editing.receive('ab');
  editing.receive('abc');
  editing.setFocus(false);
  expect(onTextChange.mock.calls).toEqual([['ab'], ['abc'], ['abcd']]);
  expect(shown().written).toBe(written);

  editing.receive('abcd');
  editing.receive('ab');
  expect(shown().written).toEqual({ text: 'ab', selection: { start: 2, end: 2 } });
});

test('an answer in the plain form takes the markup off and leaves the field alone', async () => {
  const { editing, type, shown } = open();
  type('{{p');
  editing.choose({ id: 'promo', name: '{{promo}}' });
  await pass(100);
  const { written } = shown();
  type('{{promo}} x');
  editing.receive('{{promo}} ');
  expect(shown().written).toBe(written);
  expect(editing.flush()).toBe('{{promo}} x');
});

test('a waiting text goes to whom it was typed for', async () => {
  const { editing, type, onTextChange } = open();
  type('a');
  editing.listen({ onTextChange: () => {} });
  await pass(100);
  expect(onTextChange).toHaveBeenCalledWith('a');
});

test('a selection hands the text over, and keeps what it held when that is restyled', () => {
  const { editing, type, onTextChange, onSelectedTextChange } = open();
  type('a bc d');
  editing.select({ start: 2, end: 4 });
  expect(onTextChange).toHaveBeenCalledWith('a bc d');
  editing.receive('a 𝗯𝗰 d');
  editing.receive('a 𝙗𝙘 d');
  editing.setFocus(false);
  const restyled = [{ start: 2, end: 6 }];
  expect(onSelectedTextChange.mock.calls).toEqual([[{ start: 2, end: 4 }], restyled, restyled, [null]]);
});

test('a selection that is replaced from a sheet leaves the caret behind the new words', () => {
  const { editing, type, shown } = open();
  type('a bc d');
  editing.select({ start: 2, end: 4 });
  editing.setFocus(false);
  editing.receive('a new words d');
  expect(shown().written.selection).toEqual({ start: 11, end: 11 });
});

test('the store takes the last keys before it appends, and a clear drops them', async () => {
  const app = await launchSignedIn();
  const text = () => app.state().newPost.customizations.default.text;
  const editing = new Editing('', 100);
  editing.listen({ onTextChange: value => app.dispatch(newPostSetText(value)) });

  editing.type('Hi', 2, false);
  app.dispatch(newPostAddText(' #you'));
  expect(text()).toBe('Hi #you');

  app.dispatch(newPostClear());
  editing.receive(text() ?? '');
  editing.type('x', 1, false);
  app.dispatch(newPostClear());
  await pass(100);
  expect([text(), editing.shown.get().written.text, editing.shown.get().doc.text]).toEqual(['', '', '']);
});

test('a tap at the end of a text that was there before returns to its unfinished mention', () => {
  const { editing, shown } = open('With @nor');
  editing.select({ start: 9, end: 9 });
  expect(shown().trigger).toMatchObject({ kind: 'mention', keyword: 'nor' });
});
