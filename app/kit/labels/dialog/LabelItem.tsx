import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Label } from '@/foundation/records';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import type { PressHandler } from '../../base/usePressLock';
import { IconButton } from '../../buttons/IconButton';
import { Chip } from '../Chip';
import { LabelTextInput } from './LabelTextInput';

interface Props {
  label: Label;
  allLabels: readonly Label[];
  selected: boolean;
  onAddLabel: () => void;
  onEdit: (edited: Label) => unknown;
  onDelete: PressHandler;
}

/** One of the workspace's labels. The pencil turns the row into a field. */
export function LabelItem({ label, allLabels, selected, onAddLabel, onEdit, onDelete }: Props) {
  const { translate } = useTranslation();
  const [isEditing, setIsEditing] = useState(false);
  const named = (action: TextKey) => `${translate(action)}: ${label.name}`;

  if (isEditing) {
    return (
      <View style={styles.field}>
        <LabelTextInput
          label={label}
          allLabels={allLabels}
          onCancelEdit={() => setIsEditing(false)}
          onSubmit={typed => {
            setIsEditing(false);
            return onEdit({ ...label, ...typed });
          }}
        />
      </View>
    );
  }

  return (
    <View style={styles.row}>
      <View style={styles.addPlace}>
        {!selected && (
          <IconButton
            icon="plus"
            size={20}
            color="link"
            label={named(AppStrings.LABELS_ADD_LABEL)}
            onPress={onAddLabel}
          />
        )}
      </View>
      <View style={sharedStyles.fill}>
        <Chip text={label.name} backgroundColor={label.color} textColor="labelTextColor" />
      </View>
      <IconButton
        icon="pencil"
        size={18}
        color="textMuted"
        label={named(AppStrings.POST_ACTIONS_EDIT)}
        onPress={() => setIsEditing(true)}
      />
      <IconButton
        icon="trash"
        size={18}
        color="textMuted"
        label={named(AppStrings.PLACEHOLDERS_DELETE)}
        onPress={onDelete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.md, paddingVertical: spacing.xxs },
  addPlace: { width: TAP_TARGET },
  field: { paddingHorizontal: spacing.xl, paddingVertical: spacing.xs },
});
