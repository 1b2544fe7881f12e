import { use, useEffect, useEffectEvent, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { Searchbar } from '../fields/Searchbar';
import { Indicator } from '../notices/Indicator';
import { CloseMenuContext } from './Menu';
import { rowRoles } from './rowRoles';

/** A fifth of the window, but at least three rows. It ends in half a row, which shows that there is more. */
const heightLimit = (windowHeight: number) =>
  (Math.max(3, Math.floor(windowHeight / 5 / TAP_TARGET - 0.5)) + 0.5) * TAP_TARGET;
const TALL_HEIGHT_LIMIT = 8.5 * TAP_TARGET;

interface Props<Item> {
  /** Without a list, nothing shows below the search field. */
  items: readonly Item[] | null | undefined;
  /** The content of a row, which is pressed as a whole. A string shows as a plain row. */
  renderItem: (item: Item) => ReactNode;
  /** `index` is the item's place in the list that shows. */
  onSelect: (item: Item, index: number) => void;
  /** Tells screen readers what is chosen. Where a choice closes the menu, the chosen row also gets a tick. */
  isSelected?: (item: Item) => boolean;
  /** False keeps the menu open for several choices. */
  dismissOnClick?: boolean;
  /** Shows more rows at a time, for a screen with room to spare. */
  isTall?: boolean;
  /** Opens scrolled to the selected row. Only for a list without header or search whose rows are one line each. */
  opensAtSelected?: boolean;
  header?: ReactElement;
  footer?: ReactElement;
  /** Adds a search field, which filters for the items whose `common` begins with its text. */
  hasSearch?: boolean;
  /** Replaces the list's own search: gets each text, first an empty one at the opening, to fill `customSearchItems`. */
  setCustomSearch?: (term: string) => void;
  customSearchItems?: readonly Item[];
  hasLoading?: boolean;
  /** The text of an empty list. With `setCustomSearch` it shows only once something has been typed. */
  customEmptySearchText?: TextKey;
}

function beginsWith(item: unknown, term: string) {
  const common = typeof item === 'object' && item !== null && 'common' in item ? item.common : undefined;
  return typeof common === 'string' && common.toLowerCase().startsWith(term.toLowerCase());
}

/** With a few rows above it, and never so far that the list would end before the menu does. */
const scrolledTo = (row: number, rows: number) => ({
  initialScrollIndex: Math.max(0, Math.min(row - 3, rows - 8)),
  getItemLayout: (_items: unknown, index: number) => ({ length: TAP_TARGET, offset: index * TAP_TARGET, index }),
});

/** The usual content of a menu. It draws only the rows near the visible ones, so a list of hundreds opens quickly. */
export function ContextMenuList<Item>(props: Props<Item>) {
  const { items, renderItem, onSelect, isSelected, dismissOnClick = true, hasSearch, setCustomSearch } = props;
  const { translate } = useTranslation();
  const { height } = useWindowDimensions();
  const closeMenu = use(CloseMenuContext);
  const list = useRef<FlatList<Item>>(null);
  const [term, setTerm] = useState('');

  const reportTerm = useEffectEvent((text: string) => setCustomSearch?.(text));
  useEffect(() => reportTerm(term), [term]);

  useEffect(() => {
    const timer = setTimeout(() => list.current?.flashScrollIndicators(), 100);
    return () => clearTimeout(timer);
  }, []);

  const found = term && !setCustomSearch ? items?.filter(item => beginsWith(item, term)) : items;
  const shown = (hasSearch && props.customSearchItems) || found;
  const isAwaitingTerm = setCustomSearch !== undefined && term === '';
  const emptyText = isAwaitingTerm ? AppStrings.PLACEHOLDERS_TYPE_TO_SEARCH : props.customEmptySearchText;
  const checkRole = dismissOnClick ? rowRoles.one : rowRoles.many;

  const renderRow = ({ item, index }: { item: Item; index: number }) => {
    const content = renderItem(item);
    const isChosen = isSelected?.(item);
    return (
      <Touchable
        role={isSelected ? checkRole : 'menuitem'}
        aria-checked={isChosen}
        feedback="highlight"
        style={styles.row}
        onPress={() => {
          onSelect(item, index);
          if (dismissOnClick) closeMenu();
        }}
      >
        <View style={sharedStyles.fill}>
          {typeof content === 'string' ? <Text variant="body">{content}</Text> : content}
        </View>
        {isChosen && dismissOnClick && <Icon name="check" size={18} color="link" strokeWidth={2.4} />}
      </Touchable>
    );
  };

  return (
    <>
      {hasSearch && (
        <Searchbar
          placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
          value={term}
          onChangeText={setTerm}
          style={styles.search}
        />
      )}
      {items && props.hasLoading && <Indicator size={24} style={styles.note} />}
      {items && !props.hasLoading && (
        <FlatList
          ref={list}
          data={shown}
          renderItem={renderRow}
          keyExtractor={(_item, index) => String(index)}
          {...(props.opensAtSelected &&
            scrolledTo(
              items.findIndex(item => isSelected?.(item)),
              items.length,
            ))}
          ListHeaderComponent={props.header}
          ListFooterComponent={props.footer}
          ListEmptyComponent={
            <Text color="textMuted" align="center" style={styles.note}>
              {translate(emptyText ?? AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND)}
            </Text>
          }
          persistentScrollbar
          bounces={false}
          keyboardShouldPersistTaps="always"
          style={{ maxHeight: props.isTall ? TALL_HEIGHT_LIMIT : heightLimit(height) }}
          contentContainerStyle={styles.rows}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: { margin: spacing.xs, marginBottom: 0 },
  rows: { padding: spacing.xs },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: TAP_TARGET,
    paddingHorizontal: spacing.md,
    borderRadius: radii.md,
  },
  note: { margin: spacing.lg },
});
