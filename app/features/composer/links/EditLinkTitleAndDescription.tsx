import { useState } from 'react';
import type { PostLink } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { CancelAndSave, TextInput } from '@/kit';

interface Props {
  link: PostLink;
  onCancel: () => void;
  onContinue: (title: string, description: string) => void;
}

export function EditLinkTitleAndDescription({ link, onCancel, onContinue }: Props) {
  const [title, setTitle] = useState(link.title ?? '');
  const [description, setDescription] = useState(link.description ?? '');

  return (
    <>
      <TextInput title={AppStrings.NEW_POST_TITLE} value={title} onChangeText={setTitle} autoCapitalize="none" />
      <TextInput
        multiline
        title={AppStrings.NEW_POST_DESCRIPTION}
        value={description}
        onChangeText={setDescription}
        autoCapitalize="none"
      />
      <CancelAndSave onSave={() => onContinue(title, description)} onCancel={onCancel} />
    </>
  );
}
