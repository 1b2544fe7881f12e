import { useTranslation, type TextKey } from '@/i18n';
import { ContextMenuList, Dropdown, TextOptionItem } from '@/kit';

interface Props {
  title: TextKey;
  required: boolean;
  options: readonly TextKey[];
  value: TextKey | undefined;
  disabled?: boolean;
  onChange: (option: TextKey) => void;
}

export function ChoiceField({ title, required, options, value, disabled, onChange }: Props) {
  const { translate } = useTranslation();
  return (
    <Dropdown
      mode="outlined"
      title={translate(title)}
      required={required}
      value={value}
      disabled={disabled}
      dropdown={
        <ContextMenuList
          isTall
          items={options}
          renderItem={option => <TextOptionItem text={option} />}
          isSelected={option => option === value}
          onSelect={option => onChange(option)}
        />
      }
    />
  );
}
