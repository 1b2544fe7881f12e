import { useState } from 'react';

export type Words = ReturnType<typeof useWords>;

/** A list of words and the one that is being typed. A word that `accepts` refuses stays in the field. */
export function useWords(initial: string[] | undefined, accepts?: (word: string, words: string[]) => boolean) {
  const [words, setWords] = useState(initial ?? []);
  const [text, setText] = useState('');

  /** Gives the list as it then is. Call it before sending too: on a phone a button takes no focus from a field. */
  function takeIn() {
    const word = text.trim();
    if (word === '' || accepts?.(word, words) === false) return words;
    const grown = [...words, word];
    setWords(grown);
    setText('');
    return grown;
  }

  return { words, text, setText, takeIn, remove: (word: string) => setWords(words.filter(held => held !== word)) };
}
