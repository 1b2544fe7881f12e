import type { ReactNode } from 'react';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ContextMenuList, Dropdown, IconButton } from '@/kit';
import { useServiceSearch, type ServiceSearch } from '../useServiceSearch';

interface Props<Entry> extends Pick<ServiceSearch<Entry>, 'ask'> {
  /** The name for screen readers. */
  label: TextKey;
  placeholder: TextKey;
  chosen: Entry | undefined;
  /** Shows in the field in place of the chosen one's name. */
  face?: ReactNode;
  renderItem: (entry: Entry) => ReactNode;
  /** Gets nothing when the choice is cleared. */
  onChoose: (entry?: Entry) => void;
}

/** A field whose menu searches the service for the one record to choose. */
export function SearchChoice<Entry extends { name: string }>(props: Props<Entry>) {
  const { label, placeholder, ask, chosen, face, renderItem, onChoose } = props;
  const { translate } = useTranslation();
  const search = useServiceSearch({ delay: 500, ask, showsAllErrors: true });

  return (
    <Dropdown
      noTranslation
      mode="outlined"
      label={translate(label)}
      placeholder={placeholder}
      value={chosen?.name}
      customTrigger={face}
      customActionRender={
        chosen && (
          <IconButton
            icon="x"
            size={18}
            color="textMuted"
            label={translate(AppStrings.APP_REMOVE_NAME, { name: chosen.name })}
            onPress={() => onChoose()}
          />
        )
      }
      dropdown={
        <ContextMenuList
          hasSearch
          items={search.results ?? []}
          hasLoading={search.isSearching}
          // An emptied field keeps the last results.
          setCustomSearch={text => (text ? search.setText(text) : search.setTextQuietly(text))}
          customEmptySearchText={
            search.hasFailed ? AppStrings.APP_REQUEST_FAILED : AppStrings.NEW_POST_NO_OPTIONS_TO_SELECT
          }
          renderItem={renderItem}
          onSelect={entry => onChoose(entry)}
        />
      }
    />
  );
}
