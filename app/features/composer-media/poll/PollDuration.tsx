import type { Provider } from '@/foundation/records';
import { pollDurationsOf } from '@/foundation/tables/polls';
import { AppStrings, useTranslation } from '@/i18n';
import { ContextMenuList, Dropdown } from '@/kit';

interface Props {
  provider: Provider;
  /** Days. */
  duration: string;
  allowEditing: boolean;
  onChange: (duration: string) => void;
}

export function PollDuration({ provider, duration, allowEditing, onChange }: Props) {
  const { translate } = useTranslation();
  const offered = pollDurationsOf(provider);
  const chosen = offered.find(({ id }) => id === duration);
  const days = `${duration} ${translate(AppStrings.NEW_POST_DAY, { count: Number(duration) })}`;

  return (
    <Dropdown
      noTranslation
      mode="outlined"
      title={translate(AppStrings.NEW_POST_POLL_DURATION)}
      value={chosen ? translate(chosen.name) : days}
      disabled={!allowEditing}
      dropdown={
        <ContextMenuList
          isTall
          items={offered}
          renderItem={({ name }) => translate(name)}
          isSelected={row => row === chosen}
          onSelect={({ id }) => onChange(id)}
        />
      }
    />
  );
}
