import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, spacing, TAP_TARGET, type PaletteKey } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { Tooltip } from '../overlays/Tooltip';
import { openLink } from '../postText/openLink';
import { pluralTooltip } from './pluralTooltip';

const TOOLTIP_DURATION = 3000;

type Props = Caption<'tooltipText' | 'text'> & {
  /** Of the icon and of `text`. */
  color?: PaletteKey;
  size?: number;
  customIcon?: ReactNode;
  /** A figure after the icon, shown as it is. */
  helperText?: string;
  helperTextStyle?: StyleProp<TextStyle>;
  /** Opened by a press while the tooltip shows. */
  link?: string | null;
  /** With `noTranslation`: rewords the tooltip from one post to several. */
  plural?: boolean;
  /** The tooltip above the icon, not below. It always stays within the window. */
  top?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

/** An icon that explains something in a tooltip when it is pressed. */
export function Info(props: Props) {
  const { color = 'placeholder', size = 22, helperText, link, noTranslation } = props;
  const { translate } = useTranslation();
  const anchorRef = useRef<View>(null);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setIsShown(false), TOOLTIP_DURATION);
    return () => clearTimeout(timer);
  }, [isShown]);

  const text = captionText(translate, props.text, noTranslation);
  const explanation = captionText(translate, props.tooltipText, noTranslation);
  const tooltip = props.plural && noTranslation ? pluralTooltip(explanation) : explanation;

  return (
    <>
      <Touchable
        // All of it at once: a screen reader could not reach the tooltip before it is gone.
        aria-label={
          [helperText, text, tooltip].filter(Boolean).join(', ') || translate(AppStrings.APP_MORE_INFORMATION)
        }
        onPress={() => (isShown && link ? openLink(link) : setIsShown(true))}
        style={[styles.row, props.customStyle]}
      >
        <View ref={anchorRef} collapsable={false}>
          {props.customIcon ?? <Icon name="info" size={size} color={color} />}
        </View>
        {helperText ? <Text style={props.helperTextStyle}>{helperText}</Text> : null}
        {text ? (
          <Text color={color} style={styles.text}>
            {text}
          </Text>
        ) : null}
      </Touchable>
      <Tooltip
        isVisible={isShown && tooltip !== ''}
        anchorRef={anchorRef}
        text={tooltip}
        side={props.top ? 'above' : 'below'}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minWidth: TAP_TARGET,
    minHeight: TAP_TARGET,
    borderRadius: radii.md,
  },
  text: { flexGrow: 1, flexShrink: 1 },
});
