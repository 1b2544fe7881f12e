import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AutomaticStory, LinkedInOptions, LinkInBio } from '@/features/composer-media';
import { getVersion, newPostSetLabels } from '@/features/composer-state';
import type { Provider } from '@/foundation/records';
import { reminderInfo } from '@/foundation/rules/composerOptions';
import { infoType } from '@/foundation/tables/infoType';
import { articleLinks } from '@/foundation/tables/reminders';
import { spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { Indicator, InfoText, LabelsList, openLink } from '@/kit';
import { LinkCards } from '../links/LinkCards';
import { MediaListContainer } from '../strip/MediaListContainer';
import { checkShowTitle, showsCards, showsReminderNotice, showsText } from './editorRules';
import { PostEditor } from './PostEditor';
import { TitleField } from './TitleField';

interface Props {
  provider: Provider;
  /** In the editor of draft ideas, where the strip leads with the tile that adds media. */
  isDraft?: boolean;
}

/** All that is edited for one version of the post. */
export function GeneralEditor({ provider, isDraft }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const hasText = useAppSelector(state => showsText(provider, getVersion(state, provider)));
  const hasCards = useAppSelector(state => showsCards(provider, getVersion(state, provider)));
  const hasTitle = useAppSelector(state => checkShowTitle(provider, getVersion(state, provider)));
  const hasNotice = useAppSelector(state => showsReminderNotice(provider, state.newPost.selectedAccounts));
  const isReadingLink = useAppSelector(state => state.newPost.addLinkLoading);
  const labels = useAppSelector(state => state.newPost.labels);
  const article = articleLinks[provider];

  return (
    <View style={styles.body}>
      {hasText && <PostEditor provider={provider} style={styles.inset} />}
      {labels.length > 0 && (
        <LabelsList
          labels={labels}
          onRemove={position => dispatch(newPostSetLabels(labels.filter((_label, index) => index !== position)))}
          contentContainerStyle={styles.labels}
        />
      )}
      {hasCards && <LinkCards provider={provider} />}
      {isReadingLink ? (
        <Indicator size={28} />
      ) : (
        !hasCards && <MediaListContainer provider={provider} isDraft={isDraft} />
      )}
      {hasTitle && <TitleField provider={provider} style={styles.inset} />}
      <AutomaticStory provider={provider} style={styles.inset} />
      {provider === 'linkedin' && <LinkedInOptions style={styles.inset} />}
      {hasNotice && (
        <InfoText
          type={infoType.info}
          text={translate(reminderInfo(provider))}
          onPress={article ? () => openLink(article) : undefined}
          style={styles.inset}
        />
      )}
      {provider === 'pinterest' && <LinkInBio provider={provider} style={styles.inset} />}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: spacing.md, paddingBottom: spacing.xl, gap: spacing.md },
  inset: { marginHorizontal: spacing.xl },
  labels: { paddingHorizontal: spacing.xl, paddingVertical: 0 },
});
