import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { newPostAddTagsForMedia } from '@/features/composer-state';
import { spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { CancelAndSave, Divider, Screen, type RouteProps } from '@/kit';
import { TabView } from '@/kit/pager';
import { taggingFeature } from './tagging';
import { Tagging } from './Tagging';
import type { TagLists } from './tagRules';

/** The people, collaborators and products on one medium. It works on copies of the lists until Save. */
export function TaggingScreen({ navigation, route }: RouteProps<'TaggingScreen'>) {
  const { media, provider } = route.params;
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [index, setIndex] = useState(0);
  const [lists, setLists] = useState<TagLists>({
    user_tags: media.user_tags ?? [],
    collaborator_tags: media.collaborator_tags ?? [],
    product_tags: media.product_tags ?? [],
  });

  const routes = (taggingFeature[provider]?.tabs ?? []).map(tab => {
    const count = lists[tab.tagsKey].length;
    return { key: tab.key, tab, title: translate(tab.title) + (count > 0 ? ` (${count})` : '') };
  });

  const save = () => {
    dispatch(newPostAddTagsForMedia(media, provider, lists.user_tags, lists.product_tags, lists.collaborator_tags));
    navigation.goBack();
  };

  return (
    <Screen>
      <TabView
        fontSize={14}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route: { tab } }) => (
          <Tagging
            tab={tab}
            media={media}
            provider={provider}
            lists={lists}
            tagsChanged={changed => setLists({ ...lists, ...changed })}
          />
        )}
      />
      <Divider />
      <View style={styles.footer}>
        <CancelAndSave onCancel={navigation.goBack} onSave={save} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ footer: { paddingHorizontal: spacing.xl, paddingVertical: spacing.md } });
