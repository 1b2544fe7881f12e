import { View } from 'react-native';
import type { ProductTag, UserTag } from '@/foundation/records';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { IconButton, Row, SectionHead } from '@/kit';
import { TagView } from './TagView';

type Tag = UserTag | ProductTag;

interface Props {
  title: TextKey;
  tags: readonly Tag[];
  showTagNumber: boolean;
  onTagRemove: (tag: Tag) => void;
}

const textsOf = (tag: Tag) =>
  'product_id' in tag
    ? { name: tag.product_name, catalog: tag.catalog_name }
    : { name: tag.name || `@${tag.username ?? ''}` };

export function TagsList({ title, tags, showTagNumber, onTagRemove }: Props) {
  const { translate } = useTranslation();
  if (tags.length === 0) return null;

  return (
    <View>
      <SectionHead small title={title} />
      {tags.map((tag, index) => {
        const { name, catalog } = textsOf(tag);
        return (
          <Row
            key={index}
            noTranslation
            title={catalog ? `${catalog} / ${name}` : name}
            left={showTagNumber ? <TagView index={index + 1} /> : undefined}
            control={
              <IconButton
                icon="x"
                size={18}
                color="textMuted"
                label={translate(AppStrings.APP_REMOVE_NAME, { name })}
                onPress={() => onTagRemove(tag)}
              />
            }
          />
        );
      })}
    </View>
  );
}
