import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { Label } from '@/foundation/records';
import { labelsColorPalette } from '@/foundation/tables/labels';
import { radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '../../buttons/IconButton';
import { TextInput } from '../../fields/TextInput';
import { Strip } from '../../scrolling/Strip';
import { ColorDot } from './ColorDot';

export interface LabelFieldHandle {
  /** The new label that stands in the field and was not submitted. */
  unsubmitted(): Pick<Label, 'name' | 'color'> | undefined;
}

interface Props {
  ref?: Ref<LabelFieldHandle>;
  /** The label that is edited. Without one, the field makes new ones. */
  label?: Label;
  /** The workspace's labels. A name that one of them already has isn't submitted. */
  allLabels: readonly Label[] | undefined;
  disabled?: boolean;
  onSubmit: (typed: Pick<Label, 'name' | 'color'>) => unknown;
  onCancelEdit?: () => void;
}

/** A label's name, with a dot that opens the colours. */
export function LabelTextInput({ ref, label, allLabels, disabled, onSubmit, onCancelEdit }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  // Undefined until the user types: an edited label's own name must not count as taken when only the colour changes.
  const [typed, setTyped] = useState<string>();
  const [picked, setPicked] = useState<string>();
  const [hasPalette, setHasPalette] = useState(false);

  const name = typed ?? label?.name ?? '';
  const color = picked ?? label?.color ?? labelsColorPalette[0];
  const double = typed ? allLabels?.find(saved => saved.name === typed) : undefined;
  const shownColor = double?.color ?? color;
  const colorText = translate(AppStrings.APP_COLOR);

  useImperativeHandle(ref, () => ({ unsubmitted: () => (name.trim() && !double ? { name, color } : undefined) }));

  const submit = () => {
    setTyped('');
    setHasPalette(false);
    return double ? onCancelEdit?.() : onSubmit({ name, color });
  };

  if (disabled) {
    const placeholder = AppStrings.LABELS_INPUT_PLACEHOLDER_MAX;
    return <TextInput value="" editable={false} placeholder={placeholder} inputStyle={styles.disabled} />;
  }

  return (
    <View>
      <TextInput
        value={name}
        placeholder={AppStrings.LABELS_INPUT_PLACEHOLDER}
        autoFocus={label !== undefined}
        onChangeText={setTyped}
        left={
          <ColorDot
            selected
            color={shownColor}
            aria-label={colorText}
            aria-expanded={hasPalette}
            onPress={() => setHasPalette(true)}
          />
        }
        right={
          <View style={sharedStyles.row}>
            {onCancelEdit && (
              <IconButton
                icon="x"
                size={20}
                color="textMuted"
                label={translate(AppStrings.PLACEHOLDERS_CANCEL)}
                onPress={onCancelEdit}
              />
            )}
            {name !== '' && (
              <IconButton
                icon="check"
                color="link"
                label={translate(AppStrings.PLACEHOLDERS_CONFIRM)}
                onPress={submit}
              />
            )}
          </View>
        }
      />
      {hasPalette && (
        <Strip
          role="radiogroup"
          aria-label={colorText}
          style={sharedStyles.edgeToEdge}
          contentContainerStyle={styles.colors}
        >
          {labelsColorPalette.map((choice, index) => (
            <ColorDot
              key={choice}
              role="radio"
              color={choice}
              selected={choice === shownColor}
              aria-checked={choice === shownColor}
              aria-label={`${colorText} ${index + 1}`}
              onPress={() => setPicked(choice)}
            />
          ))}
        </Strip>
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  // The palette runs to the pop-up's edges, where a dot that is cut off shows that there are more.
  colors: { paddingHorizontal: spacing.xl },
  disabled: { borderRadius: radii.md, backgroundColor: colors.gray50 },
}));
