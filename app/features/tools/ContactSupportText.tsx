import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { TAP_TARGET } from '@/foundation/theme';
import { AppStrings, LocalizedText } from '@/i18n';
import { Text, Touchable } from '@/kit';

export function ContactSupportText() {
  const navigation = useNavigation();
  return (
    <Touchable role="link" onPress={() => navigation.navigate('CrispChatScreen')} style={styles.line}>
      <Text color="textMuted" align="center">
        <LocalizedText
          textKey={AppStrings.WELCOME_CONTACT_SUPPORT}
          components={{ contact: <Text variant="tags" color="link" /> }}
        />
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ line: { minHeight: TAP_TARGET, justifyContent: 'center' } });
