import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { getVersion } from '@/features/composer-state';
import type { Id, Media, ProductTag, Provider, UserTag } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { EmptyPlaceholder, FormScreen, Info, SocialNetworks, Text } from '@/kit';
import { ProductTagInput } from './ProductTagInput';
import { TaggedPhoto } from './TaggedPhoto';
import type { TaggingTab } from './tagging';
import { TagInput } from './TagInput';
import { forItem, hasRoom, supportingAccounts, withProduct, withUser, type Point, type TagLists } from './tagRules';
import { TagsList } from './TagsList';

interface Props {
  tab: TaggingTab;
  media: Media;
  provider: Provider;
  lists: TagLists;
  tagsChanged: (changed: Partial<TagLists>) => void;
}

/** One tab of the tagging screen. */
export function Tagging({ tab, media, provider, lists, tagsChanged }: Props) {
  const { translate } = useTranslation();
  const selectedAccounts = useAppSelector(state => state.newPost.selectedAccounts);
  const items = useAppSelector(state => getVersion(state, provider).media);
  const [accountId, setAccountId] = useState<Id>();
  /** The tapped place that waits for its person or product. */
  const [currentTag, setCurrentTag] = useState<Point>();

  const { tagsKey, texts } = tab;
  const accounts = supportingAccounts(selectedAccounts, provider, tab);
  const account = accounts.find(({ id }) => id === accountId) ?? accounts[0];
  if (!account) return <EmptyPlaceholder icon="tag" description={texts.noneOfTheAccountSupport} />;

  const all: readonly (UserTag | ProductTag)[] = lists[tagsKey];
  const shown = tab.isProducts ? lists.product_tags.filter(tag => sameId(tag.account_id, account.id)) : all;
  const isRoomLeft = hasRoom(tab, media, all.length, items);
  const isPlaced = Boolean(forItem(tab.shouldSpecifyPosition, media));
  const hint = forItem(texts.infoText, media);

  const add = (changed: Partial<TagLists>) => {
    tagsChanged(changed);
    setCurrentTag(undefined);
  };

  const input =
    tagsKey === 'product_tags' ? (
      // Its search belongs to one account's shop.
      <ProductTagInput
        key={account.id}
        tab={tab}
        accountId={account.id}
        currentTag={currentTag}
        onProductTagAdd={product => add({ [tagsKey]: withProduct(lists[tagsKey], { ...currentTag, ...product }) })}
      />
    ) : (
      <TagInput
        tab={tab}
        provider={provider}
        currentTag={currentTag}
        onTagAdd={user => add({ [tagsKey]: withUser(lists[tagsKey], { ...currentTag, ...user }) })}
        onDropTag={() => setCurrentTag(undefined)}
      />
    );

  return (
    <FormScreen edges={[]} style={styles.content}>
      {tab.showSocialNetworks && (
        <SocialNetworks
          orientation="horizontal"
          accounts={accounts.map(entry => ({ ...entry, selected: entry === account }))}
          onAccountSelect={({ id }) => {
            setCurrentTag(undefined);
            setAccountId(id);
          }}
          style={styles.accounts}
        />
      )}
      {hint && <Text color="textMuted">{translate(hint)}</Text>}
      <TaggedPhoto
        media={media}
        label={hint && translate(hint)}
        tags={isPlaced ? [...shown, ...(currentTag ? [currentTag] : [])] : []}
        onTap={isPlaced && isRoomLeft ? setCurrentTag : undefined}
      />
      {isRoomLeft ? (
        (currentTag || !isPlaced) && input
      ) : (
        <Info color="errorText" text={texts.tagLimit} tooltipText={texts.tagLimitTooltip} />
      )}
      <TagsList
        title={tab.isProducts ? AppStrings.NEW_POST_TAGGED_PRODUCTS : AppStrings.NEW_POST_TAGGED_PEOPLE}
        tags={shown}
        showTagNumber={Boolean(forItem(tab.showTagNumber, media))}
        onTagRemove={removed => tagsChanged({ [tagsKey]: all.filter(tag => tag !== removed) })}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: spacing.lg },
  accounts: { marginHorizontal: -spacing.md, marginVertical: -spacing.sm },
});
