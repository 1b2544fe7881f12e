import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { Image } from '@/device/image';
import { getVersion, newPostUpdateDetail } from '@/features/composer-state';
import { Icon } from '@/foundation/icons';
import { facebookBackgroundOptions, fbPresetImageURL } from '@/foundation/tables/facebookBackgrounds';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Card, Disc } from '@/kit';

/** The content of the pop-up in which a Facebook text gets its background. A saved post cannot lose it here. */
export function FbBackgroundOptions({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const editMode = useAppSelector(state => state.newPost.editMode);
  const stored = useAppSelector(state => getVersion(state, 'facebook').details?.text_format_preset_id);
  // Null is the choice of no background.
  const [chosen, setChosen] = useState<string | null | undefined>(stored ?? undefined);
  const name = translate(AppStrings.NEW_POST_BACKGROUND);

  const save = () => {
    dispatch(newPostUpdateDetail('text_format_preset_id', chosen ?? null));
    onClose();
  };

  const renderCell = (presetId: string | null, index: number) => (
    <View key={presetId} style={styles.cell}>
      <Card
        flush
        kind="outlined"
        role="radio"
        label={presetId ? `${name} ${index}` : translate(AppStrings.NEW_POST_NO_BACKGROUND)}
        aria-checked={presetId === chosen}
        chosen={presetId === chosen}
        onPress={() => setChosen(presetId)}
        style={[styles.swatch, !presetId && styles.none]}
      >
        {presetId ? (
          <Image source={fbPresetImageURL(presetId)} draggable={false} style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name="ban" size={18} color={chosen === null ? 'link' : 'textMuted'} />
        )}
        {presetId && presetId === chosen ? <Disc icon="check" size={24} /> : null}
      </Card>
    </View>
  );

  return (
    <>
      <ScrollView role="radiogroup" aria-label={name} style={styles.area} contentContainerStyle={styles.grid}>
        {facebookBackgroundOptions.map(({ preset_id }, index) =>
          preset_id || !editMode ? renderCell(preset_id, index) : null,
        )}
      </ScrollView>
      <CancelAndSave onCancel={onClose} onSave={save} />
    </>
  );
}

const styles = StyleSheet.create({
  area: { maxHeight: normalize(280), marginHorizontal: -spacing.xs },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '16.66%', padding: spacing.xs },
  swatch: { aspectRatio: 1, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  none: { borderStyle: 'dashed' },
});
