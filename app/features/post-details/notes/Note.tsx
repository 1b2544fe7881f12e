import { StyleSheet, View } from 'react-native';
import { Icon, type IconProps } from '@/foundation/icons';
import type { Note as NoteRecord, Person } from '@/foundation/records';
import { sharedStyles, spacing } from '@/foundation/theme';
import { useNow, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, PostText, Spoken, Text } from '@/kit';
import { EntryHead } from '../conversation/EntryHead';
import { noteTypes } from './notes';

const reasonIcons: Partial<Record<string, Pick<IconProps, 'name' | 'color'>>> = {
  [noteTypes.approved]: { name: 'circleCheck', color: 'successText' },
  [noteTypes.declined]: { name: 'circleX', color: 'errorText' },
  [noteTypes.changed]: { name: 'refreshCw', color: 'warningText' },
};

interface Props {
  note: NoteRecord;
  /** None for somebody who has left the workspace. */
  author: Person | undefined;
  isBeingEdited: boolean;
  /** Only for a note that the user may change. */
  onMenuPress: (() => void) | undefined;
}

/** What a member wrote, or the service's line about a decision. A decline has both. */
export function Note({ note, author, isBeingEdited, onMenuPress }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const now = useNow();
  const hasText = !note.automatic_text || note.reason === noteTypes.declined;
  const icon = reasonIcons[note.reason ?? ''];
  const unread = !note.read && (
    <Spoken text={translate(AppStrings.POST_DETAILS_UNREAD)}>
      <Icon name="circleDot" size={10} color="primary" filled />
    </Spoken>
  );

  return (
    <View testID={`note ${note.id}`} style={styles.note}>
      {note.automatic_text ? (
        <View style={styles.automatic}>
          {icon && <Icon {...icon} size={18} />}
          <Text variant="tags" style={sharedStyles.fill}>
            {note.automatic_text}
            {!hasText && <Text variant="caption">{` • ${time.ago(note.created_at, now)}`}</Text>}
          </Text>
          {!hasText && unread}
        </View>
      ) : null}
      {hasText && (
        <Card kind="quiet" chosen={isBeingEdited} style={styles.card}>
          <EntryHead author={author} createdAt={note.created_at} mark={unread} onMenuPress={onMenuPress} />
          <PostText
            variant="body"
            text={note.text}
            innerTextChildren={
              note.edited && <Text variant="caption">{translate(AppStrings.POST_DETAILS_EDITED)}</Text>
            }
          />
        </Card>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { gap: spacing.sm },
  automatic: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.md },
  card: { padding: spacing.md, gap: spacing.sm },
});
