import { StyleSheet, View } from 'react-native';
import { reviewContactEmail } from '@/foundation/config';
import { Icon, type IconName } from '@/foundation/icons';
import { FONT_MEDIUM, sharedStyles, spacing, type PaletteKey } from '@/foundation/theme';
import { Avatar, Text, Touchable } from '@/kit';
import { bonusTypes } from './bonuses';
import { isClaimable, type Reward } from './rewards';

interface Look {
  icon: IconName;
  color: PaletteKey;
}

const unclaimed: Look = { icon: 'badgePercent', color: 'link' };
const looks: Partial<Record<string, Look>> = {
  pending: { icon: 'clock', color: 'warningText' },
  approved: { icon: 'circleCheck', color: 'successText' },
  declined: { icon: 'ban', color: 'errorText' },
};

export function BonusItem({ reward, onPress }: { reward: Reward; onPress: () => void }) {
  const { type, src, text, platformTitle, footerText, state } = reward;
  const { icon, color } = looks[state ?? ''] ?? unclaimed;
  const canClaim = isClaimable(reward);
  const Box = canClaim ? Touchable : View;

  return (
    <Box {...(canClaim && { onPress })} style={styles.item}>
      <Avatar name={type} picture={src} size={32} shape="square" />
      <View style={styles.texts}>
        <Text variant="body">
          {platformTitle ? `${text} ` : text}
          <Text variant="body" color="link" style={FONT_MEDIUM}>
            {platformTitle}
          </Text>
        </Text>
        {footerText ? (
          <View style={styles.footer}>
            <Icon name={icon} size={16} color={color} />
            <Text variant="tags" color={color} style={sharedStyles.fill}>
              {footerText}
            </Text>
          </View>
        ) : null}
        {type === bonusTypes.softwarereviews && (
          <Text variant="caption">{`Issues? Contact ${reviewContactEmail}`}</Text>
        )}
      </View>
      {canClaim && <Icon name="chevronRight" size={18} color="placeholder" />}
    </Box>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: spacing.xs },
  footer: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
