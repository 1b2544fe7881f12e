import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import type { NotificationRecord } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, Row, Text, Thumbnail } from '@/kit';
import { openNotification } from './openNotification';

interface Props {
  notification: NotificationRecord;
  now: number;
  /** Also called by the button at the row's end, since a keyboard has no long press. */
  onLongPress: (notification: NotificationRecord) => void;
}

export function Notification({ notification, now, onLongPress }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const time = useTime();
  const { title, description, thumbnail } = notification.details ?? {};
  const showOptions = () => onLongPress(notification);

  return (
    <Row
      inset
      noTranslation
      testID={`notification ${notification.id}`}
      title={title}
      left={thumbnail ? <Thumbnail picture={thumbnail} size={40} /> : undefined}
      onPress={() => dispatch(openNotification(notification))}
      onLongPress={showOptions}
      control={
        <IconButton
          icon="ellipsis"
          size={18}
          color="textMuted"
          label={translate(AppStrings.APP_OPTIONS_OF_NAME, { name: title })}
          onPress={showOptions}
          style={styles.options}
        />
      }
    >
      {description ? (
        <Text color="textMuted" numberOfLines={2}>
          {description}
        </Text>
      ) : null}
      <Text variant="caption" style={styles.age}>
        {time.ago(notification.created_at, now)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  age: { marginVertical: spacing.xxs },
  options: { marginRight: -spacing.md },
});
