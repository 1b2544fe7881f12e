import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Chip, SectionHead, Strip } from '@/kit';
import { selectGroup } from './selection';

export function Groups() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(state => state.groups.groups);
  const chosenId = useAppSelector(state => state.groups.selectedGroup?.id);
  if (!groups?.length) return null;

  return (
    <View>
      <SectionHead small title={AppStrings.NEW_POST_YOUR_GROUPS} style={styles.title} />
      <Strip contentContainerStyle={styles.chips}>
        {groups.map(group => (
          <Chip
            key={group.id}
            isFilter
            text={group.name}
            selected={group.id === chosenId}
            onPress={() => dispatch(selectGroup(group))}
          />
        ))}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: spacing.xl },
  chips: { paddingTop: spacing.xs, paddingHorizontal: spacing.xl, gap: spacing.sm },
});
