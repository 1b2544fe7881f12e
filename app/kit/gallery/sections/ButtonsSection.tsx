import { useState } from 'react';
import { NetworkMark } from '@/foundation/icons';
import { AppStrings } from '@/i18n';
import { Button, ButtonRow, Checkbox, CheckboxWithText, FormScreen, IconButton, Text } from '../..';
import { buttonTypes } from '../../buttons/buttonTypes';
import { pause } from '../pause';
import { Specimen } from '../Specimen';

export function ButtonsSection() {
  const [starts, setStarts] = useState(0);
  const [isChecked, setIsChecked] = useState(false);
  const toggle = () => setIsChecked(!isChecked);

  const work = () => {
    setStarts(count => count + 1);
    return pause(1200);
  };

  return (
    <FormScreen
      footer={
        <ButtonRow>
          <Button title={AppStrings.PLACEHOLDERS_CANCEL} buttonType="cancel" />
          <Button title={AppStrings.PLACEHOLDERS_SAVE} />
        </ButtonRow>
      }
    >
      <Specimen name="Locks itself">
        <Button title="Start" noTranslation icon="send" onPress={work} />
        <Text>{`Started: ${starts}`}</Text>
      </Specimen>
      <Specimen name="Checkbox">
        <CheckboxWithText text={AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER} checked={isChecked} onPress={toggle} />
      </Specimen>
      <Specimen name="Checkbox alone, IconButton" inRow>
        <Checkbox label="Alone" isChecked={!isChecked} onPress={toggle} />
        <Checkbox label="Disabled" isChecked={false} disabled onPress={toggle} />
        <Checkbox label="Disabled and checked" isChecked disabled onPress={toggle} />
        <IconButton icon="pencil" label="Edit" />
        <IconButton icon="star" label="Favourite" color="yellow600" filled />
        <IconButton icon="trash" label="Delete" disabled />
      </Specimen>
      {[...Object.values(buttonTypes), 'destructive' as const].map(buttonType => (
        <Specimen key={buttonType} name={buttonType} inRow>
          {[{}, { isLoading: true }, { isDisabled: true }].map((state, index) => (
            <Button
              key={index}
              {...state}
              title={AppStrings.PLACEHOLDERS_SAVE}
              buttonType={buttonType}
              backgroundColor={buttonType === 'welcome' ? 'blue50' : undefined}
              buttonStyle={{ flexGrow: 1 }}
            />
          ))}
        </Specimen>
      ))}
      <Specimen name="Long labels">
        <ButtonRow>
          <Button title={AppStrings.PLACEHOLDERS_CANCEL} buttonType="cancel" />
          <Button title={AppStrings.NEW_POST_SEARCH_BY_FACEBOOK_PAGE} leftView={<NetworkMark provider="facebook" />} />
        </ButtonRow>
      </Specimen>
    </FormScreen>
  );
}
