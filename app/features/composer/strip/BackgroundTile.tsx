import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { Image } from '@/device/image';
import { tileSize } from '@/features/composer-media';
import { newPostUpdateDetail } from '@/features/composer-state';
import { fbPresetImageURL } from '@/foundation/tables/facebookBackgrounds';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, CornerButton } from '@/kit';

/** Facebook's text background. That of a published post cannot be taken off. */
export function BackgroundTile({ presetId }: { presetId: string }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isLocked = useAppSelector(
    ({ newPost }) => newPost.editMode && newPost.customizations.facebook?.state === 'published',
  );

  return (
    <Card flush kind="quiet" style={[tileSize(false), styles.tile]}>
      <Image source={fbPresetImageURL(presetId)} style={StyleSheet.absoluteFill} />
      <Badge tone="scrim" text={AppStrings.NEW_POST_BACKGROUND} style={styles.name} />
      {!isLocked && (
        <CornerButton
          icon="x"
          label={translate(AppStrings.APP_REMOVE_NAME, { name: translate(AppStrings.NEW_POST_BACKGROUND) })}
          onPress={() => dispatch(newPostUpdateDetail('text_format_preset_id', null))}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: { marginHorizontal: spacing.xl, alignItems: 'center', justifyContent: 'flex-end' },
  name: { margin: spacing.xs },
});
