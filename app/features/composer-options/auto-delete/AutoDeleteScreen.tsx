import { useRef, useState } from 'react';
import { View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostEditAutoDelete, newPostSetAutoDelete, takesAutoDelete } from '@/features/composer-state';
import { LONGEST_WAIT, readUnit, wholeNumberUpTo } from '@/foundation/rules/amounts';
import { timeUnits } from '@/foundation/tables/timeUnits';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { AmountField, CancelAndSave, FieldScrollView, LayerContent, Text, useIsMounted } from '@/kit';
import { AccountSwitch, LeftOutAccounts } from '../fields/AccountStrips';
import { layout } from '../fields/layout';
import { OptionSheet, type FormProps, type SheetProps } from '../fields/OptionSheet';
import { useAccountsFor } from '../fields/useAccountsFor';
import { saveOption } from '../saveOption';
import {
  autoDeleteOf,
  canHide,
  lacksWait,
  optionOf,
  withOption,
  type DeleteDraft,
  type DeleteDrafts,
} from './autoDelete';
import { AutoDeleteOptions } from './AutoDeleteOptions';

/** The sheet that has the post of an account deleted or hidden some time after it is out. */
export function AutoDeleteScreen(sheet: SheetProps) {
  return (
    <OptionSheet {...sheet} title={AppStrings.NEW_POST_AUTO_DELETE}>
      <AutoDeleteForm onClose={sheet.onHide} />
    </OptionSheet>
  );
}

function AutoDeleteForm({ onClose }: FormProps) {
  const dispatch = useAppDispatch();
  const isOpen = useIsMounted();
  const { translate } = useTranslation();
  const stored = useAppSelector(state => state.newPost.autoDelete);
  const { eligible, others, current, setCurrent } = useAccountsFor(takesAutoDelete);
  const [drafts, setDrafts] = useState<DeleteDrafts>(stored ?? {});

  const draft = current && drafts[current.id];
  const setDraft = (next: DeleteDraft | undefined) => current && setDrafts({ ...drafts, [current.id]: next });
  const canSave = eligible.length > 0 && !eligible.some(({ id }) => lacksWait(drafts[id]));

  async function onSavePress() {
    const autoDelete = autoDeleteOf(drafts);
    const isTaken = await dispatch(
      saveOption((postId, accountId) => newPostEditAutoDelete(postId, accountId, autoDelete?.[accountId])),
    );
    if (!isTaken) return;
    dispatch(newPostSetAutoDelete(autoDelete));
    if (isOpen()) onClose();
  }

  // A new entry begins with one minute. Where its field opens out of sight, as on a small phone, the user would save that
  // unseen, and the post would be gone after a minute.
  const scroll = useRef<ScrollView>(null);
  const height = useRef(0);
  const showWait = ({ nativeEvent: { layout: field } }: LayoutChangeEvent) => {
    if (drafts !== stored) scroll.current?.scrollTo({ y: field.y + field.height + spacing.sm - height.current });
  };

  return (
    <LayerContent hasOwnScroll footer={<CancelAndSave canSave={canSave} onSave={onSavePress} onCancel={onClose} />}>
      <FieldScrollView
        ref={scroll}
        onHeightChange={free => (height.current = free)}
        contentContainerStyle={layout.sheet}
        bounces={false}
      >
        {current && (
          <>
            <Text color="textMuted">{translate(AppStrings.NEW_POST_POST_WILL_AUTOMATICALLY_BE_DELETED).trim()}</Text>
            <AccountSwitch accounts={eligible} current={current} onChange={setCurrent} />
            <AutoDeleteOptions
              selectedOption={optionOf(draft)}
              showAutoHide={canHide(current)}
              onOptionChange={option => setDraft(withOption(draft, option))}
            />
          </>
        )}
        {draft && (
          <View onLayout={showWait}>
            <AmountField
              title={draft.hide ? AppStrings.NEW_POST_HIDE_AFTER : AppStrings.NEW_POST_DELETE_AFTER}
              amount={draft.delay.duration}
              filter={wholeNumberUpTo(LONGEST_WAIT)}
              onAmountChange={amount =>
                setDraft({ ...draft, delay: { ...draft.delay, duration: amount === '' ? '' : Number(amount) } })
              }
              units={timeUnits}
              unit={readUnit(draft.delay.unit)}
              onUnitChange={unit => setDraft({ ...draft, delay: { ...draft.delay, unit } })}
            />
          </View>
        )}
        <LeftOutAccounts notice={AppStrings.NEW_POST_AUTO_DELETE_NON_ELIGIBLE} accounts={others} />
      </FieldScrollView>
    </LayerContent>
  );
}
