import { StyleSheet } from 'react-native';
import type { Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Card, PopUp } from '@/kit';
import { NoteField } from '../notes/NoteField';

interface Props {
  isVisible: boolean;
  onHidden?: () => void;
  post: Post;
  reason: string;
  onReasonChange: (reason: string) => void;
  onCancel: () => void;
  onDecline: () => unknown;
}

/** The pop-up in which a member says why. */
export function DeclinePost({ post, reason, onReasonChange, onCancel, onDecline, ...popUp }: Props) {
  const { translate } = useTranslation();
  const footer = (
    <CancelAndSave
      saveTitle={AppStrings.PLACEHOLDERS_DECLINE}
      canSave={reason !== ''}
      onSave={onDecline}
      onCancel={onCancel}
    />
  );

  return (
    <PopUp {...popUp} title={translate(AppStrings.POST_DETAILS_DECLINE_POST)} footer={footer}>
      <Card kind="outlined" style={styles.field}>
        <NoteField postId={post.id} value={reason} onTextChange={onReasonChange} />
      </Card>
    </PopUp>
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: spacing.md, paddingVertical: spacing.xs } });
