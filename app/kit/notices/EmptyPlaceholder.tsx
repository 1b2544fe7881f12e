import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/foundation/icons';
import { useTranslation, type TextKey } from '@/i18n';
import { Message } from '../states/Message';
import { Info } from './Info';

interface Props {
  title?: TextKey;
  description: TextKey;
  /** Puts an info icon with this tooltip in the place of the icon. */
  tooltip?: TextKey;
  icon?: IconName;
  /** In a card or a menu. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What to do next: a "tertiary" button. */
  children?: ReactNode;
}

/** Stands in the place of an empty list. */
export function EmptyPlaceholder({ title, description, tooltip, icon = 'inbox', ...rest }: Props) {
  const { translate } = useTranslation();
  return (
    <Message
      icon={icon}
      mark={tooltip && <Info tooltipText={tooltip} size={30} color="link" top />}
      title={title && translate(title)}
      text={translate(description)}
      {...rest}
    />
  );
}
