import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostSetCustomizingProvider } from '@/features/composer-state';
import { Icon, NetworkMark } from '@/foundation/icons';
import type { Network } from '@/foundation/records';
import { radii, spacing, TAP_TARGET, useTheme } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, useTranslation } from '@/i18n';
import { Touchable } from '@/kit';
import { badgeOf } from './messages';

const badges = {
  error: { color: 'red500', name: AppStrings.APP_ACCOUNT_POST_ERROR },
  warning: { color: 'yellow700', name: AppStrings.NEW_POST_POST_WARNING },
} as const;

/** The logo that leads to a network's page. */
export function CustomizeProvider({ provider }: { provider: Network }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const colors = useTheme();
  const customizing = useAppSelector(state => state.newPost.customizing);
  const isCurrent = useAppSelector(state => state.newPost.customizingProvider === provider);
  const severity = useAppSelector(state => badgeOf(state.newPost, provider));
  const badge = customizing && severity && badges[severity];
  const name = humanizeSocialNetworkName(provider);

  return (
    <Touchable
      role="tab"
      aria-label={badge ? `${name}, ${translate(badge.name)}` : name}
      aria-selected={isCurrent}
      disabled={!customizing}
      onPress={() => dispatch(newPostSetCustomizingProvider(provider))}
      style={styles.button}
    >
      <NetworkMark provider={provider} size={30} style={!isCurrent && styles.dimmed} />
      {badge && (
        <View style={[styles.badge, { backgroundColor: colors.background }]}>
          <Icon name="circleAlert" size={16} strokeWidth={2.4} color={badge.color} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: TAP_TARGET, height: TAP_TARGET, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.3 },
  badge: { position: 'absolute', top: spacing.xxs, left: spacing.xxs, borderRadius: radii.round },
});
