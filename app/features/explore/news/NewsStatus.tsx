import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { Icon } from '@/foundation/icons';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate, Touchable } from '@/kit';
import { StatusLine } from '../CardGrid';
import { getLatestNewsFilters } from './selectors';

export function SelectedLatestNewsFilters() {
  const { translate } = useTranslation();
  const { country, category } = useAppSelector(getLatestNewsFilters);
  return <StatusLine title={`${translate(country.selected.name)} · ${translate(category.selected.name)}`} />;
}

/** Opens the query in its form. */
export function SelectedQuery() {
  const { translate } = useTranslation();
  const query = useAppSelector(state => state.explore.selectedQuery);
  if (!query) return <StatusLine />;
  const note = query.isSaved === false ? translate(AppStrings.NEWS_UNSAVED_QUERY) : undefined;

  return (
    <Touchable
      aria-label={`${translate(AppStrings.NEWS_EDIT_QUERY)}: ${[query.name, note].filter(Boolean).join(', ')}`}
      onPress={() => navigate('CreateQueryScreen', { query })}
      style={styles.target}
    >
      <StatusLine title={query.name} note={note}>
        <Icon name="pencil" size={20} color="textMuted" />
      </StatusLine>
    </Touchable>
  );
}

const styles = StyleSheet.create({ target: { paddingRight: spacing.md } });
