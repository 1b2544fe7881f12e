import { createContext, use, useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostSetText, updateSelectedText } from '@/features/composer-state';
import { Editor, type EditorHandle } from '@/features/text-editor';
import type { Provider } from '@/foundation/records';
import { pasteImages } from '../intake/uploadSharedFiles';
import { characterLimitOf } from './editorRules';

/** Called when suggestions appear under the field: the keyboard could hide them. */
export const MakeRoomContext = createContext<(() => void) | undefined>(undefined);

/** The field for the text of one version. */
export function PostEditor({ provider, style }: { provider: Provider; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const text = useAppSelector(state => getVersion(state, provider).text);
  const link = useAppSelector(state => getVersion(state, provider).link);
  const limit = useAppSelector(state =>
    characterLimitOf(provider, getVersion(state, provider), state.newPost.selectedAccounts),
  );
  const isWriting = useAppSelector(state => state.ai.generateTextLoading);
  // What is typed while the post is being saved would be lost when the composer closes.
  const isSaving = useAppSelector(
    ({ newPost, drafts }) => newPost.editPostLoading || drafts.createDraftLoading || drafts.editDraftLoading,
  );
  const isCurrent = useAppSelector(state => state.newPost.customizingProvider === provider);
  const makeRoom = use(MakeRoomContext);
  const editor = useRef<EditorHandle>(null);

  // A swipe leaves the focus on the old page: typing would change a text out of sight, and so would Bold.
  useEffect(() => {
    if (!isCurrent) editor.current?.blur();
  }, [isCurrent]);

  return (
    <Editor
      ref={editor}
      provider={provider}
      value={text}
      link={link}
      characterLimit={limit}
      loading={isWriting}
      editable={!isSaving}
      onTextChange={typed => dispatch(newPostSetText(typed, provider))}
      onSelectedTextChange={range => dispatch(updateSelectedText(range))}
      onSuggestionsShown={makeRoom}
      _onImageChange={files => dispatch(pasteImages(files))}
      style={style}
    />
  );
}
