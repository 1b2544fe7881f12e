import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { endOnboarding, getWorkspaces } from '@/core/actions/workspaces';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, wentThrough, type Result } from '@/core/request';
import { onBackButton } from '@/device/backButton';
import type { PickedFile } from '@/device/types';
import { showError } from '@/foundation/banners';
import type { Id } from '@/foundation/records';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, LiveText, useIsMounted, type RouteProps } from '@/kit';
import { PageIndicatorView } from '@/kit/pager';
import { settleInWorkspace, startWorkspace } from '../actions';
import { CreateWorkspaceStep1 } from './CreateWorkspaceStep1';
import { CreateWorkspaceStep2 } from './CreateWorkspaceStep2';
import { CreateWorkspaceStep3 } from './CreateWorkspaceStep3';
import { onboardingSteps } from './questions';
import { useStep } from './useStep';
import { WelcomePage } from './WelcomePage';

const { workspaceName, workspaceImage, addAccount } = onboardingSteps;

export function CreateWorkspaceScreen({ navigation }: RouteProps<'CreateWorkspaceScreen'>) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const workspaceId = useAppSelector(state => state.auth.workspaceId);
  const isCreating = useAppSelector(state => state.workspaces.createWorkspaceLoading);
  const { step, setStep, isNew } = useStep(workspaceName);
  const [name, setName] = useState('');
  const [isNameValid, setIsNameValid] = useState(false);
  const [industry, setIndustry] = useState<TextKey>();
  const [picture, setPicture] = useState<PickedFile>();
  /** Why the service has refused the workspace. It stays in both steps, since either may hold what has to change. */
  const [refusal, setRefusal] = useState<string>();
  const [settling, setSettling] = useState<Result>();
  const lastSettling = useRef<Promise<Result>>(undefined);
  const isMounted = useIsMounted();

  function checkNameAndIndustry() {
    if (!isNameValid) showError(translate(AppStrings.WORKSPACES_PLEASE_ENTER_WORKSPACE_NAME));
    else if (!industry) showError(translate(AppStrings.WORKSPACES_PLEASE_SELECT_YOUR_INDUSTRY));
    else setStep(workspaceImage);
  }

  const isPictureStep = step === workspaceImage;

  // The header's arrow, a swipe and the phone's back button would close this screen and discard what was entered, so
  // they lead to the first step. The button needs a handler of its own: with no screen beneath, it leaves the app.
  // While the workspace is being created, all three work as usual: a request that hangs must lock nobody in.
  const leadsBack = isPictureStep && !isCreating;
  useEffect(() => {
    if (!leadsBack) return undefined;
    const stops = [
      navigation.addListener('beforeRemove', event => {
        if (!['POP', 'GO_BACK'].includes(event.data.action.type)) return;
        event.preventDefault();
        setStep(workspaceName);
      }),
      onBackButton(() => {
        if (navigation.isFocused()) setStep(workspaceName);
        return navigation.isFocused();
      }),
    ];
    return () => stops.forEach(stop => stop());
  }, [leadsBack, navigation, setStep]);

  useEffect(() => () => void dispatch(endOnboarding()), [dispatch]);

  async function settleIn(id: Id) {
    lastSettling.current = dispatch(settleInWorkspace(id));
    setSettling(await lastSettling.current);
  }

  const settleAgain = () => settleIn(workspaceId ?? '');

  async function create() {
    setRefusal(undefined);
    const result = await dispatch(startWorkspace(name, translate(industry), picture));
    if (!isMounted()) dispatch(endOnboarding());
    if (failed(result)) {
      setRefusal(firstError(result));
      if (!navigation.isFocused()) showError(firstError(result));
    }
    if (!succeeded(result)) return;
    void settleIn(result.payload.data.id);
    setStep(addAccount);
  }

  async function finish() {
    // Otherwise the app would be in the new workspace with the profile and the rights of the old one.
    if (failed(await lastSettling.current)) await settleAgain();
    const settled = await lastSettling.current;
    if (failed(settled)) return showError(firstError(settled));

    if (!wentThrough(await dispatch(getWorkspaces()))) return;
    dispatch(endOnboarding());
    // Only the modal route must be closed. During the onboarding, `RootNavigation` replaces this screen by itself.
    if (navigation.isFocused()) navigation.navigate('RootNavigation');
  }

  const isLast = step === addAccount;
  const goOn = step === workspaceName ? checkNameAndIndustry : isLast ? finish : create;
  return (
    <WelcomePage
      motif={isLast ? 'accounts' : 'creation'}
      title={isLast ? AppStrings.WORKSPACES_START_ADDING_YOUR_ACCOUNTS : AppStrings.WORKSPACES_CREATE_WORKSPACE}
      footer={
        <View style={styles.footer}>
          {isPictureStep && (
            <Button
              buttonType="cancel"
              title={AppStrings.PLACEHOLDERS_BACK}
              isDisabled={isCreating}
              onPress={() => setStep(workspaceName)}
            />
          )}
          <PageIndicatorView pages={addAccount} current={step - workspaceName} />
          <Button
            title={isLast ? AppStrings.PLACEHOLDERS_SAVE : AppStrings.PLACEHOLDERS_NEXT}
            // All steps share this button, so a double tap would skip one.
            onPress={isNew ? undefined : goOn}
            buttonStyle={[styles.button, isNew && styles.untouchable]}
          />
        </View>
      }
    >
      {refusal && !isLast && (
        <LiveText role="alert" color="errorText" align="center">
          {refusal}
        </LiveText>
      )}
      {step === workspaceName && (
        <CreateWorkspaceStep1
          name={name}
          onNameChange={setName}
          onNameValidation={setIsNameValid}
          industry={industry}
          onIndustryChange={setIndustry}
        />
      )}
      {step === workspaceImage && <CreateWorkspaceStep2 picture={picture} onPictureChange={setPicture} />}
      {isLast && <CreateWorkspaceStep3 settling={settling} onRetry={settleAgain} />}
    </WelcomePage>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minWidth: '49%' },
  untouchable: { pointerEvents: 'none' },
});
