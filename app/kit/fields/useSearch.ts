import { useEffect, useRef, useState } from 'react';

interface Options<Answer> {
  /** Milliseconds without typing, after which a text is searched for. */
  delay: number;
  /** Only for a picker: finds what fits the text. Never called with an empty one. */
  ask?: (term: string) => Promise<Answer>;
}

/**
 * Search while typing. Bind `text` and `setText` to the field.
 * - A list filter loads by `term`: the text after the pause, and the empty text at once.
 * - A picker gives `ask` and shows `answer`. An empty text clears that, and a late answer to an older text is ignored.
 */
export function useSearch<Answer = never>({ delay, ask }: Options<Answer>) {
  const [text, showText] = useState('');
  const [term, setTerm] = useState('');
  const [answer, setAnswer] = useState<Answer>();
  const [isSearching, setIsSearching] = useState(false);
  const cancelPending = useRef(() => {});

  useEffect(() => () => cancelPending.current(), []);

  /** Shows a text without searching for it, such as the name of what was just picked. */
  const setTextQuietly = (next: string) => {
    cancelPending.current();
    showText(next);
    setIsSearching(false);
  };

  const setText = (next: string) => {
    setTextQuietly(next);
    if (next === '') {
      setTerm('');
      setAnswer(undefined);
      return;
    }

    let isLatest = true;
    const timer = setTimeout(() => {
      setTerm(next);
      void Promise.resolve(ask?.(next))
        .then(result => isLatest && setAnswer(() => result))
        .finally(() => isLatest && setIsSearching(false));
    }, delay);
    cancelPending.current = () => {
      isLatest = false;
      clearTimeout(timer);
    };
    setIsSearching(true);
  };

  return { text, setText, setTextQuietly, term, answer, isSearching };
}
