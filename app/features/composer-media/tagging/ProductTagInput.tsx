import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { getProducts } from '@/features/composer-state';
import type { Id, ProductCatalog, ProductTag } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { LiveText, Row, Text } from '@/kit';
import { useServiceSearch } from '../useServiceSearch';
import { SuggestingField } from './SuggestingField';
import type { TaggingTab } from './tagging';
import { offeredCatalogs, type Point } from './tagRules';

interface Props {
  tab: TaggingTab;
  accountId: Id;
  currentTag: Point | undefined;
  onProductTagAdd: (product: ProductTag) => void;
}

/** Finds the product to tag in the account's shop. */
export function ProductTagInput({ tab, accountId, currentTag, onProductTagAdd }: Props) {
  const dispatch = useAppDispatch();
  const [isFocused, setIsFocused] = useState(false);
  const search = useServiceSearch({
    delay: 800,
    ask: term => dispatch(getProducts('instagram_products', term, accountId)),
  });

  const onAddTag: SuggestionsProps['onAddTag'] = ({ catalog_name }, { product_id, product_name }) => {
    Keyboard.dismiss();
    // If the product was chosen with a key, it has the focus itself, and dismissing the keyboard doesn't end that.
    setIsFocused(false);
    onProductTagAdd({ account_id: accountId, catalog_name, product_id, product_name });
  };

  return (
    <SuggestingField
      tab={tab}
      currentTag={currentTag}
      value={search.text}
      isLoading={isFocused && search.isSearching}
      onChangeText={search.setText}
      onFocusChange={setIsFocused}
    >
      {isFocused && search.results && (
        <ProductTagsSuggestions catalogs={offeredCatalogs(search.results)} onAddTag={onAddTag} />
      )}
    </SuggestingField>
  );
}

interface SuggestionsProps {
  catalogs: ProductCatalog[];
  onAddTag: (catalog: ProductCatalog, product: ProductCatalog['products'][number]) => void;
}

function ProductTagsSuggestions({ catalogs, onAddTag }: SuggestionsProps) {
  const { translate } = useTranslation();
  if (catalogs.length === 0) {
    return (
      <LiveText role="status" color="textMuted" align="center" style={styles.nothing}>
        {translate(AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND)}
      </LiveText>
    );
  }
  return catalogs.map((catalog, index) => (
    <View key={index} role="group" aria-label={catalog.catalog_name}>
      <Text variant="caption" style={styles.catalog}>
        {catalog.catalog_name}
      </Text>
      {catalog.products.map(product => (
        <Row
          key={product.product_id}
          inset
          noTranslation
          title={product.product_name}
          onPress={() => onAddTag(catalog, product)}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  nothing: { padding: spacing.lg },
  catalog: { paddingTop: spacing.md, paddingHorizontal: spacing.md },
});
