import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { keepFocus } from '@/device/keepFocus';
import type { Account, HashtagSuggestion } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { ActionSheet, type ActionSheetProps, FailedState, LiveText, LoadingShapes, Searchbar } from '@/kit';
import { HashtagItem } from './HashtagItem';
import { useHashtags } from './useHashtags';

interface Props {
  /** Gets what is to be appended: a space and the hashtag. */
  addHashtag: (text: string) => void;
  /** For a comment: while the post is customized, this account's version is read in place of the open one. */
  selectedAccount?: Pick<Account, 'provider'>;
}

/** The sheet that suggests hashtags for the post or for keywords. It stays open for several. */
export function HashtagsScreen({
  addHashtag,
  selectedAccount,
  ...sheet
}: Props & Pick<ActionSheetProps, 'isVisible' | 'onHide' | 'onHidden'>) {
  const { translate } = useTranslation();
  return (
    <ActionSheet {...sheet} title={translate(AppStrings.NEW_POST_HASHTAGS)} height="45%" hasOwnScroll>
      <Hashtags addHashtag={addHashtag} selectedAccount={selectedAccount} />
    </ActionSheet>
  );
}

function Hashtags({ addHashtag, selectedAccount }: Props) {
  const { subject, failure, isLoading, ask, hasFound, offered, take } = useHashtags(selectedAccount?.provider);
  const [search, setSearch] = useState('');

  const add = (hashtag: HashtagSuggestion) => {
    addHashtag(` ${hashtag.value}`);
    take(hashtag);
  };

  const content = () => {
    if (!subject) return <NoHashtagSuggestionsView error={AppStrings.NEW_POST_HASHTAG_WRITE_SOMETHING} />;
    if (isLoading && !hasFound) return <LoadingShapes count={3} />;
    if (failure) return <FailedState compact message={failure} onRetry={() => ask({ ...subject })} />;
    if (!hasFound) return <NoHashtagSuggestionsView />;
    return offered.map(hashtag => <HashtagItem key={hashtag.value} hashtag={hashtag} onPress={() => add(hashtag)} />);
  };

  return (
    <>
      <Searchbar
        placeholder={AppStrings.NEW_POST_SEARCH_BY_KEYWORDS}
        value={search}
        onChangeText={setSearch}
        loading={isLoading}
        onBlur={() => search && ask({ text: search })}
        style={styles.search}
      />
      <ScrollView {...keepFocus} keyboardShouldPersistTaps="handled">
        {content()}
      </ScrollView>
    </>
  );
}

function NoHashtagSuggestionsView({ error = AppStrings.NEW_POST_NO_HASHTAG_SUGGESTIONS }: { error?: TextKey }) {
  const { translate } = useTranslation();
  return (
    <LiveText role="status" variant="body" color="textMuted" align="center" style={styles.message}>
      {translate(error)}
    </LiveText>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: spacing.xl, marginBottom: spacing.sm },
  message: { padding: spacing.xxl },
});
