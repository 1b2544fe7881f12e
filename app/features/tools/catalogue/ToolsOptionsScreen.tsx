import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { spacing, useTheme } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { FormScreen, useHeaderTitle, type RouteProps } from '@/kit';
import { ContactSupportText } from '../ContactSupportText';
import { aiTools, textTools } from './tools';
import { ToolsItem } from './ToolsItem';

/** The text tools, or the AI tools. */
export function ToolsOptionsScreen({ route }: RouteProps<'ToolsOptionsScreen'>) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);
  const isText = route.params?.type === 'text';

  useHeaderTitle(translate(isText ? AppStrings.TOOLS_TEXT_TOOLS : AppStrings.TOOLS_AI_TOOLS));

  return (
    <FormScreen style={styles.cards}>
      {(isText ? textTools : aiTools)(colors).map(tool => (
        <ToolsItem key={tool.type} tool={tool} />
      ))}
      {isSignedIn && <ContactSupportText />}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ cards: { gap: spacing.md } });
