import { createStackNavigator, type StackHeaderProps, type StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { updateThemeMode } from '@/core/actions/profile';
import { useAppDispatch } from '@/core/hooks';
import { Flag, Icon } from '@/foundation/icons';
import { sharedStyles, spacing, usePreferredScheme, useTheme } from '@/foundation/theme';
import { changeLanguage, useTranslation } from '@/i18n';
import { ActionItem, ContextMenu, ContextMenuList, FormScreen, IconButton, Text } from '..';
import { requestedSection } from './entry';
import { sections } from './sections';

type Routes = Record<string, undefined>;

const Stack = createStackNavigator<Routes>();
const languages = ['en', 'de', 'es', 'fr', 'it'] as const;

/** Every widget in every state: for building, for looking and for the browser tests. Its own words are English. */
export function Gallery() {
  return (
    <Stack.Navigator
      initialRouteName={requestedSection && requestedSection in sections ? requestedSection : 'Gallery'}
      screenOptions={{ header: props => <Header {...props} />, cardStyle: sharedStyles.fill }}
    >
      <Stack.Screen name="Gallery" component={Contents} />
      {Object.entries(sections).map(([name, Section]) => (
        <Stack.Screen key={name} name={name} component={Section} />
      ))}
    </Stack.Navigator>
  );
}

function Contents({ navigation }: StackScreenProps<Routes>) {
  return (
    <FormScreen style={styles.contents}>
      {Object.keys(sections).map(name => (
        <ActionItem
          key={name}
          title={name}
          directTranslation
          rightIconComponent={<Icon name="chevronRight" color="placeholder" />}
          onPress={() => navigation.navigate(name)}
        />
      ))}
    </FormScreen>
  );
}

function Header({ navigation, route, back }: StackHeaderProps) {
  const dispatch = useAppDispatch();
  const colors = useTheme();
  const isDark = usePreferredScheme() === 'dark';
  const { language } = useTranslation();

  return (
    <View style={[styles.header, sharedStyles.headerStyle(colors)]}>
      <IconButton
        icon={back ? 'chevronLeft' : 'layoutGrid'}
        label={back ? 'Back' : 'All sections'}
        onPress={() => (back ? navigation.goBack() : navigation.navigate('Gallery'))}
      />
      <Text variant="title" role="heading" style={sharedStyles.fill}>
        {route.name}
      </Text>
      <ContextMenu label="Language" trigger={<Flag language={language} size={22} />}>
        <ContextMenuList
          items={languages}
          renderItem={code => code}
          isSelected={code => code === language}
          onSelect={code => void changeLanguage(code)}
        />
      </ContextMenu>
      <IconButton
        icon={isDark ? 'sun' : 'moon'}
        label="Switch the scheme"
        onPress={() => dispatch(updateThemeMode(isDark ? 'light' : 'dark'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: spacing.sm },
  contents: { paddingHorizontal: 0, paddingVertical: 0, gap: 0 },
});
