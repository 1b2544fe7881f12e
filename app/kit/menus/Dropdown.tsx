import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { noStop } from '../base/noStop';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { FIELD_HEIGHT } from '../fields/fieldHeight';
import { FieldLabel } from '../fields/FieldLabel';
import { Menu } from './Menu';
import { useMenu } from './useMenu';

type DropdownProps = Caption<'value'> & {
  /** The line above the field, translated. */
  title?: string;
  /** The name for screen readers where no `title` shows. */
  label?: string;
  required?: boolean;
  /** Shows while `value` is absent or null. */
  placeholder?: TextKey;
  /** Picks the plural form of `value`. */
  localizedCount?: number;
  mode?: 'flat' | 'outlined';
  disabled?: boolean;
  /** The menu's content, usually a `ContextMenuList`. */
  dropdown: ReactNode;
  /** Shows in place of the value, such as an account's row. For a search field take `SearchDropdown`. */
  customTrigger?: ReactNode;
  /** Controls of their own before the arrow, such as a button that clears the choice. */
  customActionRender?: ReactNode;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  customBorderStyle?: StyleProp<ViewStyle>;
  dropdownStyle?: StyleProp<ViewStyle>;
};

/** A form field that opens a menu. */
export function Dropdown(props: DropdownProps) {
  const { title, value, disabled, customTrigger, mode = 'flat' } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const { anchorRef, isOpen, open, close } = useMenu(props.onClose);

  const name = title ?? props.label;
  const text =
    value == null
      ? translate(props.placeholder ?? AppStrings.PLACEHOLDERS_PLEASE_SELECT)
      : captionText(translate, value, props.noTranslation, { count: props.localizedCount });

  return (
    <View style={[styles.block, props.style]}>
      {title ? <FieldLabel text={title} required={props.required} disabled={disabled} /> : null}
      <View
        ref={anchorRef}
        collapsable={false}
        style={[
          styles.field,
          styles[mode],
          isOpen && styles.open,
          props.customBorderStyle,
          disabled && styles.disabled,
        ]}
      >
        <Touchable
          aria-label={name && (customTrigger && value == null ? name : `${name}: ${text}`)}
          aria-haspopup="menu"
          aria-expanded={isOpen}
          disabled={disabled}
          onPress={open}
          style={styles.face}
        >
          {customTrigger ?? (
            <Text variant="body" numberOfLines={2} color={disabled || value == null ? 'placeholder' : 'text'}>
              {text}
            </Text>
          )}
        </Touchable>
        {props.customActionRender}
        {/* Not inside the button: the actions between the two may be buttons, and must not lie within another. */}
        <Pressable {...noStop} disabled={disabled} onPress={open} style={styles.arrow}>
          <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color="placeholder" />
        </Pressable>
      </View>
      <Menu isOpen={isOpen} onClose={close} anchorRef={anchorRef} label={name ?? text} style={props.dropdownStyle}>
        {props.dropdown}
      </Menu>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  block: { gap: spacing.sm },
  field: { flexDirection: 'row', alignItems: 'center', minHeight: FIELD_HEIGHT, borderColor: colors.borderStrong },
  flat: { borderBottomWidth: 1 },
  outlined: { borderWidth: 1, borderRadius: radii.md },
  open: { borderColor: colors.primary },
  disabled: { backgroundColor: colors.surface, borderColor: colors.border },
  face: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingLeft: spacing.md,
    borderRadius: radii.md,
    outlineOffset: -2,
  },
  arrow: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: spacing.sm, paddingRight: spacing.md },
}));
