import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import type { AccountType, Id } from '@/foundation/records';
import { FONT_BOLD, sharedStyles, spacing } from '@/foundation/theme';
import { richText, useTranslation, type TextKey } from '@/i18n';
import { Text } from '@/kit';
import { openAuthorizationPage } from '../steps';
import { ConnectDialog } from './ConnectDialog';
import { instagramWayOf } from './instagramWays';
import type { DialogProps } from './useDialog';

interface Props extends DialogProps {
  /** "ig_business" goes through Facebook. */
  type: AccountType;
  /** The account to reauthorize. */
  accountId?: Id;
}

/** Compares the chosen way of connecting Instagram with the other one, before its authorization starts. */
export function InstagramConnectModal({ type, accountId, workspaceId, onClosed }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const way = instagramWayOf(type);

  const goOn = () => {
    void dispatch(openAuthorizationPage(workspaceId, way.provider, way.type, accountId));
    return true;
  };

  return (
    <ConnectDialog title={translate(way.title)} confirmTitle={way.confirmTitle} onConfirm={goOn} onClosed={onClosed}>
      {way.groups.map(([heading, ...lines]) => (
        <View key={heading} style={styles.group}>
          <Text variant="h2" role="heading" aria-level={2}>
            {translate(heading)}
          </Text>
          {lines.map(line => (
            <Point key={line} textKey={line} />
          ))}
        </View>
      ))}
    </ConnectDialog>
  );
}

/** The text's own bullet is set apart, so that a second line begins under the first word. */
function Point({ textKey }: { textKey: TextKey }) {
  const { language } = useTranslation();
  return (
    <View style={styles.point}>
      <Text aria-hidden>{'• '}</Text>
      <Text style={sharedStyles.fill}>
        {richText(language, textKey).map(({ text, tag }, index) => (
          <Text key={index} color={tag === 'blued' ? 'link' : undefined} style={tag ? FONT_BOLD : undefined}>
            {text.replace(/^•\s*/, '')}
          </Text>
        ))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: spacing.xs }, point: { flexDirection: 'row', gap: spacing.xs } });
