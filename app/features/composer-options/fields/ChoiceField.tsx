import type { ReactNode } from 'react';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ContextMenuList, Dropdown } from '@/kit';

interface Props {
  placeholder: TextKey;
  /** The name for screen readers, if the placeholder doesn't name the field. */
  label?: TextKey;
  /** The first row, which takes the choice back. */
  none?: TextKey;
  /** Absent where the service has named none. */
  choices: readonly { id: Id; name: string }[] | undefined;
  /** They could not be loaded, which must not look like having none. */
  hasFailed?: boolean;
  chosenId: Id | undefined;
  onChoose: (id: Id | undefined) => void;
  /** Beside the arrow. */
  action?: ReactNode;
}

/** One of the things that an account offers: a signature, a watermark, an album, the label of a timeslot. */
export function ChoiceField(props: Props) {
  const { placeholder, label = placeholder, none, choices, hasFailed, chosenId, onChoose, action } = props;
  const { translate } = useTranslation();
  const chosen = choices?.find(({ id }) => sameId(id, chosenId));
  const noneRow = none && choices ? [{ id: undefined, name: translate(none) }] : [];

  return (
    <Dropdown
      noTranslation
      mode="outlined"
      label={translate(label)}
      placeholder={placeholder}
      value={chosen?.name}
      customActionRender={action}
      dropdown={
        <ContextMenuList
          isTall
          items={[...noneRow, ...(choices ?? [])]}
          customEmptySearchText={hasFailed ? AppStrings.APP_REQUEST_FAILED : undefined}
          renderItem={({ name }) => name}
          isSelected={({ id }) => id === chosen?.id}
          onSelect={({ id }) => onChoose(id)}
        />
      }
    />
  );
}
