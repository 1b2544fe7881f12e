import { useState } from 'react';
import { View } from 'react-native';
import { showSuccess } from '@/foundation/banners';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import {
  ActionItem,
  Chip,
  FormScreen,
  LabelsList,
  NavigationHeaderButton,
  NavigationHeaderButtonsView,
  PostText,
  Radio,
  Switch,
  SwitchRow,
  WorkspaceHeaderButton,
} from '../..';
import { sampleLabels, samplePostText, toggled } from '../samples';
import { Specimen } from '../Specimen';

export function OptionsSection() {
  const [isMilitary, setIsMilitary] = useState(true);
  const [isOn, setIsOn] = useState(false);
  const [labels, setLabels] = useState(sampleLabels);
  const [selectedIds, setSelectedIds] = useState([1]);

  return (
    <FormScreen>
      <Specimen name="Header buttons" inRow>
        <NavigationHeaderButtonsView label="Workspace">
          <WorkspaceHeaderButton />
        </NavigationHeaderButtonsView>
        <NavigationHeaderButtonsView label="Filter">
          <NavigationHeaderButton icon="listFilter" tintColor="link" />
        </NavigationHeaderButtonsView>
        <NavigationHeaderButtonsView label="More" disabled>
          <NavigationHeaderButton icon="ellipsis" />
        </NavigationHeaderButtonsView>
      </Specimen>
      <Specimen name="Radio">
        <View role="radiogroup" aria-label="Clock">
          <Radio text={AppStrings.SETTINGS_24_HR_FORMAT} isChecked={isMilitary} onPress={() => setIsMilitary(true)} />
          <Radio text={AppStrings.SETTINGS_12_HR_FORMAT} isChecked={!isMilitary} onPress={() => setIsMilitary(false)} />
          <Radio text="Sundial" helper="(by day only)" noTranslation isChecked={false} disabled />
        </View>
      </Specimen>
      <Specimen name="Switch">
        <SwitchRow
          text={AppStrings.SETTINGS_SYNC_POSTS}
          description={AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER}
          value={isOn}
          onValueChange={setIsOn}
        />
        <View style={[sharedStyles.row, { gap: 16 }]}>
          <Switch label="The opposite" value={!isOn} onChange={() => setIsOn(!isOn)} />
          <Switch label="Disabled" value disabled />
        </View>
      </Specimen>
      <Specimen name="LabelsList">
        <LabelsList
          labels={labels}
          selectedLabelsIds={selectedIds}
          onLabelPress={({ id }) => setSelectedIds(toggled(selectedIds, id))}
        />
        <LabelsList
          title={AppStrings.MEDIA_LABELS}
          labels={labels}
          canAdd
          onAddNewPress={() => setLabels(sampleLabels)}
          onRemove={position => setLabels(labels.filter((_, index) => index !== position))}
        />
        <Chip text={AppStrings.PLACEHOLDERS_DONE} hasTranslation />
      </Specimen>
      <Specimen name="PostText">
        <PostText text={samplePostText} onClick={({ name, id }) => showSuccess(`${name} has the id ${id}`)} />
      </Specimen>
      <Specimen name="PostText in a row">
        <PostText text={samplePostText} numberOfLines={2} linkDefault={false} />
      </Specimen>
      <Specimen name="ActionItem">
        <View>
          <ActionItem icon="check" title={AppStrings.PLACEHOLDERS_SAVE} />
          <ActionItem icon="send" title={AppStrings.PLACEHOLDERS_NEXT} disabled />
          <ActionItem icon="trash" title={AppStrings.PLACEHOLDERS_DELETE} destructive />
        </View>
      </Specimen>
    </FormScreen>
  );
}
