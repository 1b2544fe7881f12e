import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Searchbar, type SearchbarProps } from '../fields/Searchbar';
import { dismissKeyboard, isFocusReturning } from '../overlays/focus';
import { Menu } from './Menu';
import { useMenu } from './useMenu';

interface Props extends Omit<SearchbarProps, 'onFocus'> {
  /** The menu's content, usually a `ContextMenuList` of what the text finds. Without content no menu shows. */
  dropdown: ReactNode;
  onClose?: () => void;
}

/** A search field whose menu opens when it is entered, touched or typed into. */
export function SearchDropdown({ dropdown, onClose, onChangeText, style, ...searchbar }: Props) {
  const { translate } = useTranslation();
  const { anchorRef, isOpen, open, close } = useMenu(() => {
    dismissKeyboard();
    onClose?.();
  });

  return (
    <View ref={anchorRef} collapsable={false} style={style}>
      <Searchbar
        {...searchbar}
        onFocus={() => isFocusReturning() || open()}
        onChangeText={text => {
          open();
          onChangeText(text);
        }}
      />
      <Menu
        isOpen={isOpen && Boolean(dropdown)}
        onClose={close}
        anchorRef={anchorRef}
        label={translate(searchbar.placeholder)}
        isUnderField
      >
        {dropdown}
      </Menu>
    </View>
  );
}
