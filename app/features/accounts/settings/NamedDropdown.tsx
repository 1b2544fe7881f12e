import type { Id } from '@/foundation/records';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ContextMenuList, Dropdown, TextOptionItem } from '@/kit';

interface Props<Item> {
  title: TextKey;
  placeholder?: TextKey;
  items: readonly Item[];
  selected: Item | undefined;
  onSelect: (item: Item) => void;
}

/** One choice among records whose names show as they are stored. */
export function NamedDropdown<Item extends { id: Id; name: string }>(props: Props<Item>) {
  const { title, placeholder = AppStrings.SETTINGS_SELECT_HERE, items, selected, onSelect } = props;
  const { translate } = useTranslation();
  return (
    <Dropdown
      mode="outlined"
      title={translate(title)}
      placeholder={placeholder}
      noTranslation
      value={selected?.name}
      dropdown={
        <ContextMenuList
          isTall
          items={items}
          renderItem={item => <TextOptionItem noTranslation text={item.name} />}
          isSelected={item => item.id === selected?.id}
          onSelect={item => onSelect(item)}
        />
      }
    />
  );
}
