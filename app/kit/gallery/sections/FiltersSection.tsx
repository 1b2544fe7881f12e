import { useState } from 'react';
import { postDetailsOptions } from '@/foundation/tables/postDetails';
import { AppStrings } from '@/i18n';
import { Account, Choices, FilterForm, FilterStatus, FoldingGroup, SegmentedControl } from '../..';
import { sampleAccounts } from '../samples';
import { Specimen } from '../Specimen';

const drafts = ['Dated', 'Undated'];
const defaults = { state: 'Published', field: 'Date', order: 'Descending' };

export function FiltersSection() {
  const [tab, setTab] = useState<(typeof postDetailsOptions)[number]['key']>('notes');
  const [applied, setApplied] = useState(defaults);
  const [draft, setDraft] = useState(defaults);
  const isDraft = drafts.includes(draft.state);

  const choicesOf = (field: keyof typeof defaults, items: string[]) => ({
    label: field,
    items,
    textOf: String,
    isChosen: (item: string) => item === draft[field],
    onChoose: (item: string) => setDraft({ ...draft, [field]: item }),
  });

  return (
    <FilterForm
      resetTitle={AppStrings.PLACEHOLDERS_RESET_TO_DEFAULTS}
      onReset={() => setDraft(defaults)}
      onApply={() => setApplied(draft)}
    >
      <Specimen name="SegmentedControl">
        <SegmentedControl options={postDetailsOptions} selectedOptionKey={tab} onOptionChange={setTab} />
      </Specimen>
      <Specimen name="FilterStatus">
        <FilterStatus title={AppStrings.POSTS_ALL_POSTS} subtitle={Object.values(applied).join(' / ')} />
        <FilterStatus
          noTranslation
          title={sampleAccounts[2]?.name}
          subtitle="Mar 01, 2026 - Mar 11, 2026"
          left={<Account account={sampleAccounts[0]} />}
        />
      </Specimen>
      <FoldingGroup title="Post state" startsOpen>
        <Choices {...choicesOf('state', ['Published', 'Failed'])} />
        <FoldingGroup
          title="Draft"
          summary={isDraft ? draft.state : undefined}
          radio={{ isChecked: isDraft, onPress: () => setDraft({ ...draft, state: 'Dated' }) }}
        >
          <Choices {...choicesOf('state', drafts)} />
        </FoldingGroup>
      </FoldingGroup>
      <FoldingGroup title="Sorting" summary={`${draft.field} | ${draft.order}`}>
        <Choices
          {...choicesOf('field', ['Date', 'Reach', 'Likes'])}
          belowChosen={<Choices {...choicesOf('order', ['Ascending', 'Descending'])} />}
        />
      </FoldingGroup>
    </FilterForm>
  );
}
