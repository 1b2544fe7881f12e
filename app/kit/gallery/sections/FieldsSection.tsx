import { useRef, useState } from 'react';
import { showSuccess } from '@/foundation/banners';
import { Icon } from '@/foundation/icons';
import { wholeNumberUpTo, type TimeUnit } from '@/foundation/rules/amounts';
import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { timeUnits } from '@/foundation/tables/timeUnits';
import { AppStrings, useTranslation } from '@/i18n';
import {
  AmountField,
  FormScreen,
  IconButton,
  Searchbar,
  TextInput,
  type TextInputHandle,
  type TextInputProps,
} from '../..';
import { Specimen } from '../Specimen';

function Field({ value: initial = '', ...props }: Partial<TextInputProps>) {
  const [value, setValue] = useState(initial);
  return <TextInput {...props} value={value} onChangeText={setValue} />;
}

export function FieldsSection() {
  const { translate } = useTranslation();
  const email = useRef<TextInputHandle>(null);
  const [isMasked, setIsMasked] = useState(true);
  const [search, setSearch] = useState('');
  const [amount, setAmount] = useState('3');
  const [unit, setUnit] = useState<TimeUnit>('Day');

  return (
    <FormScreen>
      <Specimen name="Required, with a limit">
        <Field
          title={AppStrings.SETTINGS_NAME}
          placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
          pattern={validationPatterns.fieldNotEmpty}
          errorMessage={translate(AppStrings.SETTINGS_THIS_FIELD_IS_REQUIRED)}
          charactersLimit={50}
        />
      </Specimen>
      <Specimen name="Validated on submit">
        <Field
          title={AppStrings.SETTINGS_EMAIL}
          keyboardType="email-address"
          pattern={validationPatterns.email}
          errorMessage={translate(AppStrings.SETTINGS_WRONG_EMAIL)}
          handleErrorOnSubmit
          childRef={email}
          onSubmitEditing={text => email.current?.setIsValid(email.current.handleValidation(text))}
        />
      </Specimen>
      <Specimen name="TextInput">
        <Field
          title={AppStrings.SETTINGS_PASSWORD}
          value="correct horse"
          secureTextEntry={isMasked}
          right={
            <IconButton
              icon={isMasked ? 'eye' : 'eyeOff'}
              label="Show"
              size={20}
              color="placeholder"
              onPress={() => setIsMasked(!isMasked)}
            />
          }
        />
        <Field
          label="Link"
          value="not a link"
          left={<Icon name="link" color="placeholder" />}
          isInputValid={false}
          errorMessage={translate(AppStrings.NEW_POST_INVALID_URL)}
        />
        <Field title={AppStrings.NEW_POST_CATEGORY} mode="flat" helperText="optional" />
        <Field
          title={AppStrings.NEW_POST_CATEGORY}
          value="Opens a picker"
          right={<Icon name="calendar" color="placeholder" />}
          onPress={() => showSuccess('Pressed')}
        />
        <Field title={AppStrings.NEW_POST_CATEGORY} value="Read-only" editable={false} />
        <Field title={AppStrings.NEW_POST_SEARCH_BY_FACEBOOK_PAGE} multiline />
      </Specimen>
      <Specimen name="AmountField">
        <AmountField
          title={AppStrings.NEW_POST_POST_DELAY}
          amount={amount}
          filter={wholeNumberUpTo(52)}
          onAmountChange={setAmount}
          units={timeUnits}
          unit={unit}
          onUnitChange={setUnit}
        />
      </Specimen>
      <Specimen name="Searchbar">
        <Searchbar placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE} value={search} onChangeText={setSearch} />
        <Searchbar placeholder={AppStrings.PLACEHOLDERS_SEARCH} value={search} onChangeText={setSearch} loading />
      </Specimen>
    </FormScreen>
  );
}
