import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { isShareSource, newPostEditAutoShare, newPostSetAutoshareOptions, shareOf } from '@/features/composer-state';
import { flushEditors, type EditorHandle } from '@/features/text-editor';
import { showSuccess } from '@/foundation/banners';
import type { Account } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import { useAccountsFor } from '../fields/useAccountsFor';
import { saveOption } from '../saveOption';
import { autoshareOf, draftsOf, type ShareDraft } from './shareDrafts';

export function useAutoShare() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.newPost.autoshare);
  const { eligible: sources, current, setCurrent } = useAccountsFor(isShareSource);
  const [drafts, setDrafts] = useState(() => draftsOf(stored, sources));
  const editor = useRef<EditorHandle>(null);

  const isCurrent = ({ selectedAccount }: ShareDraft) => selectedAccount.id === current?.id;
  const changed = (list: ShareDraft[], changes: Partial<ShareDraft>) =>
    list.map(draft => (isCurrent(draft) ? { ...draft, ...changes } : draft));
  const change = (changes: Partial<ShareDraft>) => setDrafts(list => changed(list, changes));

  /** The composer takes the choices at once, and keeps them even if the service refuses them for a saved post. */
  function save() {
    const written = editor.current ? changed(drafts, { text: editor.current.flush() }) : drafts;
    const autoshare = autoshareOf(written);
    dispatch(newPostSetAutoshareOptions(autoshare));
    void dispatch(
      saveOption(
        (postId, accountId) =>
          newPostEditAutoShare(postId, shareOf(autoshare?.find(entry => sameId(entry.selectedAccount.id, accountId)))),
        () => showSuccess(translate(AppStrings.NEW_POST_EDIT_AUTOSHARE_SUCCESS)),
      ),
    );
  }

  return {
    sources,
    draft: drafts.find(isCurrent),
    editor,
    change,
    save,
    // Both can take the editor off the screen, with the keys that still wait in it.
    setSource(source: Account) {
      flushEditors();
      setCurrent(source);
    },
    setTargets(selectedToShare: Account[]) {
      flushEditors();
      change({ selectedToShare });
    },
  };
}
