// The small controls under the editor of an Instagram or Facebook video. Each takes no room where it does not apply.
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateDetail, newPostUpdateInstagramFeed } from '@/features/composer-state';
import type { Provider, Version } from '@/foundation/records';
import { isUploading } from '@/foundation/rules/mediaItems';
import { isPhotoOrVideo } from '@/foundation/rules/versions';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { CheckboxWithText, InfoText, LabelledInput, Row } from '@/kit';
import { taggingFeature } from '../tagging/tagging';
import { hasTags } from '../tile/tileRules';
import { isAutomatic } from './optionRules';

const isAutomaticVideo = (version: Version) => version.type === 'video' && isAutomatic(version);

const useInstagram = <Value,>(read: (version: Version) => Value) =>
  useAppSelector(state => read(getVersion(state, 'instagram')));

export function ShareToFeedSwitch() {
  const dispatch = useAppDispatch();
  const isShown = useInstagram(isAutomaticVideo);
  const feed = useInstagram(({ details }) => details?.feed ?? true);
  if (!isShown) return null;
  return (
    <CheckboxWithText
      text={AppStrings.NEW_POST_ALSO_SHARE_TO_FEED}
      checked={feed}
      onPress={() => dispatch(newPostUpdateInstagramFeed(!feed))}
    />
  );
}

export function AudioTitle() {
  const dispatch = useAppDispatch();
  const isShown = useInstagram(version => isPhotoOrVideo(version) && isAutomatic(version));
  const audio = useInstagram(({ details }) => details?.audio);
  if (!isShown) return null;
  return (
    <LabelledInput
      title={AppStrings.NEW_POST_RENAME_AUDIO}
      placeholder={AppStrings.NEW_POST_ORIGINAL_AUDIO}
      value={audio}
      onChangeText={text => dispatch(newPostUpdateDetail('audio', text))}
    />
  );
}

export function InstaVideoInfo() {
  const { translate } = useTranslation();
  const isVideo = useInstagram(({ type }) => type === 'video');
  return isVideo && <InfoText type={infoType.info} text={translate(AppStrings.NEW_POST_SHARED_AS_REELS)} />;
}

/** Tags belong to the whole video, and can be added once it is uploaded. */
export function TagButton({ provider }: { provider: Provider }) {
  const navigation = useNavigation();
  const isShown = useAppSelector(state => isAutomaticVideo(getVersion(state, provider)));
  const items = useAppSelector(state => getVersion(state, provider).media);
  const texts = taggingFeature[provider]?.texts;
  const media = items?.[0];
  if (!isShown || !texts || !media) return null;
  return (
    <Row
      chevron
      icon="tag"
      title={items.some(hasTags) ? texts.editTags : texts.addTagOptionText}
      disabled={isUploading(media)}
      onPress={() => !isUploading(media) && navigation.navigate('TaggingScreen', { media, provider })}
    />
  );
}
