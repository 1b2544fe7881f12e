import type { ByProvider } from '@/foundation/tables/networks';
import type { TaggingNetwork } from '@/foundation/tables/networkTraits';
import { AppStrings, type TextKey } from '@/i18n';

type ByMediaType<Value> = Readonly<Record<'photo' | 'video', Value>>;

export interface TaggingTab {
  title: TextKey;
  key: 'people' | 'collaborators' | 'products';
  /** The list of the media item that holds this tab's tags. */
  tagsKey: 'user_tags' | 'collaborator_tags' | 'product_tags';
  /** Offers every selected account of the network; the other tabs offer only those without `instagram_api`. */
  isPeople?: true;
  /** Each tag belongs to the account whose catalogue it came from. */
  isProducts?: true;
  showSocialNetworks?: true;
  /** Not read: `ProductTagInput` names the endpoint itself. */
  productsEndpoint?: string;
  /** Over all media of the version. Null: this type of media takes none. */
  maxNumberOfTags: ByMediaType<number | null>;
  maxNumberOfTagsPerMedia?: ByMediaType<number>;
  shouldSpecifyPosition: ByMediaType<boolean>;
  showTagNumber: ByMediaType<boolean>;
  texts: {
    infoText: Partial<ByMediaType<TextKey>>;
    noneOfTheAccountSupport: TextKey;
    tagLimit: TextKey;
    tagLimitTooltip: TextKey;
    inputTitle: TextKey;
    inputPlaceholder: TextKey;
  };
}

interface TaggingFeature {
  tabs: readonly TaggingTab[];
  /** The labels of the tag button while none of the version's media has tags, and afterwards. */
  texts: { addTagOptionText: TextKey; editTags: TextKey };
}

const onPhotos: ByMediaType<boolean> = { photo: true, video: false };
const nowhere: ByMediaType<boolean> = { photo: false, video: false };

const collaboratorTexts = {
  infoText: {
    photo: AppStrings.NEW_POST_TAP_PHOTO_TO_TAG_COLLABORATORS,
    video: AppStrings.NEW_POST_SEARCH_FOR_COLLABORATORS_TO_TAG,
  },
  noneOfTheAccountSupport: AppStrings.NEW_POST_NONE_OF_THE_ACCOUNTS_SUPPORT_COLLAB_TAGGING,
  tagLimit: AppStrings.NEW_POST_REACHED_TAG_LIMIT,
  inputPlaceholder: AppStrings.EMPTY,
} as const;

export const taggingFeature: ByProvider<TaggingFeature> = {
  instagram: {
    tabs: [
      {
        title: AppStrings.NEW_POST_PEOPLE,
        key: 'people',
        tagsKey: 'user_tags',
        isPeople: true,
        maxNumberOfTags: { photo: 20, video: 20 },
        shouldSpecifyPosition: onPhotos,
        showTagNumber: onPhotos,
        texts: {
          infoText: {
            photo: AppStrings.NEW_POST_TAP_PHOTO_TO_TAG_PEOPLE,
            video: AppStrings.NEW_POST_SEARCH_FOR_PEOPLE_TO_TAG,
          },
          noneOfTheAccountSupport: AppStrings.NEW_POST_NONE_OF_THE_ACCOUNTS_SUPPORT_TAGGING,
          tagLimit: AppStrings.NEW_POST_REACHED_TAG_LIMIT,
          tagLimitTooltip: AppStrings.NEW_POST_TAG_LIMIT_TOOLTIP,
          inputTitle: AppStrings.NEW_POST_INSTAGRAM_USERNAME,
          inputPlaceholder: AppStrings.EMPTY,
        },
      },
      {
        title: AppStrings.NEW_POST_COLLABORATORS,
        key: 'collaborators',
        tagsKey: 'collaborator_tags',
        maxNumberOfTags: { photo: 3, video: 3 },
        shouldSpecifyPosition: onPhotos,
        showTagNumber: onPhotos,
        texts: {
          ...collaboratorTexts,
          tagLimitTooltip: AppStrings.EMPTY,
          inputTitle: AppStrings.NEW_POST_INSTAGRAM_USERNAME,
        },
      },
      {
        title: AppStrings.NEW_POST_PRODUCTS,
        key: 'products',
        tagsKey: 'product_tags',
        isProducts: true,
        showSocialNetworks: true,
        productsEndpoint: 'instagram_products',
        maxNumberOfTags: { photo: 20, video: 20 },
        maxNumberOfTagsPerMedia: { photo: 5, video: 5 },
        shouldSpecifyPosition: onPhotos,
        showTagNumber: onPhotos,
        texts: {
          infoText: {
            photo: AppStrings.NEW_POST_TAP_PHOTO_TO_TAG_PRODUCTS,
            video: AppStrings.NEW_POST_SEARCH_FOR_PRODUCTS_TO_TAG,
          },
          noneOfTheAccountSupport: AppStrings.NEW_POST_NONE_OF_THE_ACCOUNTS_SUPPORT_PRODUCT_TAGGING,
          tagLimit: AppStrings.NEW_POST_REACHED_TAG_LIMIT,
          tagLimitTooltip: AppStrings.EMPTY,
          inputTitle: AppStrings.NEW_POST_SEARCH_PRODUCTS,
          inputPlaceholder: AppStrings.NEW_POST_SEARCH_BY_PRODUCT_NAME_OR_SKU,
        },
      },
    ],
    texts: { addTagOptionText: AppStrings.NEW_POST_TAG_PEOPLE_OR_PRODUCTS, editTags: AppStrings.NEW_POST_EDIT_TAGS },
  },
  facebook: {
    tabs: [
      {
        title: AppStrings.NEW_POST_COLLABORATORS,
        key: 'collaborators',
        tagsKey: 'collaborator_tags',
        maxNumberOfTags: { photo: null, video: 1 },
        shouldSpecifyPosition: nowhere,
        showTagNumber: nowhere,
        texts: {
          ...collaboratorTexts,
          tagLimitTooltip: AppStrings.NEW_POST_TAG_COLLABORATORS_TOOLTIP,
          inputTitle: AppStrings.NEW_POST_FACEBOOK_PAGE,
        },
      },
    ],
    texts: { addTagOptionText: AppStrings.NEW_POST_TAG_COLLABORATORS, editTags: AppStrings.NEW_POST_EDIT_TAGS },
  },
  twitter: {
    tabs: [
      {
        title: AppStrings.NEW_POST_PEOPLE,
        key: 'people',
        tagsKey: 'user_tags',
        maxNumberOfTags: { photo: 10, video: null },
        shouldSpecifyPosition: nowhere,
        showTagNumber: nowhere,
        texts: {
          infoText: { photo: AppStrings.NEW_POST_SEARCH_FOR_PEOPLE_TO_TAG },
          noneOfTheAccountSupport: AppStrings.NEW_POST_NONE_OF_THE_ACCOUNTS_SUPPORT_TAGGING,
          tagLimit: AppStrings.NEW_POST_REACHED_TAG_LIMIT,
          tagLimitTooltip: AppStrings.EMPTY,
          inputTitle: AppStrings.NEW_POST_TWITTER_X_ACCOUNT,
          inputPlaceholder: AppStrings.EMPTY,
        },
      },
    ],
    texts: { addTagOptionText: AppStrings.NEW_POST_TAG_PEOPLE, editTags: AppStrings.NEW_POST_EDIT_TAGS },
  },
} satisfies Record<TaggingNetwork, TaggingFeature>;
