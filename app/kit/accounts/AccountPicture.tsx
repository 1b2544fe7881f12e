import { StyleSheet, View } from 'react-native';
import { Icon, NetworkMark, type IconName } from '@/foundation/icons';
import type { Account } from '@/foundation/records';
import { normalize, radii, themedStyles, useTheme, type PaletteKey } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, useTranslation, type TextKey, type Translate } from '@/i18n';
import { Spoken } from '../base/Spoken';
import { Avatar } from './Avatar';

/** Posts, mentions and competitors carry only a part of an account. */
export type ShownAccount = Partial<Pick<Account, 'locked' | 'permissions' | 'verified'>> & {
  name?: string | null;
  picture?: string | null;
  provider?: string | null;
};

export interface AccountMarks {
  /** Marks an account that is locked, or that the user has no access to. */
  showLocked?: boolean;
  newPostFailure?: boolean;
  mediaFailure?: boolean;
  textWarning?: boolean;
}

export interface AccountPictureProps extends AccountMarks {
  account: ShownAccount | null | undefined;
  /** In design points. */
  size?: number;
  /** Dims it while it is not selected. */
  selectable?: boolean;
  selected?: boolean;
  isDisabled?: boolean;
  showProvider?: boolean;
  /** For where the account's name is shown beside the picture, so that screen readers don't read it twice. */
  isCaptioned?: boolean;
}

interface Marker {
  icon: IconName;
  fill: PaletteKey;
  ink: PaletteKey;
  name: TextKey;
}

const markers = {
  locked: { icon: 'lock', fill: 'gray300', ink: 'neutral0', name: AppStrings.APP_ACCOUNT_LOCKED },
  noAccess: { icon: 'keyRound', fill: 'yellow700', ink: 'onPrimary', name: AppStrings.APP_ACCOUNT_NO_ACCESS },
  failure: { icon: 'triangleAlert', fill: 'red500', ink: 'neutral0', name: AppStrings.APP_ACCOUNT_POST_ERROR },
  warning: { icon: 'triangleAlert', fill: 'yellow700', ink: 'onPrimary', name: AppStrings.APP_ACCOUNT_TEXT_TOO_LONG },
} satisfies Record<string, Marker>;

function accessMarker({ account, showLocked }: AccountPictureProps) {
  if (!showLocked) return undefined;
  if (account?.locked) return markers.locked;
  return account?.permissions?.can_access ? undefined : markers.noAccess;
}

function postMarker({ newPostFailure, mediaFailure, textWarning }: AccountMarks) {
  if (textWarning) return markers.warning;
  return newPostFailure || mediaFailure ? markers.failure : undefined;
}

/** All that the picture shows, in words. The network is included, since one name is often used on several. */
export function accountLabel(props: AccountPictureProps, translate: Translate): string {
  const states = [accessMarker(props), postMarker(props)].map(marker => translate(marker?.name));
  const name = props.isCaptioned ? undefined : props.account?.name;
  return [name, humanizeSocialNetworkName(props.account?.provider), ...states].filter(Boolean).join(', ');
}

/** Tells screen readers what it shows, but can't be pressed: use an `Account` for that. */
export function AccountPicture(props: AccountPictureProps) {
  const { account, size = 40, selectable, selected, isDisabled, showProvider = true } = props;
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();
  const dimming = (isDisabled || (selectable && !selected)) && styles.dimmed;

  const spot = (marker: Marker | undefined, side: 'left' | 'right') =>
    marker && (
      <View style={[styles.ringed, styles.marker, styles[side], { backgroundColor: colors[marker.fill] }]}>
        <Icon name={marker.icon} size={10} color={marker.ink} strokeWidth={2.8} />
      </View>
    );

  return (
    <Spoken text={accountLabel(props, translate)}>
      <Avatar name={account?.name} picture={account?.picture} size={size} isCovered={selected} style={dimming} />
      {selected && (
        <View style={[StyleSheet.absoluteFill, styles.selection]}>
          <View style={[StyleSheet.absoluteFill, styles.tint]} />
          <View style={styles.tick}>
            <Icon name="check" size={size / 3} color="onPrimary" strokeWidth={3.4} />
          </View>
        </View>
      )}
      {spot(accessMarker(props), 'right')}
      {spot(postMarker(props), 'left')}
      {showProvider && account?.provider ? (
        <View style={[styles.ringed, styles.badge]}>
          <NetworkMark provider={account.provider} size={Math.round(size / 3 + 4)} style={dimming} />
        </View>
      ) : null}
    </Spoken>
  );
}

const useStyles = themedStyles(colors => ({
  dimmed: { opacity: 0.3 },
  selection: { alignItems: 'center', justifyContent: 'center' },
  tint: { borderRadius: radii.round, backgroundColor: colors.secondary, opacity: 0.4 },
  // On a disc of its own, since no colour stands out against every picture.
  tick: { padding: normalize(2), borderRadius: radii.round, backgroundColor: colors.primary },
  ringed: {
    position: 'absolute',
    borderRadius: radii.round,
    borderWidth: normalize(2),
    borderColor: colors.background,
  },
  marker: { top: -normalize(5), padding: normalize(3) },
  left: { left: -normalize(5) },
  right: { right: -normalize(5) },
  badge: { right: -normalize(5), bottom: -normalize(5), backgroundColor: colors.background },
}));
