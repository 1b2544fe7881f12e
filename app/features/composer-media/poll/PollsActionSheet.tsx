import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { isIOS } from '@/device/platform';
import { isPublished, newPostAddPoll, newPostRemovePoll } from '@/features/composer-state';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { ActionItem, CancelAndSave, CheckboxWithText, LayerContent } from '@/kit';
import { PollDuration } from './PollDuration';
import {
  canSave,
  hasEmptyOptions,
  isCustomized,
  openPollForm,
  optionLimit,
  pollDataOf,
  shownEntry,
  showsQuestion,
  withOtherMode,
  withShownEntry,
  type PollEntry,
} from './pollForm';
import { PollNetworks } from './PollNetworks';
import { PollOptions } from './PollOptions';
import { PollQuestion } from './PollQuestion';

/** The content of the sheet in which the post's polls are edited. Nothing is stored before Save. */
export function PollsActionSheet({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(state => state.newPost);
  // The post as it was when the sheet opened, so that nothing moves while the sheet closes.
  const [post] = useState(current);
  const [form, setForm] = useState(() => openPollForm(post));

  const { selectedProvider } = form;
  const { question, options, duration } = shownEntry(form);
  const allowEditing = !isPublished(post) || post.customizingProvider === 'mastodon';
  const canRemove = !isPublished(post) && post.customizations[post.customizingProvider]?.type === 'poll';
  const change = (fields: Partial<PollEntry>) => setForm(before => withShownEntry(before, fields));
  const changeOptions = (edit: (options: PollEntry['options']) => PollEntry['options']) =>
    setForm(before => withShownEntry(before, { options: edit(shownEntry(before).options) }));

  const save = () => {
    if (isIOS && Keyboard.isVisible()) return Keyboard.dismiss();
    dispatch(newPostAddPoll(pollDataOf(form), isCustomized(form)));
    onClose();
  };

  const remove = () => {
    dispatch(newPostRemovePoll(pollDataOf(form)));
    onClose();
  };

  return (
    <LayerContent
      style={styles.content}
      footer={allowEditing && <CancelAndSave canSave={canSave(form)} onCancel={onClose} onSave={save} />}
    >
      {form.hasCheckbox && (
        <CheckboxWithText
          text={AppStrings.NEW_POST_CUSTOMIZE_POLLS_FOR_EACH_ACCOUNT}
          checked={isCustomized(form)}
          onPress={() => setForm(withOtherMode)}
        />
      )}
      {isCustomized(form) && (
        <PollNetworks
          networks={form.pollProviders}
          shown={selectedProvider}
          onAccountSelected={network => setForm({ ...form, selectedProvider: network })}
        />
      )}
      {showsQuestion(form) && (
        <PollQuestion question={question} allowEditing={allowEditing} onChange={text => change({ question: text })} />
      )}
      <PollOptions
        key={selectedProvider}
        options={options}
        charLimit={optionLimit(form)}
        allowEditing={allowEditing}
        canMove={allowEditing && !hasEmptyOptions(form)}
        onChange={changeOptions}
      />
      <PollDuration
        provider={selectedProvider}
        duration={duration}
        allowEditing={allowEditing}
        onChange={days => change({ duration: days })}
      />
      {canRemove && (
        <View style={sharedStyles.edgeToEdge}>
          <ActionItem destructive icon="trash" title={AppStrings.NEW_POST_REMOVE_POLL} onPress={remove} />
        </View>
      )}
    </LayerContent>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.xl, paddingBottom: spacing.md, gap: spacing.md },
});
