import { View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { updateTikTokOptions } from '@/features/composer-state';
import { outsidePages } from '@/foundation/config';
import type { PostDetails } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { CheckboxWithText, InfoText, openLink, Text } from '@/kit';

const promotions = [
  { option: 'promotional', title: AppStrings.NEW_POST_YOUR_BRAND, note: AppStrings.NEW_POST_PROMOTE_OWN_BUSINESS },
  { option: 'paid', title: AppStrings.NEW_POST_BRANDED_CONTENT, note: AppStrings.NEW_POST_PROMOTING_ANOTHER_BRAND },
] as const;

const linkTo = (address: string) => <Text color="link" onPress={() => openLink(address)} />;

/** In place of an empty "and", whose spaces would leave a gap in the line. */
const Omitted = () => null;

/** Whom a disclosed post promotes, and the terms to which the user agrees by posting. */
export function Disclosure({ details }: { details: PostDetails }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isDisclosed = details.hasDiscloseVideoContent;
  const isBranded = details.paid || details.promotional;

  return (
    <>
      {isDisclosed && (
        <InfoText type={infoType.info} text={translate(AppStrings.NEW_POST_LABELED_PROMOTIONAL_CONTENT)} />
      )}
      <Text variant="caption">{translate(AppStrings.NEW_POST_TURN_ON_TO_DISCLOSE)}</Text>
      {isDisclosed &&
        promotions.map(({ option, title, note }) => (
          <View key={option}>
            <CheckboxWithText
              text={title}
              checked={Boolean(details[option])}
              onPress={() => dispatch(updateTikTokOptions(!details[option], option))}
            />
            <Text variant="caption">{translate(note)}</Text>
          </View>
        ))}
      <Text color="textMuted">
        <LocalizedText
          textKey={AppStrings.NEW_POST_BRANDED_CONENT_POLICY_AND_MUSIC_USAGE}
          options={{
            branded: isBranded ? translate(AppStrings.NEW_POST_BRANDED_CONTENT_POLICY) : '',
            and: isBranded ? translate(AppStrings.NEW_POST_AND) : '',
          }}
          components={{
            ...(isBranded ? { branded: linkTo(outsidePages.tiktokBrandedContent) } : { grayed: <Omitted /> }),
            music: linkTo(outsidePages.tiktokMusicUsage),
          }}
        />
      </Text>
    </>
  );
}
