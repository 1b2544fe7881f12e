import { useState } from 'react';
import { View } from 'react-native';
import { spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, LiveText, type RouteProps } from '@/kit';
import { PhotoMedia } from '@/kit/media';
import { Pager } from '@/kit/pager';
import { DarkScreen } from '../DarkScreen';

/** Shows a list of media, one at a time. */
export function MediaCollectionScreen({ route, navigation }: RouteProps<'MediaCollectionScreen'>) {
  const { media, initialMediaIndex } = route.params;
  const { translate } = useTranslation();
  const styles = useStyles();
  const last = media.length - 1;
  const [index, setIndex] = useState(Math.max(0, Math.min(initialMediaIndex || 0, last)));
  const [isZooming, setIsZooming] = useState(false);

  return (
    <DarkScreen title={AppStrings.POST_DETAILS_PHOTO_PREVIEW} ground="darkMode500" onClose={navigation.goBack}>
      <View style={styles.middle}>
        <Pager
          fill
          items={media}
          // A post can hold one picture twice.
          keyOf={(_item, place) => place}
          page={index}
          onPageChange={setIndex}
          swipeEnabled={!isZooming}
          renderPage={item => (
            <View style={styles.middle}>
              <PhotoMedia media={item} fromCollectionScreen onZoomChange={setIsZooming} />
            </View>
          )}
        />
        {index > 0 && (
          <IconButton
            icon="chevronLeft"
            color="onScrim"
            label={translate(AppStrings.PLACEHOLDERS_PREVIOUS)}
            onPress={() => setIndex(index - 1)}
            style={[styles.arrow, styles.previous]}
          />
        )}
        {index < last && (
          <IconButton
            icon="chevronRight"
            color="onScrim"
            label={translate(AppStrings.PLACEHOLDERS_NEXT)}
            onPress={() => setIndex(index + 1)}
            style={[styles.arrow, styles.next]}
          />
        )}
      </View>
      <LiveText variant="menu" color="onScrim" align="center" style={styles.counter}>
        {translate(AppStrings.PLACEHOLDERS_PAGER, { currentPage: index + 1, totalPages: media.length })}
      </LiveText>
    </DarkScreen>
  );
}

const useStyles = themedStyles(colors => ({
  middle: { flex: 1, justifyContent: 'center' },
  arrow: { position: 'absolute', top: '50%', marginTop: -TAP_TARGET / 2, backgroundColor: colors.scrim },
  previous: { left: spacing.sm },
  next: { right: spacing.sm },
  counter: { padding: spacing.xl },
}));
