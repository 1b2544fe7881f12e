import { View } from 'react-native';
import { Flag, Icon, NetworkMark, type IconName } from '@/foundation/icons';
import { brandPaths } from '@/foundation/icons/brandPaths';
import * as glyphs from '@/foundation/icons/glyphs';
import { socialProviders } from '@/foundation/tables/networks';
import { radii, spacing, useTheme } from '@/foundation/theme';
import { FormScreen, Text } from '../..';
import { Specimen } from '../Specimen';

const variants = [
  'h1',
  'heading',
  'title',
  'subheading',
  'h2',
  'menu',
  'body',
  'button',
  'tags',
  'paragraph',
  'caption',
  'badge',
  'info',
  'socialNames',
] as const;

const pairs = [
  ['text', 'surface'],
  ['textMuted', 'surface'],
  ['placeholder', 'surface'],
  ['link', 'primarySoft'],
  ['onPrimary', 'primary'],
  ['successText', 'successSoft'],
  ['warningText', 'warningSoft'],
  ['errorText', 'errorSoft'],
] as const;

const iconNames = [...Object.keys(glyphs), ...Object.keys(brandPaths)] as IconName[];
const providers = [...Object.values(socialProviders), 'apple'];

export function LookSection() {
  const colors = useTheme();
  return (
    <FormScreen>
      <Specimen name="Text">
        {variants.map(variant => (
          <Text key={variant} variant={variant}>
            {variant}
          </Text>
        ))}
      </Specimen>
      <Specimen name="Colours by role" inRow>
        {pairs.map(([ink, fill]) => (
          <View key={ink} style={{ backgroundColor: colors[fill], padding: spacing.sm, borderRadius: radii.md }}>
            <Text color={ink}>{`${ink} on ${fill}`}</Text>
          </View>
        ))}
      </Specimen>
      {[16, 36].map(size => (
        <Specimen key={size} name={`NetworkMark and Flag at ${size}`} inRow>
          {providers.map(provider => (
            <NetworkMark key={provider} provider={provider} size={size} />
          ))}
          {(['en', 'it', 'es', 'fr', 'de'] as const).map(language => (
            <Flag key={language} language={language} size={size} />
          ))}
        </Specimen>
      ))}
      <Specimen name="Icon" inRow>
        {iconNames.map(name => (
          <View key={name} style={{ width: 70, alignItems: 'center', gap: spacing.xs }}>
            <Icon name={name} size={22} />
            <Text variant="socialNames" numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </Specimen>
    </FormScreen>
  );
}
