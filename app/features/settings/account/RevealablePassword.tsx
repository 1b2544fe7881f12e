import { useState } from 'react';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { IconButton, TextInput } from '@/kit';

interface Props {
  title: TextKey;
  value: string;
  onChangeText: (text: string) => void;
  /** Tells password managers whether to fill in the one they know or to suggest one. */
  autoComplete: 'current-password' | 'new-password';
}

/** A password field with an eye that shows what was typed. */
export function RevealablePassword(field: Props) {
  const { translate } = useTranslation();
  const [isHidden, setIsHidden] = useState(true);
  const name = translate(field.title);

  return (
    <TextInput
      {...field}
      secureTextEntry={isHidden}
      autoCapitalize="none"
      right={
        <IconButton
          icon={isHidden ? 'eyeOff' : 'eye'}
          size={20}
          color="textMuted"
          label={translate(isHidden ? AppStrings.SETTINGS_SHOW_NAME : AppStrings.SETTINGS_HIDE_NAME, { name })}
          onPress={() => setIsHidden(!isHidden)}
        />
      }
    />
  );
}
