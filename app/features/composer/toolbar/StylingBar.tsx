import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getEditedText, newPostSetText } from '@/features/composer-state';
import { KeyboardAccessory } from '@/features/text-editor';

/** Bold, Italic and Rephrase for what is selected in the edited version. */
export function StylingBar() {
  const dispatch = useAppDispatch();
  const text = useAppSelector(getEditedText);
  const selectedText = useAppSelector(state => state.newPost.selectedText);
  const networks = useAppSelector(state => state.newPost.selectedProviders);

  return (
    <KeyboardAccessory
      text={text}
      selectedText={selectedText}
      selectedProviders={networks}
      onConvertText={converted => dispatch(newPostSetText(converted))}
    />
  );
}
