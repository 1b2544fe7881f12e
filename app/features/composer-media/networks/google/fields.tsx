// The kinds of field on Google's page, each bound to its place in Google's version.
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateGoogleDetails } from '@/features/composer-state';
import { Icon } from '@/foundation/icons';
import { charLimit } from '@/foundation/tables/limits';
import { validateUrl } from '@/foundation/utils/links';
import { useTranslation, type TextKey } from '@/i18n';
import { ActionSheet, Row, TextInput, useOverlay, type TextInputProps } from '@/kit';
import { addressField } from '../addressField';

type Look = Pick<TextInputProps, 'helperText' | 'errorMessage'> & { title: TextKey };

export function DetailField({ name, ...look }: Look & { name: 'title' | 'coupon' | 'terms' }) {
  const dispatch = useAppDispatch();
  const value = useAppSelector(state => getVersion(state, 'google').details?.[name]);
  return (
    <TextInput
      {...look}
      value={value}
      charactersLimit={charLimit().general}
      onChangeText={text => dispatch(newPostUpdateGoogleDetails(name, text, true))}
    />
  );
}

/** An invalid address is marked, but stored all the same. */
export function UrlField(look: Look) {
  const dispatch = useAppDispatch();
  const url = useAppSelector(state => getVersion(state, 'google').url) ?? '';
  return (
    <TextInput
      {...look}
      {...addressField}
      value={url}
      isInputValid={validateUrl(url)}
      onChangeText={text => dispatch(newPostUpdateGoogleDetails('url', text))}
    />
  );
}

interface ChoiceProps extends Look {
  /** In the order of the sheet. */
  choices: Readonly<Record<string, TextKey>>;
  chosen: string | null | undefined;
  onChoose: (key: string) => void;
}

export function ChoiceField({ choices, chosen, onChoose, ...look }: ChoiceProps) {
  const { translate } = useTranslation();
  const sheet = useOverlay();
  const value = chosen && choices[chosen];

  const choose = (key: string) => {
    sheet.hide();
    onChoose(key);
  };

  return (
    <>
      <TextInput
        {...look}
        value={value && translate(value)}
        right={<Icon name="chevronDown" size={18} color="placeholder" />}
        onPress={() => sheet.open()}
      />
      <ActionSheet {...sheet.props} label={translate(look.title)}>
        {Object.entries(choices).map(([key, title]) => (
          <Row key={key} inset title={title} onPress={() => choose(key)} />
        ))}
      </ActionSheet>
    </>
  );
}
