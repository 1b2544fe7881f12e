import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { locationSetCustomizing, newPostSetLocations, takesLocation } from '@/features/composer-state';
import type { SelectedAccount } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import { CheckboxWithText, LocationField, Text } from '@/kit';
import { AccountRow } from '../fields/AccountRow';
import { LeftOutAccounts } from '../fields/AccountStrips';
import { OptionSheet, SheetForm, type FormProps, type SheetProps } from '../fields/OptionSheet';
import { useAccountsFor } from '../fields/useAccountsFor';
import { LocationGroupItem } from './LocationGroupItem';
import { groupsOf, withAccountPlace, withGroupPlace, withGroupsApplied, withOwnPlace, type Places } from './places';

/** The sheet that gives the post a place: one for each group of networks, or one for each account. */
export function Locations(sheet: SheetProps) {
  return (
    <OptionSheet {...sheet} title={AppStrings.NEW_POST_LOCATIONS}>
      <LocationsForm onClose={sheet.onHide} />
    </OptionSheet>
  );
}

function LocationsForm({ onClose }: FormProps) {
  const dispatch = useAppDispatch();
  const { locations, groupedLocations, customizingLocation, selectedProviders } = useAppSelector(
    state => state.newPost,
  );
  const { eligible, others } = useAccountsFor(takesLocation);
  const [places, setPlaces] = useState<Places>({ locations, groupedLocations });
  const hasChoice = eligible.length > 1;

  const onCustomizePress = () => {
    if (customizingLocation) setPlaces(withGroupsApplied(places, eligible));
    dispatch(locationSetCustomizing());
  };

  const onSave = () => {
    dispatch(newPostSetLocations(places.locations, places.groupedLocations));
    onClose();
  };

  const renderAccount = (account: SelectedAccount) => (
    <AccountRow key={account.id} account={account}>
      <LocationField
        provider={account.provider}
        searchingFor={account.id}
        value={places.locations[account.id]}
        onChange={place => setPlaces(withAccountPlace(places, account, place))}
      />
    </AccountRow>
  );

  return (
    <SheetForm onSave={onSave} onCancel={onClose}>
      {hasChoice && <CustomLocationView isCustom={customizingLocation} onCustomizePress={onCustomizePress} />}
      {hasChoice && !customizingLocation
        ? groupsOf(selectedProviders).map(({ group, providers }) => (
            <Fragment key={group}>
              <LocationGroupItem providers={providers}>
                <LocationField
                  provider={group}
                  searchingFor={group}
                  value={places.groupedLocations[group]}
                  onChange={place => setPlaces(withGroupPlace(places, eligible, group, place))}
                />
              </LocationGroupItem>
              {withOwnPlace(places, eligible, group).map(renderAccount)}
            </Fragment>
          ))
        : eligible.map(renderAccount)}
      <LeftOutAccounts notice={AppStrings.NEW_POST_LOCATIONS_NON_ELIGIBLE} accounts={others} />
    </SheetForm>
  );
}

function CustomLocationView({ isCustom, onCustomizePress }: { isCustom: boolean; onCustomizePress: () => void }) {
  const { translate } = useTranslation();
  return (
    <View>
      <CheckboxWithText
        text={AppStrings.NEW_POST_USE_A_CUSTOM_LOCATION}
        checked={isCustom}
        onPress={onCustomizePress}
      />
      {!isCustom && <Text color="textMuted">{translate(AppStrings.NEW_POST_SAME_LOCATION_APPLIED)}</Text>}
    </View>
  );
}
