import { View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { EditThumbnail } from '@/features/composer-media';
import { newPostAddLink, newPostAddSublink, newPostEditLink, newPostRemoveLink } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { PostLink, Provider } from '@/foundation/records';
import type { LinkAction } from '@/foundation/tables/composer';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet, CornerButton, PopUp, useOverlay } from '@/kit';
import { AddNewLink } from './AddNewLink';
import { EditLinkTitleAndDescription } from './EditLinkTitleAndDescription';
import { LinkCard } from './LinkCard';
import { LinkOptionsActionSheet } from './LinkOptionsActionSheet';

interface Props {
  provider: Provider;
  link: PostLink;
  /** Its place in a carousel. */
  index: number;
  numberOfCards: number;
}

/** A link's card with its options. */
export function LinkPreview({ provider, link, index, numberOfCards }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const sheet = useOverlay();
  const popUp = useOverlay<LinkAction>();
  const shown = popUp.isVisible && popUp.value;
  const label = translate(AppStrings.NEW_POST_LINK_OPTIONS);

  const run = async (action: LinkAction) => {
    await sheet.close();
    if (action === 'remove') dispatch(newPostRemoveLink(index));
    else if (action === 'reattach_link') dispatch(newPostAddSublink(link));
    else popUp.open(action);
  };

  const edit = (change: Partial<PostLink>) => {
    popUp.hide();
    dispatch(newPostEditLink(provider, { ...link, ...change }, index));
  };

  const attach = async (address: string) => {
    popUp.hide();
    const result = await dispatch(newPostAddLink(address));
    if (wentThrough(result) && result.payload.data.link?.type === 'error') {
      showError(translate(AppStrings.NEW_POST_LINK_UNREADABLE));
    }
  };

  return (
    <View>
      <LinkCard link={link} />
      <CornerButton icon="ellipsis" label={label} onPress={() => sheet.open()} />
      <ActionSheet {...sheet.props} label={label}>
        <LinkOptionsActionSheet provider={provider} numberOfCards={numberOfCards} onMethodSelected={run} />
      </ActionSheet>
      <PopUp isVisible={shown === 'attach_new_link'} title={translate(AppStrings.NEW_POST_ATTACH_LINK)}>
        <AddNewLink onCancel={popUp.hide} onContinue={attach} />
      </PopUp>
      <PopUp
        isVisible={shown === 'editTitleAndDescription'}
        title={translate(AppStrings.NEW_POST_EDIT_TITLE_AND_DESCRIPTION)}
      >
        <EditLinkTitleAndDescription
          link={link}
          onCancel={popUp.hide}
          onContinue={(title, description) => edit({ title, description })}
        />
      </PopUp>
      <PopUp isVisible={shown === 'editThumbnail'} label={translate(AppStrings.NEW_POST_CHANGE_THUMBNAIL)}>
        <EditThumbnail
          canUpload
          thumbnails={link.images ?? []}
          defaultThumbnailIndex={link.default_image}
          onCancel={popUp.hide}
          onSave={(images, default_image) => edit({ images, default_image })}
        />
      </PopUp>
    </View>
  );
}
