import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { setHideAllModals } from '@/core/actions/profile';
import { useAppDispatch } from '@/core/hooks';
import { showError } from '@/foundation/banners';
import { alert, chooseOption, confirm } from '@/foundation/dialogs';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, Button, CancelAndSave, FormScreen, PopUp, Text, TextInput, useOverlay } from '../..';
import { Specimen } from '../Specimen';
import { FruitDropdown } from './MenusSection';

const sources = [
  { text: 'Camera', icon: 'camera' },
  { text: 'Gallery', icon: 'images' },
] as const;

export function OverlaysSection() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const sheet = useOverlay();
  const longSheet = useOverlay<`${number}%` | undefined>();
  const busySheet = useOverlay();
  const popUp = useOverlay();
  const [name, setName] = useState('');
  const [answer, setAnswer] = useState<unknown>();
  const sentence = translate(AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER);

  const openers = {
    Sheet: () => sheet.open(),
    'Long sheet': () => longSheet.open(undefined),
    'Sheet of 45%': () => longSheet.open('45%'),
    'Busy sheet': () => busySheet.open(),
    'Pop-up': () => popUp.open(),
    Alert: async () => setAnswer(await alert('Not available', sentence)),
    Confirm: async () => setAnswer(await confirm('Delete this?', sentence, { text: 'Delete', style: 'destructive' })),
    Options: async () => setAnswer((await chooseOption(sources, 'Add a picture'))?.text),
  };

  const openNext = async () => {
    await sheet.close();
    popUp.open();
  };

  return (
    <FormScreen>
      <Specimen name="Open" inRow>
        {Object.entries(openers).map(([title, open]) => (
          <Button key={title} title={title} noTranslation buttonType="tertiary" onPress={open} />
        ))}
      </Specimen>
      <Text>{`Answer: ${JSON.stringify(answer) ?? 'none'}`}</Text>

      <ActionSheet {...sheet.props} label="Actions">
        <ActionItem title="Pop-up above" directTranslation icon="layers" onPress={() => popUp.open()} />
        <ActionItem title="Pop-up when closed" directTranslation icon="clock" onPress={openNext} />
        <ActionItem
          title="Another route"
          directTranslation
          icon="arrowRight"
          onPress={() => navigation.navigate('Notices')}
        />
        <ActionItem title="Hide all" directTranslation icon="eyeOff" onPress={() => dispatch(setHideAllModals(true))} />
        <ActionItem title="Fail" directTranslation icon="ban" destructive onPress={() => showError('It failed')} />
      </ActionSheet>

      <ActionSheet
        {...longSheet.props}
        title="Forty rows"
        height={longSheet.value}
        footer={<Button title={AppStrings.PLACEHOLDERS_SAVE} onPress={longSheet.hide} />}
      >
        {Array.from({ length: 40 }, (_, index) => (
          <ActionItem key={index} title={`Row ${index + 1}`} directTranslation />
        ))}
      </ActionSheet>

      <ActionSheet {...busySheet.props} title="Busy" swipeDirection={null} enableBackPress={false}>
        <ActionItem title="Only Escape and back close it" directTranslation disabled />
      </ActionSheet>

      <PopUp
        {...popUp.props}
        title="Rename"
        footer={<CancelAndSave onSave={() => showError('Not saved')} onCancel={popUp.hide} />}
      >
        <TextInput title={AppStrings.SETTINGS_NAME} value={name} onChangeText={setName} />
        <FruitDropdown />
      </PopUp>
    </FormScreen>
  );
}
