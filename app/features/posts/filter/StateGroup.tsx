import { postStateFilters, type StateFilter, type StateFilterGroup } from '@/foundation/tables/postFilters';
import { AppStrings, useTranslation } from '@/i18n';
import { Choices, FoldingGroup, Radio } from '@/kit';
import { groupName } from './choices';

interface Props {
  group: StateFilterGroup;
  chosen: StateFilter;
  onTap: (entry: StateFilter) => void;
}

/** A group of states: one choice, or a choice that unfolds into finer ones. Its first entry stands for all of it. */
export function StateGroup({ group, chosen, onTap }: Props) {
  const { translate } = useTranslation();
  const entries: readonly StateFilter[] = postStateFilters[group];
  const [whole] = postStateFilters[group];
  const entry = entries.find(({ state }) => state === chosen.state);
  const radio = { isChecked: entry !== undefined, onPress: () => onTap(whole) };
  const title = translate(groupName(group));

  if (entries.length === 1) return <Radio noTranslation text={title} {...radio} />;
  return (
    <FoldingGroup
      title={title}
      summary={entry && translate(entry === whole ? AppStrings.POSTS_ALL : entry.name)}
      radio={radio}
    >
      <Choices
        label={title}
        items={entries}
        textOf={({ name, state }) => translate(state === 'recycling' ? AppStrings.POSTS_ALL : name)}
        isChosen={one => one === entry}
        onChoose={onTap}
      />
    </FoldingGroup>
  );
}
