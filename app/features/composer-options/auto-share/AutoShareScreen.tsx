import { useLayoutEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { Editor } from '@/features/text-editor';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Card, FormScreen, InfoText, Text, type RouteProps } from '@/kit';
import { AccountSwitch } from '../fields/AccountStrips';
import { ShareTargets } from './ShareTargets';
import { ShareWait } from './ShareWait';
import { useAutoShare } from './useAutoShare';

/** To which other accounts the service shares the post of each account, when, and with which words. */
export function AutoShareScreen({ navigation }: RouteProps<'AutoShareScreen'>) {
  const { translate } = useTranslation();
  const isGenerating = useAppSelector(state => state.ai.generateTextLoading);
  const { sources, draft, editor, change, save, setSource, setTargets } = useAutoShare();
  const targets = draft?.selectedToShare ?? [];
  const takesNoText = targets.length === 1 && targets[0]?.provider === 'mastodon';

  useLayoutEffect(() => navigation.setOptions({ headerLeft: () => null, headerRight: () => null }), [navigation]);

  const onSave = () => {
    save();
    navigation.goBack();
  };

  return (
    <FormScreen footer={<CancelAndSave onSave={onSave} onCancel={navigation.goBack} />}>
      <Text color="textMuted">{translate(AppStrings.NEW_POST_AUTOMATICALLY_SHARE_TO_OTHER_ACCOUNTS)}</Text>
      {draft ? (
        <>
          <AccountSwitch accounts={sources} current={draft.selectedAccount} onChange={setSource} />
          <ShareTargets source={draft.selectedAccount} targets={targets} onChange={setTargets} />
        </>
      ) : (
        <InfoText
          type={infoType.warning}
          text={translate(AppStrings.NEW_POST_AUTOSHARE_MISSING_ACCOUNTS_LIMITATIONS)}
        />
      )}
      {draft && targets.length > 0 && (
        <>
          <ShareWait
            title={AppStrings.NEW_POST_SHARE_AFTER_A_DELAY}
            wait={draft.after}
            onChange={after => change({ after })}
          />
          {targets.length > 1 && (
            <ShareWait
              title={AppStrings.NEW_POST_SET_DELAY_BETWEEN_SHARES}
              wait={draft.delay}
              onChange={delay => change({ delay })}
            />
          )}
          <Card kind="outlined">
            {takesNoText ? (
              <Editor
                editable={false}
                placeholder={AppStrings.NEW_POST_MASTODON_API_DOES_NOT_SUPPORT_ACTION_OF_WRITING}
              />
            ) : (
              <Editor
                key={draft.selectedAccount.id}
                ref={editor}
                value={draft.text}
                loading={isGenerating}
                onTextChange={text => change({ text })}
              />
            )}
          </Card>
        </>
      )}
    </FormScreen>
  );
}
