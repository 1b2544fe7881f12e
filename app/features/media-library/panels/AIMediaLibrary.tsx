import { useEffect, useState } from 'react';
import { generateAIImages, resetAIImages } from '@/core/actions/ai';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { AiImage } from '@/foundation/records';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, CancelAndSave, FailedState, Indicator, Searchbar, useIsMounted } from '@/kit';
import type { PanelProps } from '../picker/types';
import { MediaGrid } from '../tile/MediaGrid';
import { MediaLibraryItem } from '../tile/MediaLibraryItem';
import { PanelLayout } from './PanelLayout';
import { useChoice } from './useChoice';
import { fetchMedia, useHandOn } from './useHandOn';

export function AIMediaLibrary(panel: PanelProps) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const images = useAppSelector(({ ai }) => ai.aiImages);
  const isGenerating = useAppSelector(({ ai }) => Boolean(ai.generateAIImagesLoading));
  const isFetching = useAppSelector(({ mediaLibrary }) => Boolean(mediaLibrary.mediaFromUrlLoading));
  const handOn = useHandOn(panel);
  const isOpen = useIsMounted();
  const choice = useChoice<AiImage>();
  const [prompt, setPrompt] = useState('');
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => () => void dispatch(resetAIImages()), [dispatch]);

  async function onGenerate() {
    choice.clear();
    const result = await dispatch(generateAIImages(prompt));
    // The next opening is to begin with the samples, not with what came too late.
    if (result && !isOpen()) return void dispatch(resetAIImages());
    setHasFailed(failed(result));
    if (failed(result)) showError(firstError(result));
  }

  const addresses = choice.items.map(({ url }) => ({ url }));

  return (
    <PanelLayout
      header={
        <Searchbar
          placeholder={AppStrings.MEDIA_AI_SEARCH_PLACEHOLDER}
          value={prompt}
          onChangeText={setPrompt}
          loading={isGenerating}
        />
      }
      footer={
        <>
          <Button
            title={AppStrings.PLACEHOLDERS_GENERATE}
            icon="sparkles"
            buttonType={addresses.length > 0 ? 'tertiary' : 'primary'}
            isLoading={isGenerating}
            isDisabled={isFetching}
            onPress={onGenerate}
          />
          <CancelAndSave
            saveTitle={AppStrings.MEDIA_USE_MEDIA}
            canSave={addresses.length > 0}
            canCancel={!isGenerating && !isFetching}
            onSave={() => handOn(fetchMedia(addresses, panel.owner))}
            onCancel={panel.onClose}
          />
        </>
      }
    >
      {isGenerating ? (
        <Indicator style={sharedStyles.fill} />
      ) : (
        <MediaGrid
          items={images}
          keyOf={({ id }) => id}
          empty={
            hasFailed ? (
              <FailedState message={translate(AppStrings.APP_REQUEST_FAILED)} isChange onRetry={onGenerate} />
            ) : undefined
          }
          renderItem={(image, index) => (
            <MediaLibraryItem
              media={image}
              label={`${translate(AppStrings.NEW_POST_PHOTO)} ${index + 1}`}
              isSelecting
              selected={choice.has(image)}
              onPress={() => choice.toggle(image)}
            />
          )}
        />
      )}
    </PanelLayout>
  );
}
