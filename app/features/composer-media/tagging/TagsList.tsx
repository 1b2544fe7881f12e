import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductTag, UserTag } from '@/foundation/records';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { IconButton, SectionHead, Text } from '@/kit';
import { TagView } from './TagView';

type Tag = UserTag | ProductTag;

interface Props {
  title: TextKey;
  tags: readonly Tag[];
  showTagNumber: boolean;
  onTagRemove: (tag: Tag) => void;
}

export function TagsList({ title, tags, showTagNumber, onTagRemove }: Props) {
  if (tags.length === 0) return null;

  return (
    <View>
      <SectionHead small title={title} />
      {tags.map((tag, index) => {
        const row = { number: showTagNumber ? index + 1 : undefined, onTagRemove: () => onTagRemove(tag) };
        return 'product_id' in tag ? (
          <ProductTagView key={index} tag={tag} {...row} />
        ) : (
          <UserTagView key={index} tag={tag} {...row} />
        );
      })}
    </View>
  );
}

interface RowProps {
  /** That of its marker, where the photo has markers. */
  number: number | undefined;
  onTagRemove: () => void;
}

function UserTagView({ tag, ...row }: RowProps & { tag: UserTag }) {
  return <TagRow {...row} name={tag.name || `@${tag.username ?? ''}`} />;
}

function ProductTagView({ tag, ...row }: RowProps & { tag: ProductTag }) {
  const catalog = <Text variant="menu" color="textMuted">{`${tag.catalog_name} / `}</Text>;
  return <TagRow {...row} name={tag.product_name} before={tag.catalog_name ? catalog : null} />;
}

function TagRow({ number, name, before, onTagRemove }: RowProps & { name: string; before?: ReactNode }) {
  const { translate } = useTranslation();
  return (
    <View style={styles.row}>
      {number !== undefined && <TagView index={number} />}
      <Text variant="menu" numberOfLines={2} style={sharedStyles.fill}>
        {before}
        {name}
      </Text>
      <IconButton
        icon="x"
        size={18}
        color="textMuted"
        label={translate(AppStrings.APP_REMOVE_NAME, { name })}
        onPress={onTagRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md } });
