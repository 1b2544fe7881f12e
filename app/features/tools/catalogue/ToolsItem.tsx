import { useNavigation, CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { normalize, spacing, useTheme } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { Card, Chip, Text } from '@/kit';
import { drawings } from './drawings';
import type { ToolCard } from './tools';

const PICTURE_SIZE = normalize(70);

/** A card that opens its tool, or a list of further ones. */
export function ToolsItem({ tool }: { tool: ToolCard }) {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const colors = useTheme();
  const { screeName, type, title } = tool;

  return (
    <Card onPress={() => navigation.dispatch(CommonActions.navigate(screeName, { type, title }))} style={styles.card}>
      <View style={styles.texts}>
        <Chip hasTranslation wraps text={title} textColor="gray800" backgroundColor={tool.titleBackground} />
        <Text color="textMuted">{translate(tool.description)}</Text>
      </View>
      <Svg aria-hidden width={PICTURE_SIZE} height={PICTURE_SIZE} viewBox="0 0 70 70">
        <Circle cx={35} cy={35} r={33} fill={colors.primarySoft} />
        {drawings[type].map(({ d, fill, stroke, width }, index) => (
          <Path
            key={index}
            d={d}
            fill={fill ? colors[fill] : 'none'}
            stroke={stroke && colors[stroke]}
            strokeWidth={width}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: spacing.md },
});
