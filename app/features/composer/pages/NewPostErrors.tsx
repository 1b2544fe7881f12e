import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { Provider } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { isSame } from '@/foundation/utils/isSame';
import { useTranslation } from '@/i18n';
import { InfoText, useSpokenOnIOS } from '@/kit';
import { messagesOf } from './messages';

/** The errors and warnings above the editor of a version. */
export function NewPostErrors({ provider }: { provider: Provider }) {
  const { translate } = useTranslation();
  const messages = useAppSelector(state => messagesOf(state.newPost, provider, translate), isSame);
  useSpokenOnIOS(...messages.map(({ text }) => text));
  if (messages.length === 0) return null;

  // `collapsable`: Android leaves out a view that draws nothing, and TalkBack would then announce no change.
  return (
    <View role="list" aria-live="polite" collapsable={false} style={styles.list}>
      {messages.map(({ type, text }, index) => (
        <View key={index} role="listitem">
          <InfoText type={infoType[type]} text={text} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: spacing.md, paddingHorizontal: spacing.xl, gap: spacing.sm } });
