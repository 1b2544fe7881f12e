import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FieldLabel } from '@/kit';
import { moved, ReorderList } from '@/kit/reorder';
import { MOST_OPTIONS, withNewOption, type PollOptionEntry } from './pollForm';
import { PollOption } from './PollOption';

interface Props {
  options: PollOptionEntry[];
  charLimit: number;
  allowEditing: boolean;
  canMove: boolean;
  /** Takes an updater, like `setState`: a row's own list may be outdated. */
  onChange: (edit: (options: PollOptionEntry[]) => PollOptionEntry[]) => void;
}

export function PollOptions({ options, charLimit, allowEditing, canMove, onChange }: Props) {
  const { translate } = useTranslation();

  const renderOption = ({ key, text: item }: PollOptionEntry, index: number) => (
    <PollOption
      item={item}
      index={index}
      charLimit={charLimit}
      allowEditing={allowEditing}
      onChangeText={text => onChange(list => list.map(option => (option.key === key ? { key, text } : option)))}
      onRemove={() => onChange(list => list.filter(option => option.key !== key))}
    />
  );

  return (
    <View style={styles.block}>
      <FieldLabel text={translate(AppStrings.NEW_POST_OPTIONS)} />
      <ReorderList
        items={options}
        keyOf={({ key }) => String(key)}
        nameOf={(_option, index) => translate(AppStrings.NEW_POST_POLL_OPTION, { index: index + 1 })}
        renderItem={renderOption}
        canDrag={() => canMove}
        onMove={(from, to) => onChange(list => moved(list, from, to))}
      />
      {allowEditing && options.length < MOST_OPTIONS && (
        <Button
          small
          icon="plus"
          title={AppStrings.NEW_POST_POLL_ADD_OPTION}
          buttonStyle={styles.add}
          onPress={() => onChange(withNewOption)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.sm }, add: { alignSelf: 'flex-end' } });
