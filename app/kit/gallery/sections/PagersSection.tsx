import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import { showError, showSuccess } from '@/foundation/banners';
import { radii, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FormScreen, Screen, Touchable } from '../..';
import { Pager, TabView } from '../../pager';
import { samplePicture } from '../samples';
import { Specimen } from '../Specimen';

const hues = [10, 90, 170, 250, 330];

export function PagersSection() {
  const { translate } = useTranslation();
  const [index, setIndex] = useState(0);
  const routes = [
    { key: 'cards', title: translate(AppStrings.PLACEHOLDERS_SHOW_MORE) },
    { key: 'filled', title: translate(AppStrings.MEDIA_LABELS) },
    { key: 'closed', title: translate(AppStrings.NEW_POST_OFFER), isDisabled: true },
  ];

  return (
    <Screen>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        onTabPress={({ route, preventDefault }) => {
          if (!route.isDisabled) return;
          preventDefault();
          showError('Refused');
        }}
        renderScene={({ route }) => (route.key === 'cards' ? <Cards /> : <Filled />)}
      />
    </Screen>
  );
}

const renderPicture = (hue: number, index: number) => (
  <Touchable aria-label={`Picture ${index + 1}`} onPress={() => showSuccess('Pressed')} style={styles.page}>
    <Image source={samplePicture(hue)} style={sharedStyles.fill} />
  </Touchable>
);

function Cards() {
  return (
    <FormScreen>
      <Specimen name="Pager">
        <Pager items={hues} keyOf={hue => hue} renderPage={renderPicture} showIndicator />
      </Specimen>
    </FormScreen>
  );
}

function Filled() {
  const [page, setPage] = useState(2);
  return (
    <View style={styles.filled}>
      <Pager
        fill
        items={hues}
        keyOf={hue => hue}
        renderPage={renderPicture}
        page={page}
        onPageChange={setPage}
        showIndicator
      />
      <Button title="To the first" noTranslation buttonType="cancel" onPress={() => setPage(0)} />
    </View>
  );
}

const styles = StyleSheet.create({
  filled: { flex: 1, paddingVertical: spacing.lg },
  page: { flexGrow: 1, minHeight: 180, marginHorizontal: spacing.sm, borderRadius: radii.lg, overflow: 'hidden' },
});
