import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { IconName } from '@/foundation/icons';
import { themedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import type { Tone } from '../base/tones';
import { Message } from '../states/Message';

interface Props {
  icon: IconName;
  tone?: Tone;
  title: TextKey;
  text?: TextKey;
  /** What the user can do about it: a "tertiary" button, and under it perhaps a "cancel" one. */
  children?: ReactNode;
}

/** A whole screen that has one thing to say. */
export function MessageScreen({ title, text, ...rest }: Props) {
  const styles = useStyles();
  const { translate } = useTranslation();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <Message title={translate(title)} titleLevel={1} text={text && translate(text)} {...rest} />
    </ScrollView>
  );
}

const useStyles = themedStyles(colors => ({
  screen: { backgroundColor: colors.background },
  content: { flexGrow: 1 },
}));
