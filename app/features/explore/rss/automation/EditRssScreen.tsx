import { useEffect, useRef } from 'react';
import { View, type ScrollView } from 'react-native';
import { LONGEST_WAIT, wholeNumberUpTo } from '@/foundation/rules/amounts';
import { infoType } from '@/foundation/tables/infoType';
import { timeUnits } from '@/foundation/tables/timeUnits';
import { AppStrings, useTranslation } from '@/i18n';
import {
  AmountField,
  CancelAndSave,
  CheckboxWithText,
  Choices,
  Divider,
  FormScreen,
  InfoText,
  type RouteProps,
} from '@/kit';
import { TargetAccounts } from './TargetAccounts';
import { listsOf } from './targets';
import { useAutomation, type Settings } from './useAutomation';

const actions = [
  { action: 'none', title: AppStrings.EXPLORE_NO_ACTION },
  { action: 'post_now', title: AppStrings.EXPLORE_AUTO_POST },
  { action: 'auto_schedule', title: AppStrings.EXPLORE_AUTO_SCHEDULE },
] as const;

const SCROLL_DELAY = 200;

/** A feed's automation: what becomes of its new articles. */
export function EditRssScreen(props: RouteProps<'EditRssScreen'>) {
  const { translate } = useTranslation();
  const { targets, tell, settings, change, apply } = useAutomation(props);
  const chosenCount = listsOf(targets).chosen.length;
  const { hasDelay } = settings;

  // The delay's box and its fields appear at the very end, so they are scrolled into sight.
  const scroll = useRef<ScrollView>(null);
  useEffect(() => {
    if (chosenCount !== 2 && !hasDelay) return;
    const timer = setTimeout(() => scroll.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [chosenCount, hasDelay]);

  return (
    <FormScreen
      scrollRef={scroll}
      footer={
        <CancelAndSave
          saveTitle={AppStrings.PLACEHOLDERS_APPLY}
          onSave={apply}
          onCancel={() => props.navigation.goBack()}
        />
      }
    >
      <InfoText type={infoType.info} text={translate(AppStrings.EXPLORE_KAVORI_AUTOMATICALLY_PULLS_NEW_POSTS)} />
      <Choices
        label={translate(AppStrings.EXPLORE_FEED_ACTION)}
        items={actions}
        textOf={({ title }) => translate(title)}
        isChosen={({ action }) => action === targets.action}
        onChoose={({ action }) => tell({ type: 'action', action })}
      />
      {targets.action !== 'none' && (
        <>
          <Divider />
          <PostShape settings={settings} change={change} />
          <TargetAccounts targets={targets} tell={tell} />
        </>
      )}
      {targets.action === 'post_now' && chosenCount >= 2 && <Delay settings={settings} change={change} />}
    </FormScreen>
  );
}

interface PartProps {
  settings: Settings;
  change: (changes: Partial<Settings>) => void;
}

function PostShape({ settings: { title_as_caption, description_as_caption, post_as_photo }, change }: PartProps) {
  const { translate } = useTranslation();
  const note = post_as_photo
    ? AppStrings.EXPLORE_NEW_ARTICLES_SHARED_AS_PHOTO
    : AppStrings.EXPLORE_NEW_ARTICLES_SHARED_AS_LINKS;

  return (
    <>
      <View>
        <CheckboxWithText
          text={AppStrings.NEWS_USE_ARTICLE_AS_CAPTION}
          checked={title_as_caption}
          onPress={() => change({ title_as_caption: !title_as_caption })}
        />
        <CheckboxWithText
          text={AppStrings.NEWS_USE_DESCRIPTION_AS_CAPTION}
          checked={description_as_caption}
          onPress={() => change({ description_as_caption: !description_as_caption })}
        />
        <Choices
          label={translate(AppStrings.EXPLORE_FEED_POST_AS)}
          items={[false, true]}
          textOf={asPhoto => translate(asPhoto ? AppStrings.EXPLORE_POST_AS_PHOTOS : AppStrings.EXPLORE_POST_AS_LINKS)}
          isChosen={asPhoto => asPhoto === post_as_photo}
          onChoose={asPhoto => change({ post_as_photo: asPhoto })}
        />
      </View>
      <InfoText type={infoType.info} text={translate(note)} />
    </>
  );
}

function Delay({ settings: { hasDelay, duration, unit }, change }: PartProps) {
  return (
    <>
      <CheckboxWithText
        text={AppStrings.NEWS_ADD_POSTING_DELAY_BETWEEN_ACCOUNTS}
        checked={hasDelay}
        onPress={() => change({ hasDelay: !hasDelay })}
      />
      {hasDelay && (
        <AmountField
          title={AppStrings.EXPLORE_POSTING_DELAY}
          amount={duration}
          filter={wholeNumberUpTo(LONGEST_WAIT)}
          onAmountChange={amount => change({ duration: Number(amount) })}
          units={timeUnits}
          unit={unit}
          onUnitChange={chosen => change({ unit: chosen })}
        />
      )}
    </>
  );
}
