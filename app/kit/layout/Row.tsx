import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, radii, spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable, type TouchableProps } from '../base/Touchable';

type Props = Caption<'title' | 'description'> &
  Pick<TouchableProps, 'onPress' | 'onLongPress' | 'role' | 'aria-checked' | 'disabled' | 'testID'> & {
    icon?: IconName;
    /** In place of the icon: an `Avatar`, a picture. */
    left?: ReactNode;
    /** What is currently set, translated. */
    value?: string;
    /** After the texts, and part of the press: a `Badge`, a figure. */
    right?: ReactNode;
    /** Says that the press opens another screen. */
    chevron?: boolean;
    /** Shows the tick. Say so with `role` and `aria-checked` too. */
    chosen?: boolean;
    /** At the end, with a press of its own: a small button, an `IconButton`, a menu. */
    control?: ReactNode;
    /** Brings the screen's margins along, for a list or a sheet that has none. */
    inset?: boolean;
    /** Translated, for screen readers. Without it they read the content. */
    label?: string;
    /** Further lines under the description. */
    children?: ReactNode;
  };

/** One entry of a list, a card or a menu screen. Its highlight reaches a little into the margins around it. */
export function Row(props: Props) {
  const { title, description, noTranslation, icon, left, value, right, chevron, chosen, ...others } = props;
  const { control, inset, label, children, ...press } = others;
  const { translate } = useTranslation();

  const content = (
    <>
      {left ?? (icon && <Icon name={icon} color="textMuted" />)}
      <View style={styles.texts}>
        <Text variant="menu" numberOfLines={2}>
          {captionText(translate, title, noTranslation)}
        </Text>
        {description ? <Text color="textMuted">{captionText(translate, description, noTranslation)}</Text> : null}
        {children}
      </View>
      {value ? (
        <Text color="textMuted" numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      ) : null}
      {right}
      {chosen && <Icon name="check" size={20} color="link" strokeWidth={2.4} />}
      {chevron && <Icon name="chevronRight" size={18} color="placeholder" />}
    </>
  );

  return (
    <View style={[styles.row, inset && styles.inset]}>
      {press.onPress ? (
        <Touchable
          feedback="highlight"
          aria-label={label}
          {...press}
          style={[styles.main, press.disabled && styles.faded]}
        >
          {content}
        </Touchable>
      ) : (
        <View testID={press.testID} style={styles.main}>
          {content}
        </View>
      )}
      {control}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  inset: { paddingHorizontal: spacing.xl },
  main: {
    flex: 1,
    minHeight: normalize(50),
    marginHorizontal: -spacing.sm,
    padding: spacing.sm,
    borderRadius: radii.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  faded: { opacity: 0.5 },
  texts: { flex: 1 },
  value: { maxWidth: '45%' },
});
