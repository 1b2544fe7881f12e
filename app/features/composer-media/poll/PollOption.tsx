import { useState } from 'react';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, TextInput } from '@/kit';
import { FEWEST_OPTIONS } from './pollForm';

interface Props {
  /** The text to start with. */
  item: string;
  index: number;
  charLimit: number;
  allowEditing: boolean;
  onChangeText: (text: string) => void;
  onRemove: () => void;
}

export function PollOption({ item, index, charLimit, allowEditing, onChangeText, onRemove }: Props) {
  const { translate } = useTranslation();
  // The drag list draws its rows a moment late, which would throw the caret to the end at each key.
  const [text, setText] = useState(item);
  const number = { index: index + 1 };
  const name = translate(AppStrings.NEW_POST_POLL_OPTION, number);

  return (
    <TextInput
      placeholder={AppStrings.NEW_POST_POLL_OPTION}
      placeholderOptions={number}
      value={text}
      charactersLimit={charLimit}
      showCharacterLimit={false}
      // A text from another network's poll can be longer than this field would take.
      isInputValid={text.length <= charLimit}
      editable={allowEditing}
      onChangeText={typed => {
        setText(typed);
        onChangeText(typed);
      }}
      right={
        allowEditing &&
        index >= FEWEST_OPTIONS && (
          <IconButton
            icon="x"
            size={18}
            color="textMuted"
            label={translate(AppStrings.APP_REMOVE_NAME, { name })}
            onPress={onRemove}
          />
        )
      }
    />
  );
}
