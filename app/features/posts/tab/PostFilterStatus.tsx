import { StyleSheet } from 'react-native';
import { postStateFilters, type PostFilters, type StateFilter } from '@/foundation/tables/postFilters';
import { useTranslation } from '@/i18n';
import { ContextMenu, ContextMenuList, FilterStatus, SeeAllFilters } from '@/kit';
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
      <SeeAllFilters onPress={onFilterPress} />
    </ContextMenu>
  );
}

const styles = StyleSheet.create({ trigger: { alignItems: 'stretch' } });
