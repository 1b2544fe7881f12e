import type { IconName } from '@/foundation/icons';
import type { Media } from '@/foundation/records';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ActionItem } from '@/kit';
import { taggingFeature } from '../tagging/tagging';
import { tileActions, type TileAction, type TilePlace, type TileRights } from './tileRules';

const looks: Record<TileAction, { icon: IconName; title: TextKey }> = {
  edit: { icon: 'pencil', title: AppStrings.IMAGE_ACTIONS_EDIT_MEDIA },
  editThumbnail: { icon: 'image', title: AppStrings.IMAGE_ACTIONS_EDIT_THUMBNAIL },
  alternative_text: { icon: 'caseSensitive', title: AppStrings.IMAGE_ACTIONS_ALTERNATIVE_TEXT },
  remove: { icon: 'trash', title: AppStrings.IMAGE_ACTIONS_REMOVE },
  tag: { icon: 'tag', title: AppStrings.NEW_POST_TAG_PEOPLE },
};

interface Props {
  media: Media;
  place: TilePlace;
  rights: TileRights;
  onMethodSelected: (action: TileAction) => unknown;
}

/** The rows of a tile's sheet. */
export function ImageOptionsActionSheet({ media, place, rights, onMethodSelected }: Props) {
  const { translate } = useTranslation();
  const tagTitle = place.provider && taggingFeature[place.provider]?.texts.addTagOptionText;

  return tileActions(media, place, rights).map(({ action, disabled }) => (
    <ActionItem
      key={action}
      directTranslation
      title={translate((action === 'tag' && tagTitle) || looks[action].title, {
        media: translate(AppStrings.NEW_POST_PHOTO),
      })}
      icon={looks[action].icon}
      disabled={disabled}
      destructive={action === 'remove'}
      onPress={() => onMethodSelected(action)}
    />
  ));
}
