import { useAppSelector } from '@/core/hooks';
import type { MemberAccess, MemberUser } from '@/foundation/records';
import { selectedRoleOptions, shownAccountOptions, withRightToggled } from '@/foundation/rules/memberAccess';
import { filteredMembers, startingRights } from '@/foundation/rules/members';
import { AppStrings } from '@/i18n';
import { ContextMenuList, SearchDropdown, Text } from '@/kit';
import { AccessCard } from '../../memberAccess/AccessCard';
import { useChosenAccount } from '../chosenAccount';
import { Section } from '../Section';
import { usePicks } from '../usePicks';

const nameOf = ({ name, email }: MemberUser) => name || email;

interface Props {
  list: readonly MemberAccess[];
  onChange: (list: MemberAccess[]) => void;
}

/** The members who may work in the chosen account, and the menu that adds others of the workspace. */
export function MemberAccessList({ list, onChange }: Props) {
  const { account } = useChosenAccount();
  const members = useAppSelector(state => state.members.members?.members) ?? [];
  const menu = usePicks(filteredMembers(members, list) ?? [], list);

  const add = (user: MemberUser) => onChange([...list, { ...user, ...startingRights(account, user.role, members) }]);

  const remove = (member: MemberAccess) => {
    onChange(list.filter(other => other !== member));
    menu.putBack(member);
  };

  return (
    <>
      <Section title={AppStrings.SETTINGS_ADD_MEMBERS}>
        <SearchDropdown
          placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
          value={menu.text}
          onChangeText={menu.search}
          dropdown={
            <ContextMenuList
              items={menu.choices}
              renderItem={user => (
                <Text variant="body" numberOfLines={2}>
                  {nameOf(user)}
                </Text>
              )}
              dismissOnClick={false}
              onSelect={add}
            />
          }
        />
      </Section>
      {list.map(member => (
        <AccessCard
          key={member.id}
          subject={{ name: nameOf(member), picture: member.picture }}
          options={shownAccountOptions(member.role, selectedRoleOptions(member), account)}
          rights={member}
          onToggle={key => onChange(list.map(other => (other === member ? withRightToggled(member, key) : other)))}
          onRemovePress={() => remove(member)}
        />
      ))}
    </>
  );
}
