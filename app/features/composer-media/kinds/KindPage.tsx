import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { getVersion } from '@/features/composer-state';
import { helpArticles } from '@/foundation/config';
import type { Provider } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, openLink } from '@/kit';
import { EventFields } from '../networks/google/EventFields';
import { GMBUpdate } from '../networks/google/GMBUpdate';
import { LinkInBio } from '../networks/LinkInBio';
import { AudioTitle, InstaVideoInfo, ShareToFeedSwitch, TagButton } from '../networks/videoOptions';
import { shownKind } from './kinds';
import { hasPremiumOnX, KindTabs } from './KindTabs';

interface Props {
  /** The version that the page shows, whether or not it is the edited one. */
  provider: Provider;
  /** The composer's errors and warnings. */
  messages: ReactNode;
  /** Stays at one place in the tree whatever the kind, so that it keeps its focus and its caret. */
  editor: ReactNode;
}

/** The page of one version: the tabs of its network's kinds, if it has any, and the kind's fields around the editor. */
export function KindPage({ provider, messages, editor }: Props) {
  const { translate } = useTranslation();
  const kind = useAppSelector(state => shownKind(provider, getVersion(state, provider)));
  const isVideo = useAppSelector(state => getVersion(state, provider).type === 'video');
  const isPremium = useAppSelector(hasPremiumOnX);
  const [wantsLongPost, setWantsLongPost] = useState(false);
  const isX = provider === 'twitter';
  const isInstagram = provider === 'instagram';

  return (
    <>
      {kind && <KindTabs provider={provider} kind={kind} onRefused={() => isX && setWantsLongPost(true)} />}
      {messages}
      {isInstagram && kind === 'reel' && isVideo && (
        <InfoText
          type={infoType.info}
          text={translate(AppStrings.NEW_POST_INSTAGRAM_VIDEO_CAN_ONLY_BE_REEL_OR_STORY)}
          style={styles.above}
        />
      )}
      {isX && wantsLongPost && !isPremium && (
        <InfoText
          type={infoType.info}
          text={translate(AppStrings.NEW_POST_LONG_POSTS_ONLY_AVAILABLE_TO_PREMIUM)}
          onPress={() => openLink(helpArticles.twitterLongPosts)}
          style={styles.above}
        />
      )}
      {(kind === 'event' || kind === 'offer') && <EventFields style={styles.above} />}
      {editor}
      {isInstagram && kind !== 'story' && (
        <View style={styles.below}>
          {kind === 'reel' ? (
            <>
              <ShareToFeedSwitch />
              <TagButton provider={provider} />
              <AudioTitle />
            </>
          ) : (
            <InstaVideoInfo />
          )}
          <LinkInBio provider={provider} />
        </View>
      )}
      {provider === 'facebook' && kind !== 'story' && (
        <View style={styles.below}>
          <TagButton provider={provider} />
        </View>
      )}
      {provider === 'google' && kind && (
        <View style={styles.below}>
          <GMBUpdate type={kind} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  above: { marginTop: spacing.md, marginHorizontal: spacing.xl },
  below: { paddingHorizontal: spacing.xl, paddingBottom: spacing.xl, gap: spacing.md },
});
