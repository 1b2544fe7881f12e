import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '@/kit';

interface Props {
  picture: PickedFile | undefined;
  onPictureChange: (picture: PickedFile) => void;
}

export function CreateWorkspaceStep2({ picture, onPictureChange }: Props) {
  const { translate } = useTranslation();
  const invitation = translate(AppStrings.WORKSPACES_ADD_IMAGE);
  return (
    <View style={styles.step}>
      <PhotoChangeComponent image={picture} onImageChange={onPictureChange} addLabel={invitation} />
      <View>
        <Text variant="menu" align="center">
          {invitation}
        </Text>
        <Text color="textMuted" align="center">
          {translate(AppStrings.WORKSPACES_OPTIONAL)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: spacing.lg, marginTop: spacing.sm } });
