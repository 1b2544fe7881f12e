import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { PostInsight } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, IconButton, type ShownAccount } from '@/kit';
import { FigureRow } from '../lists/FigureRow';
import { headlineFigures } from './headlineFigures';
import { PostSummary } from './PostSummary';

interface Props {
  item: PostInsight;
  /** Who published it: an own account or a competitor. */
  account: ShownAccount | undefined;
  onPostPress: () => void;
  onMorePress?: () => void;
}

export function PostInsightsItem({ item, account, onPostPress, onMorePress }: Props) {
  const { translate } = useTranslation();
  const mayAct = useAppSelector(state => state.users.userProfile?.post_actions);

  return (
    <Card holdsControls testID={`insight ${item.id}`} onPress={onPostPress}>
      <PostSummary post={item} account={account} showsLinkPicture>
        {onMorePress && mayAct && (
          <IconButton
            icon="ellipsis"
            color="textMuted"
            label={translate(AppStrings.APP_MORE_ACTIONS)}
            onPress={onMorePress}
            style={styles.more}
          />
        )}
      </PostSummary>
      <FigureRow figures={headlineFigures(item)} />
    </Card>
  );
}

const styles = StyleSheet.create({ more: { margin: -spacing.md } });
