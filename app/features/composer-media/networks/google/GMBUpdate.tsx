import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateGoogleDetails } from '@/features/composer-state';
import type { PostKind } from '@/foundation/records';
import { CallToActionOption, callToActionValues, googleCategoryOptions } from '@/foundation/tables/googleBusiness';
import { AppStrings, useTranslation } from '@/i18n';
import { ChoiceField, DetailField, UrlField } from './fields';

/** The fields of a Google post that stand under its editor. */
export function GMBUpdate({ type }: { type: PostKind }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  // The version's `title` is the category of a photo, and the button of an update or an event.
  const chosen = useAppSelector(state => getVersion(state, 'google').title);
  const choose = (key: string) =>
    dispatch(newPostUpdateGoogleDetails('title', key === callToActionValues.NO_BUTTON ? null : key));
  const optional = translate(AppStrings.NEW_POST_OPTIONAL);

  if (type === 'offer') return <OfferInputs optional={optional} />;

  if (type === 'photo') {
    return (
      <ChoiceField
        title={AppStrings.NEW_POST_CATEGORY}
        helperText={optional}
        choices={googleCategoryOptions}
        chosen={chosen}
        onChoose={choose}
      />
    );
  }

  const isCall = chosen === callToActionValues.CALL;
  return (
    <>
      <ChoiceField
        title={AppStrings.NEW_POST_ADD_CALL_TO_ACTION}
        helperText={isCall ? translate(AppStrings.NEW_POST_PRIMARY_PHONE_GOOGLE_WARNING) : optional}
        choices={CallToActionOption}
        chosen={chosen}
        onChoose={choose}
      />
      {chosen && !isCall ? (
        <UrlField title={AppStrings.NEW_POST_URL} errorMessage={translate(AppStrings.NEW_POST_INVALID_URL)} />
      ) : null}
    </>
  );
}

function OfferInputs({ optional }: { optional: string }) {
  return (
    <>
      <DetailField name="coupon" title={AppStrings.NEW_POST_COUPON_CODE} helperText={optional} />
      <UrlField title={AppStrings.NEW_POST_LINK_TO_REDEEM_OFFER} helperText={optional} />
      <DetailField name="terms" title={AppStrings.NEW_POST_TERMS_AND_CONDITIONS} helperText={optional} />
    </>
  );
}
