import { use } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/foundation/icons';
import { postStateFilters, type PostFilters, type StateFilter } from '@/foundation/tables/postFilters';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CloseMenuContext, ContextMenu, ContextMenuList, Divider, FilterStatus, Text, Touchable } from '@/kit';
import { groupName, holdsState, memberName, stateGroups } from '../filter/choices';

export interface PostFilterStatusProps {
  filter: PostFilters;
  /** "See all filters". */
  onFilterPress: () => void;
  onFilterStateSelect: (state: StateFilter) => void;
}

/** Says what the tab is filtered to. Its menu reaches the groups of states; the rest is on the filter screen. */
export function PostFilterStatus({ filter, onFilterPress, onFilterStateSelect }: PostFilterStatusProps) {
  const { translate } = useTranslation();
  const subtitle = `${translate(filter.postType.text)} / ${memberName(translate, filter.member_id)}`;

  return (
    <ContextMenu
      trigger={<FilterStatus title={filter.state.longName ?? filter.state.name} subtitle={subtitle} />}
      triggerStyle={styles.trigger}
    >
      <ContextMenuList
        isTall
        items={stateGroups}
        renderItem={group => translate(groupName(group))}
        isSelected={group => holdsState(group, filter.state)}
        onSelect={group => onFilterStateSelect(postStateFilters[group][0])}
      />
      <Divider />
      <SeeAllFilters onPress={onFilterPress} />
    </ContextMenu>
  );
}

function SeeAllFilters({ onPress }: { onPress: () => void }) {
  const { translate } = useTranslation();
  const closeMenu = use(CloseMenuContext);
  const press = () => {
    closeMenu();
    onPress();
  };

  return (
    <Touchable role="menuitem" feedback="highlight" onPress={press} style={styles.seeAll}>
      <Text variant="menu" color="link" style={styles.seeAllText}>
        {translate(AppStrings.ANALYTICS_SEE_ALL_FILTERS)}
      </Text>
      <Icon name="arrowRight" size={18} color="link" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  trigger: { flex: 1, alignItems: 'stretch' },
  seeAll: {
    minHeight: TAP_TARGET + spacing.xs,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.lg,
  },
  seeAllText: { flex: 1 },
});
