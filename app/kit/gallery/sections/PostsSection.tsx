import { useState } from 'react';
import { View } from 'react-native';
import { baseUrl } from '@/foundation/config';
import type { Media } from '@/foundation/records';
import { spacing, useTheme } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import {
  AddLabel,
  AlternativeText,
  Button,
  Card,
  type ChosenLabel,
  LabelsList,
  NewPostProgressLoading,
  ProgressPopUp,
  Screen,
  Strip,
  useOverlay,
} from '../..';
import { ReloadRow, ReloadScrollView } from '../../list';
import { FullScreenVideo, PhotoMedia } from '../../media';
import { pause } from '../pause';
import { samplePicture } from '../samples';
import { Specimen } from '../Specimen';

const FIRST_CAPTION = 'A hill under the sun';
const content = { padding: spacing.xl, paddingTop: 0, gap: spacing.lg };
const picture: Media = { id: 1, type: 'photo', path: samplePicture(200), user_tags: [{ username: 'maya' }] };

/** The labels and the video come from the service: sign in first. */
export function PostsSection() {
  const colors = useTheme();
  const [labels, setLabels] = useState<ChosenLabel[]>([]);
  const [caption, setCaption] = useState(FIRST_CAPTION);
  const labelsDialog = useOverlay();
  const altText = useOverlay();
  const video = useOverlay();
  const photo = { ...picture, caption };

  const reload = () => pause(400).then(() => setCaption(FIRST_CAPTION));
  const saveLabels = (chosen: ChosenLabel[]) => {
    setLabels(chosen);
    labelsDialog.hide();
  };

  return (
    <Screen>
      <ReloadScrollView onReload={reload} contentContainerStyle={content}>
        <ReloadRow onReload={reload} />
        <Specimen name="AddLabel">
          <LabelsList canAdd labels={labels} onAddNewPress={labelsDialog.open} />
          <AddLabel
            {...labelsDialog.props}
            selectedLabels={labels}
            maximumAllowedLabels={3}
            onSave={saveLabels}
            onCancel={labelsDialog.hide}
          />
        </Specimen>
        <Specimen name="AlternativeText, FullScreenVideo" inRow>
          <Button small title={AppStrings.NEW_POST_ALTERNATIVE_TEXT} onPress={altText.open} />
          <AlternativeText
            {...altText.props}
            media={photo}
            charactersLimit={30}
            customAltTextSave={setCaption}
            onCancel={altText.hide}
          />
          <Button small title={AppStrings.CALENDAR_VIDEO} onPress={video.open} />
          <FullScreenVideo url={`${baseUrl}/clips/fjord.mp4`} visible={video.isVisible} onDismiss={video.hide} />
        </Specimen>
        <Specimen name="PhotoMedia">
          <Strip>
            <PhotoMedia media={photo} isReminder shouldShowTags onPress={altText.open} />
            <PhotoMedia media={{ ...picture, type: 'gif' }} isVertical />
            <PhotoMedia media={picture} isVertical provider="pinterest" />
          </Strip>
          <PhotoMedia media={picture} aspectRatio={1.91} fromTaggingScreen />
          <View style={{ paddingVertical: spacing.xl, backgroundColor: colors.black }}>
            <PhotoMedia media={photo} fromCollectionScreen />
          </View>
        </Specimen>
        <Specimen name="NewPostProgressLoading">
          <Card>
            <NewPostProgressLoading loading postAction="publish" />
          </Card>
          <Card>
            <NewPostProgressLoading loading={false} postAction="publish" isStory />
          </Card>
          <Card>
            <NewPostProgressLoading loading={false} postAction="schedule" failures />
          </Card>
        </Specimen>
        <Specimen name="ProgressPopUp">
          <Card>
            <ProgressPopUp
              title={AppStrings.TOOLS_SAVING_MEDIA}
              subtitle={AppStrings.TOOLS_DOWNLOADING_MEDIA_SUBTITLE}
              showProgress
              received={29}
              total={100}
              currentMedia={2}
              numberOfMedias={5}
            />
          </Card>
        </Specimen>
      </ReloadScrollView>
    </Screen>
  );
}
