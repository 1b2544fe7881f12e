import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { showError } from '@/foundation/banners';
import type { Label } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../../base/Text';
import { CancelAndSave } from '../../buttons/CancelAndSave';
import { IconButton } from '../../buttons/IconButton';
import { Row } from '../../layout/Row';
import { LayerContent } from '../../overlays/LayerContent';
import { PopUp } from '../../overlays/PopUp';
import { LabelsList, type ChosenLabel } from '../LabelsList';
import { type LabelFieldHandle, LabelTextInput } from './LabelTextInput';
import { ManageLabels } from './ManageLabels';

interface DialogProps {
  /** Only changes the title. */
  editMode?: boolean;
  selectedLabels: readonly ChosenLabel[] | null | undefined;
  /** No more can be added beyond this, but a longer list that is handed in can still be saved. */
  maximumAllowedLabels: number;
  /** The caller closes the pop-up, here and in `onCancel`. */
  onSave: (labels: ChosenLabel[]) => unknown;
  onCancel: () => void;
}

interface AddLabelProps extends DialogProps {
  isVisible: boolean;
  onHidden?: () => void;
}

const titleOf = (editMode?: boolean) => (editMode ? AppStrings.LABELS_EDIT_LABELS : AppStrings.LABELS_ADD_LABEL);

/** The pop-up in which the labels of a post or a media item are chosen. Saving the choice is up to the caller. */
export function AddLabel({ isVisible, onHidden, ...dialog }: AddLabelProps) {
  const { translate } = useTranslation();
  const label = translate(titleOf(dialog.editMode));
  return (
    <PopUp isVisible={isVisible} label={label} hasOwnScroll style={styles.bare} onHidden={onHidden}>
      <Dialog {...dialog} />
    </PopUp>
  );
}

function Dialog({ editMode, selectedLabels, maximumAllowedLabels, onSave, onCancel }: DialogProps) {
  const { translate } = useTranslation();
  const allLabels = useAppSelector(state => state.labels.labels);
  const [picked, setPicked] = useState(selectedLabels ?? []);
  const [hasJustAdded, setHasJustAdded] = useState(false);
  const [isManaging, setIsManaging] = useState(false);
  const field = useRef<LabelFieldHandle>(null);

  // The chosen labels as the workspace has them now: a colleague may have renamed one.
  const chosen = picked.map(label => allLabels?.find(saved => sameId(saved.id, label.id)) ?? label);
  const isFull = chosen.length >= maximumAllowedLabels;

  const add = (label: ChosenLabel) => {
    setPicked([...picked, label]);
    setHasJustAdded(true);
  };

  const removeAt = (position: number) => {
    setPicked(picked.filter((_, index) => index !== position));
    setHasJustAdded(false);
  };

  const pick = (label: Label) => {
    if (isFull) return showError(translate(AppStrings.LABELS_MAXIMUM_LABELS));
    add(label);
    setIsManaging(false);
  };

  // A name that was typed but not yet submitted counts too.
  const save = () => {
    const typed = field.current?.unsubmitted();
    onSave(typed ? [...chosen, typed] : chosen);
  };

  return (
    <>
      <View style={[styles.head, isManaging && styles.headWithBack]}>
        {isManaging && (
          <IconButton
            icon="arrowLeft"
            label={translate(AppStrings.PLACEHOLDERS_BACK)}
            onPress={() => setIsManaging(false)}
          />
        )}
        <Text variant="title" role="heading" style={sharedStyles.fill}>
          {translate(isManaging ? AppStrings.LABELS_MANAGE_LABELS : titleOf(editMode))}
        </Text>
      </View>
      {isManaging ? (
        <ManageLabels
          isChosen={label => picked.some(({ id }) => sameId(id, label.id))}
          onAddLabel={pick}
          onDeleted={label => setPicked(held => held.filter(({ id }) => !sameId(id, label.id)))}
        />
      ) : (
        <LayerContent style={styles.content} footer={<CancelAndSave onSave={save} onCancel={onCancel} />}>
          <LabelTextInput ref={field} allLabels={allLabels} disabled={isFull} onSubmit={add} />
          {chosen.length > 0 && (
            <LabelsList
              labels={chosen}
              showsEnd={hasJustAdded}
              onRemove={removeAt}
              style={sharedStyles.edgeToEdge}
              contentContainerStyle={styles.chipRow}
            />
          )}
          <Row icon="tag" title={AppStrings.LABELS_MANAGE_LABELS} chevron onPress={() => setIsManaging(true)} />
        </LayerContent>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bare: { padding: 0, gap: 0 },
  head: {
    minHeight: TAP_TARGET,
    marginTop: spacing.md,
    marginBottom: spacing.xs,
    paddingHorizontal: spacing.xl,
    flexDirection: 'row',
    alignItems: 'center',
  },
  headWithBack: { paddingLeft: spacing.md },
  content: { paddingHorizontal: spacing.xl, gap: spacing.sm },
  chipRow: { paddingHorizontal: spacing.xl },
});
