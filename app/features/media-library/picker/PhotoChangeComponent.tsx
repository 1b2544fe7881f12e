import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import type { PickedFile } from '@/device/types';
import { Icon } from '@/foundation/icons';
import { normalize, radii, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { PicturePicker } from './PicturePicker';

interface Props {
  /** The stored picture's address, or the picked file for as long as the caller wants it shown. */
  image: string | PickedFile | null | undefined;
  onImageChange: (picture: PickedFile) => void;
  pressable?: boolean;
  /** The name of the area while it has no picture. The pencil is hidden then, as there is nothing to edit. */
  addLabel?: string;
}

/** The round picture of a user or an account, centred. A press replaces it. */
export function PhotoChangeComponent({ image, onImageChange, pressable = true, addLabel }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const uri = typeof image === 'string' ? image : image?.uri;
  const invitation = uri ? undefined : addLabel;

  return (
    <PicturePicker
      label={invitation ?? translate(AppStrings.MEDIA_CHANGE_PICTURE)}
      disabled={!pressable}
      onFileSelected={onImageChange}
      style={[styles.area, !pressable && styles.locked]}
    >
      {/* Beneath the picture, so that the ring still marks the place if the picture doesn't load. */}
      <View style={[StyleSheet.absoluteFill, styles.empty]}>
        {uri ? null : <Icon name="plus" size={24} color="placeholder" />}
      </View>
      {uri ? <Image source={uri} alt="" draggable={false} style={styles.picture} /> : null}
      {!invitation && (
        <View style={styles.badge}>
          <Icon name="pencil" size={14} color="link" strokeWidth={2.2} />
        </View>
      )}
    </PicturePicker>
  );
}

const useStyles = themedStyles(colors => ({
  area: { width: normalize(100), height: normalize(100), alignSelf: 'center', borderRadius: radii.round },
  locked: { opacity: 0.6 },
  empty: {
    margin: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.borderStrong,
  },
  picture: { flex: 1, borderRadius: radii.round },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: normalize(6),
    borderRadius: radii.round,
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
}));
