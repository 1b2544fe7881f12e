import { StyleSheet, View } from 'react-native';
import type { Workspace } from '@/foundation/records';
import { Avatar, Indicator, type AvatarProps } from '@/kit';

interface Props extends Pick<AvatarProps, 'size' | 'shape'> {
  workspace: Workspace;
  /** The user has chosen it, and waits for the service. */
  isPending: boolean;
}

export function WorkspacePicture({ workspace: { name, picture }, isPending, ...look }: Props) {
  return (
    <View>
      <Avatar name={name} picture={picture} {...look} style={isPending && styles.faded} />
      {isPending && <Indicator size={24} color="link" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ faded: { opacity: 0.2 } });
