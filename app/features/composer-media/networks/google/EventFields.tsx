import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateGoogleDetails } from '@/features/composer-state';
import { Icon } from '@/foundation/icons';
import { sharedStyles, spacing } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, type TextKey } from '@/i18n';
import { TextInput, useOverlay } from '@/kit';
import { DateTimePicker } from '@/kit/dateTime';
import { boundsOf, type Edge } from './eventDates';
import { DetailField } from './fields';

/** The title and the dates of an event or an offer. */
export function EventFields({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <DetailField name="title" title={AppStrings.NEW_POST_EVENT_TITLE} />
      <DateContainer />
    </View>
  );
}

function DateContainer() {
  return (
    <View style={styles.dates}>
      <DateField edge="start" title={AppStrings.NEW_POST_START_DATE} />
      <DateField edge="end" title={AppStrings.NEW_POST_END_DATE} />
    </View>
  );
}

function DateField({ edge, title }: { edge: Edge; title: TextKey }) {
  const dispatch = useAppDispatch();
  const time = useTime();
  const details = useAppSelector(state => getVersion(state, 'google').details);
  const lastScheduled = useAppSelector(state => state.newPost.newPostLastScheduledDate);
  const picker = useOverlay<ReturnType<typeof boundsOf>>();
  const stored = details?.[edge];

  const confirm = (instant: number) => {
    picker.hide();
    dispatch(newPostUpdateGoogleDetails(edge, time.isoWithOffset(instant), true));
  };

  return (
    <>
      <TextInput
        title={title}
        value={stored && time.localizeDate(stored, dateFormat.dateFormat)}
        left={<Icon name="calendar" size={18} color="textMuted" />}
        onPress={() => picker.open(boundsOf(edge, details, Date.now()))}
        style={sharedStyles.fill}
      />
      <DateTimePicker
        {...picker.value}
        mode="datetime"
        isVisible={picker.isVisible}
        date={stored ?? lastScheduled}
        onConfirm={confirm}
        onCancel={picker.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({ dates: { flexDirection: 'row', gap: spacing.md } });
