import { useRef, useState } from 'react';
import { Icon } from '@/foundation/icons';
import { AppStrings } from '@/i18n';
import { Indicator } from '../notices/Indicator';
import { TextInput } from './TextInput';

const SAVE_DELAY = 2000;

/**
 * A name that is saved when the typing pauses, even if the user has left the screen by then. It goes to the `save` of
 * the last keystroke, so it can't reach a record that was opened later. An erased name isn't saved. The field follows
 * `storedName` only while no typed text is waiting or being saved, so an answer never takes away letters that were
 * typed since. After a refusal the typed text stays for another try.
 */
export function useNameSave(storedName: string, save: (name: string) => Promise<void>) {
  const [text, setText] = useState(storedName);
  const [followed, setFollowed] = useState(storedName);
  const [isAhead, setIsAhead] = useState(false);
  const [savesUnderWay, setSavesUnderWay] = useState(0);
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);

  if (followed !== storedName) {
    setFollowed(storedName);
    if (!isAhead && savesUnderWay === 0) setText(storedName);
  }

  async function send(name: string) {
    setIsAhead(false);
    setSavesUnderWay(count => count + 1);
    await save(name);
    setSavesUnderWay(count => count - 1);
  }

  return {
    text,
    isSaving: savesUnderWay > 0,
    onChangeText: (next: string) => {
      setText(next);
      setIsAhead(true);
      clearTimeout(wait.current);
      if (next !== '') wait.current = setTimeout(() => void send(next), SAVE_DELAY);
    },
    /** For a request that carries the name along: ends the wait, and gives the stored name in place of an erased one. */
    take: () => {
      clearTimeout(wait.current);
      setIsAhead(false);
      if (text === '') setText(storedName);
      return text || storedName;
    },
  };
}

interface Props {
  name: ReturnType<typeof useNameSave>;
  /** Locks the field, but not during the name's own save: that starts at any pause, and the user may type on. */
  isSaving?: boolean;
}

export function NameField({ name, isSaving }: Props) {
  return (
    <TextInput
      placeholder={AppStrings.SETTINGS_NAME}
      value={name.text}
      onChangeText={name.onChangeText}
      editable={!isSaving || name.isSaving}
      right={isSaving ? <Indicator size={16} /> : <Icon name="pencil" size={16} color="link" />}
    />
  );
}
