import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { platformName } from '@/device/platform';
import { showError } from '@/foundation/banners';
import { storeLinks } from '@/foundation/config';
import { Icon } from '@/foundation/icons';
import { normalize, spacing } from '@/foundation/theme';
import { openAppLink } from '@/foundation/utils/browser';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, Card, FormScreen, Text } from '@/kit';
import { UpdateIllustration } from './UpdateIllustration';

/** As a route, it offers the update. Drawn without one, it forces the update: the store is the only way on. */
export function AppUpdate({ route }: { route?: { params: { isOptionalUpdate: boolean } } }) {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const latest = useAppSelector(state => state.auth.appVersion?.latest);

  const openStore = () =>
    openAppLink(storeLinks[platformName]).catch(() => showError(translate(AppStrings.APP_REQUEST_FAILED)));

  const buttons = (
    <>
      <Button buttonType="secondary" title={AppStrings.APP_UPDATE_UPDATE_TO_NEWEST} onPress={openStore} />
      {route?.params.isOptionalUpdate && (
        <Button buttonType="welcome" title={AppStrings.PLACEHOLDERS_NOT_NOW} onPress={navigation.goBack} />
      )}
    </>
  );

  return (
    <FormScreen edges={['top', 'bottom']} style={styles.content} footer={buttons}>
      <UpdateIllustration />
      <View style={styles.headings}>
        <Text role="heading" variant="h1" align="center">
          {latest?.title}
        </Text>
        <Text variant="body" color="textMuted" align="center">
          {translate(AppStrings.APP_UPDATE_WHATS_NEW, { latest: latest?.[platformName] })}
        </Text>
      </View>
      {latest?.updates?.length ? (
        <Card kind="quiet" role="list">
          {latest.updates.map((update, index) => (
            <View key={index} role="listitem" style={styles.update}>
              <Icon name="circleCheck" color="link" />
              <Text variant="body" style={styles.updateText}>
                {update}
              </Text>
            </View>
          ))}
        </Card>
      ) : null}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: normalize(24) },
  headings: { gap: spacing.sm },
  update: { flexDirection: 'row', gap: spacing.md },
  updateText: { flex: 1 },
});
