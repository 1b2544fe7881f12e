import { useRef, useState } from 'react';
import { Icon } from '@/foundation/icons';
import { AppStrings, useTranslation } from '@/i18n';
import { Indicator } from '../notices/Indicator';
import { TextInput } from './TextInput';

const SAVE_DELAY = 2000;

/**
 * A name that is saved when the typing pauses, also if the user has left the screen by then. The `save` that runs is
 * the one of the last keystroke, so the name can't reach a record that was opened later. An erased name isn't saved.
 * What was typed stays until `storedName` changes: after a refusal it is there for another try.
 */
export function useNameSave(storedName: string, save: (name: string) => unknown) {
  const [text, setText] = useState(storedName);
  const [followed, setFollowed] = useState(storedName);
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);

  if (followed !== storedName) {
    setFollowed(storedName);
    setText(storedName);
  }

  return {
    text,
    onChangeText: (next: string) => {
      setText(next);
      clearTimeout(wait.current);
      if (next !== '') wait.current = setTimeout(() => save(next), SAVE_DELAY);
    },
    /** For a request that carries the name along: ends the wait, and gives the stored name in place of an erased one. */
    take: () => {
      clearTimeout(wait.current);
      if (text === '') setText(storedName);
      return text || storedName;
    },
  };
}

interface Props {
  name: ReturnType<typeof useNameSave>;
  /** False while a save runs. */
  editable: boolean;
}

export function NameField({ name, editable }: Props) {
  const { translate } = useTranslation();
  return (
    <TextInput
      label={translate(AppStrings.SETTINGS_NAME)}
      value={name.text}
      onChangeText={name.onChangeText}
      editable={editable}
      right={editable ? <Icon name="pencil" size={16} color="link" /> : <Indicator size={16} />}
    />
  );
}
