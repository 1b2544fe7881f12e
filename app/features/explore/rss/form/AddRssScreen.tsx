import { useAppSelector } from '@/core/hooks';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, FormScreen, InfoText, LabelledInput, useHeaderTitle, type RouteProps } from '@/kit';
import { WordsField } from '../../words/WordsField';
import { MOST_KEYWORDS, useFeedForm } from './useFeedForm';

/** Adds a feed, or edits its name and keywords. Either way, the screen for its automation follows. */
export function AddRssScreen(props: RouteProps<'AddRssScreen'>) {
  const { translate } = useTranslation();
  const { isEdit, name, setName, url, setUrl, include, exclude, submit } = useFeedForm(props);
  const isGathering = useAppSelector(state => state.explore.addRssFeedLoading);
  useHeaderTitle(translate(isEdit ? AppStrings.EXPLORE_EDIT_RSS_FEED : AppStrings.EXPLORE_ADD_RSS_FEED));

  const footer = (
    <>
      {isGathering && <InfoText type={infoType.info} text={translate(AppStrings.EXPLORE_GATHERING_RSS_DATA_LOADING)} />}
      <CancelAndSave
        saveTitle={isEdit ? AppStrings.PLACEHOLDERS_NEXT : AppStrings.PLACEHOLDERS_ADD}
        canSave={name !== '' && url !== ''}
        canCancel={!isGathering}
        isLoading={isGathering}
        onSave={submit}
        onCancel={() => props.navigation.goBack()}
      />
    </>
  );

  return (
    <FormScreen footer={footer}>
      <InfoText type={infoType.info} text={translate(AppStrings.EXPLORE_KAVORI_AUTOMATICALLY_PULLS_NEW_POSTS)} />
      <LabelledInput title={AppStrings.EXPLORE_FEED_NAME} value={name} onChangeText={setName} />
      <LabelledInput
        title={AppStrings.EXPLORE_FEED_URL}
        keyboardType="url"
        autoCapitalize="none"
        editable={!isEdit}
        value={url}
        onChangeText={setUrl}
      />
      <WordsField
        title={AppStrings.EXPLORE_INCLUDE_KEYWORDS}
        placeholder={AppStrings.EXPLORE_ADD_A_KEYWORD_AND_PRESS_ENTER}
        list={include}
        note={
          include.words.length >= MOST_KEYWORDS ? AppStrings.EXPLORE_CANNOT_INCLUDE_MORE_THAN_20_KEYWORDS : undefined
        }
      />
      <WordsField
        title={AppStrings.EXPLORE_EXCLUDE_KEYWORDS}
        placeholder={AppStrings.EXPLORE_ADD_A_KEYWORD_AND_PRESS_ENTER}
        list={exclude}
        note={
          exclude.words.length >= MOST_KEYWORDS ? AppStrings.EXPLORE_CANNOT_EXCLUDE_MORE_THAN_20_KEYWORDS : undefined
        }
      />
    </FormScreen>
  );
}
