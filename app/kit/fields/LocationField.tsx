import { View } from 'react-native';
import { getLocations } from '@/core/actions/locations';
import { useAppDispatch } from '@/core/hooks';
import { failed, wentThrough } from '@/core/request';
import { Icon } from '@/foundation/icons';
import type { Id, Network, Place } from '@/foundation/records';
import { radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { IconButton } from '../buttons/IconButton';
import { ContextMenuList } from '../menus/ContextMenuList';
import { SearchDropdown } from '../menus/SearchDropdown';
import { LocationOptionItem } from '../options/LocationOptionItem';
import { useSearch } from './useSearch';

const SEARCH_DELAY = 800;

interface Props {
  /** The network whose places are searched. */
  provider: Network;
  /** The account, or the network, that the place is for. */
  searchingFor: Id;
  value: Place | null | undefined;
  onChange: (place: Place | null) => void;
}

/** The chosen place, or the search for one. It offers only what its own latest search found, never the store's list. */
export function LocationField({ provider, searchingFor, value, onChange }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const styles = useStyles();
  const search = useSearch({
    delay: SEARCH_DELAY,
    ask: async term => {
      const result = await dispatch(getLocations(provider, term, searchingFor));
      if (wentThrough(result)) return result.payload.data;
      return failed(result) ? null : [];
    },
  });

  if (value) {
    return (
      <View style={styles.chosen}>
        <Icon name="mapPin" color="link" />
        <Text variant="body" numberOfLines={1} style={sharedStyles.fill}>
          {value.name}
        </Text>
        <IconButton
          icon="x"
          size={20}
          color="textMuted"
          label={translate(AppStrings.APP_REMOVE_NAME, { name: value.name })}
          onPress={() => onChange(null)}
        />
      </View>
    );
  }

  return (
    <SearchDropdown
      placeholder={AppStrings.NEW_POST_SEARCH_BY_LOCATION_OR_ID}
      value={search.text}
      onChangeText={search.setText}
      dropdown={
        search.text !== '' && (
          <ContextMenuList
            items={search.answer ?? []}
            hasLoading={search.isSearching}
            // The banner is soon gone, and a failure must not look like an empty result.
            customEmptySearchText={search.answer === null ? AppStrings.APP_REQUEST_FAILED : undefined}
            renderItem={place => <LocationOptionItem location={place} />}
            onSelect={place => {
              search.setText('');
              onChange(place);
            }}
          />
        )
      }
    />
  );
}

const useStyles = themedStyles(colors => ({
  chosen: {
    paddingLeft: spacing.md,
    borderRadius: radii.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    backgroundColor: colors.surface,
  },
}));
