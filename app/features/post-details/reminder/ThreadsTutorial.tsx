import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import fbProfileTutorial from '@/assets/videos/fbProfileTutorial.mp4';
import threadsTutorial from '@/assets/videos/threadsTutorial.mp4';
import twitterTutorial from '@/assets/videos/twitterTutorial.mp4';
import { Video } from '@/device/video';
import type { Network } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import type { ByProvider } from '@/foundation/tables/networks';
import { articleLinks } from '@/foundation/tables/reminders';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Card, CheckboxWithText, InfoText, openLink } from '@/kit';

const clips: ByProvider<number> = { threads: threadsTutorial, twitter: twitterTutorial, facebook: fbProfileTutorial };

interface Props {
  provider: Network;
  /** `isLastTime`: the user doesn't want to see the tutorial again. */
  onContinue: (isLastTime: boolean) => unknown;
  onCancel: () => void;
}

/** The content of the sheet that shows how a post is finished in its network's app. */
export function ThreadsTutorial({ provider, onContinue, onCancel }: Props) {
  const { translate } = useTranslation();
  const [isTicked, setIsTicked] = useState(false);
  const article = articleLinks[provider];
  const clip = clips[provider];

  return (
    <View style={styles.content}>
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.NEW_POST_IF_YOU_WANT_TO_KNOW_MORE)}
        pressableText={translate(AppStrings.NEW_POST_TUTORIAL)}
        onPressPressableText={() => article && openLink(article)}
      />
      {clip !== undefined && (
        <Card flush kind="quiet" style={styles.clip}>
          <Video
            source={clip}
            label={translate(AppStrings.POST_DETAILS_HOW_IT_WILL_WORK)}
            playing
            ambient
            style={sharedStyles.fill}
          />
        </Card>
      )}
      <CheckboxWithText
        text={AppStrings.POST_DETAILS_DONT_SHOW_AGAIN}
        checked={isTicked}
        onPress={() => setIsTicked(!isTicked)}
      />
      <CancelAndSave
        saveTitle={AppStrings.PLACEHOLDERS_CONTINUE}
        onSave={() => onContinue(isTicked)}
        onCancel={onCancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.xl, gap: spacing.md },
  // The clips' own shape.
  clip: { height: normalize(350), aspectRatio: 6 / 7, alignSelf: 'center' },
});
