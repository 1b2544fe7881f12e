import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { defaultPostsFilters, postTypeList, type PostFilters } from '@/foundation/tables/postFilters';
import { AppStrings, useTranslation } from '@/i18n';
import { Choices, Divider, FilterForm, FoldingGroup, SwitchRow, type RouteProps } from '@/kit';
import { afterTap, memberChoices, memberName, stateGroups } from './choices';
import { readShowTimeslots, storeShowTimeslots } from './showTimeslots';
import { StateGroup } from './StateGroup';

/** Nothing that is chosen here counts before Apply or Reset. */
export function FilterScreen({ route: { params }, navigation }: RouteProps<'FilterScreen'>) {
  const { translate } = useTranslation();
  const members = useAppSelector(state => state.members.members);
  const [filter, setFilter] = useState(params.filter);
  const [showTimeslots, setShowTimeslots] = useState(true);
  const { state, postType, member_id } = filter;

  useEffect(() => void readShowTimeslots().then(setShowTimeslots), []);

  const handBack = async (chosen: PostFilters, showsTimeslots: boolean) => {
    // First, since the tab reads the switch when it gets the filter.
    await storeShowTimeslots(showsTimeslots);
    params.onFilterSelected(chosen);
    if (navigation.isFocused()) navigation.goBack();
  };

  const stateTitle = translate(AppStrings.POST_DETAILS_POST_STATE);
  const typeTitle = translate(AppStrings.POST_DETAILS_POST_TYPE);
  const membersTitle = translate(AppStrings.NAVIGATION_MEMBERS);

  return (
    <FilterForm
      resetTitle={AppStrings.PLACEHOLDERS_RESET_TO_DEFAULTS}
      onReset={() => handBack(defaultPostsFilters, true)}
      onApply={() => handBack(filter, showTimeslots)}
    >
      <FoldingGroup startsOpen title={stateTitle}>
        <View role="radiogroup" aria-label={stateTitle}>
          {stateGroups.map(group => (
            <StateGroup
              key={group}
              group={group}
              chosen={state}
              onTap={entry => setFilter({ ...filter, state: afterTap(state, entry) })}
            />
          ))}
        </View>
      </FoldingGroup>
      <FoldingGroup title={typeTitle} summary={translate(postType.text)}>
        <Choices
          label={typeTitle}
          items={postTypeList}
          textOf={({ text }) => translate(text)}
          isChosen={({ key }) => key === postType.key}
          onChoose={type => setFilter({ ...filter, postType: type })}
        />
      </FoldingGroup>
      <FoldingGroup title={membersTitle} summary={memberName(translate, member_id)}>
        <Choices
          label={membersTitle}
          items={memberChoices(members)}
          textOf={member => memberName(translate, member)}
          isChosen={({ key }) => key === member_id.key}
          onChoose={member => setFilter({ ...filter, member_id: member })}
        />
      </FoldingGroup>
      <Divider />
      <SwitchRow text={AppStrings.CALENDAR_SHOW_TIMESLOT} value={showTimeslots} onValueChange={setShowTimeslots} />
    </FilterForm>
  );
}
