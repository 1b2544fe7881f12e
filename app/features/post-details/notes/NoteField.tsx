import { useEffect, useEffectEvent, useRef, useState, type ComponentProps } from 'react';
import { useAppSelector } from '@/core/hooks';
import { succeeded, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { getMentionsForPostMembers, MentionInput, MentionSuggestion, SuggestionPanel } from '@/features/text-editor';
import type { Id, Person } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, useTranslation } from '@/i18n';

type Props = Omit<ComponentProps<typeof MentionInput>, 'placeholder' | 'renderSuggestions'> & { postId: Id };

/** The line for a note or a reason, in which the members who see the post can be mentioned. */
export function NoteField({ postId, ...input }: Props) {
  const { translate } = useTranslation();
  const { send } = useFormWorkspace();
  const [members, setMembers] = useState<Person[]>();
  const isAsked = useRef(false);

  const loadMembers = async () => {
    if (isAsked.current) return;
    isAsked.current = true;
    const result = await send(getMentionsForPostMembers(postId));
    // The next "@" asks again.
    if (!wentThrough(result)) isAsked.current = false;
    setMembers(succeeded(result) ? result.payload.data : []);
  };

  return (
    <MentionInput
      {...input}
      placeholder={translate(AppStrings.POST_DETAILS_LEAVE_A_NOTE_OR_COMMENT, {
        name: translate(AppStrings.POST_DETAILS_NOTE),
        or: translate(AppStrings.POST_DETAILS_OR_AT_SOMEONE),
      })}
      renderSuggestions={(keyword, choose) => (
        <MentionMembers members={members} keyword={keyword} onShown={loadMembers} onMentionSelected={choose} />
      )}
    />
  );
}

interface MembersProps {
  /** None until they are loaded. */
  members: Person[] | undefined;
  keyword: string;
  onShown: () => unknown;
  onMentionSelected: (member: Person) => void;
}

function MentionMembers({ members, keyword, onShown, onMentionSelected }: MembersProps) {
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const reportShown = useEffectEvent(onShown);
  useEffect(() => void reportShown(), []);

  const found = members?.filter(
    ({ id, name }) => !sameId(id, userId) && name?.toLowerCase().includes(keyword.toLowerCase()),
  );
  if (found?.length === 0) return null;
  return (
    <SuggestionPanel loading={!found}>
      {found?.map(member => (
        <MentionSuggestion key={member.id} mention={member} suggestionPress={onMentionSelected} />
      ))}
    </SuggestionPanel>
  );
}
