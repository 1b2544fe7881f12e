import type { Provider } from '@/foundation/records';
import type { LinkAction } from '@/foundation/tables/composer';
import { providersSupportingLinkEdit } from '@/foundation/tables/networks';
import { AppStrings } from '@/i18n';
import { ActionItem } from '@/kit';

const MOST_CARDS = 5;

interface Props {
  provider: Provider;
  numberOfCards: number;
  onMethodSelected: (action: LinkAction) => void;
}

export function LinkOptionsActionSheet({ provider, numberOfCards, onMethodSelected }: Props) {
  const isFull = numberOfCards >= MOST_CARDS;
  return (
    <>
      {providersSupportingLinkEdit.includes(provider) && (
        <>
          <ActionItem
            icon="pencil"
            title={AppStrings.LINK_OPTIONS_EDIT_TITLE_AND_DESCRIPTION}
            onPress={() => onMethodSelected('editTitleAndDescription')}
          />
          <ActionItem
            icon="image"
            title={AppStrings.LINK_OPTIONS_EDIT_THUMBNAIL}
            onPress={() => onMethodSelected('editThumbnail')}
          />
        </>
      )}
      {provider === 'facebook' && (
        <>
          <ActionItem
            icon="copy"
            title={AppStrings.LINK_OPTIONS_REATTACH_LINK}
            disabled={isFull}
            onPress={() => onMethodSelected('reattach_link')}
          />
          <ActionItem
            icon="link"
            title={AppStrings.LINK_OPTIONS_ATTACH_NEW_LINK}
            disabled={isFull}
            onPress={() => onMethodSelected('attach_new_link')}
          />
        </>
      )}
      <ActionItem
        destructive
        icon="trash"
        title={AppStrings.LINK_OPTIONS_REMOVE}
        onPress={() => onMethodSelected('remove')}
      />
    </>
  );
}
