import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { showError } from '@/foundation/banners';
import { observable } from '@/foundation/utils/observable';
import { AppStrings, translate } from '@/i18n';
import { useOverlay } from '@/kit';
import { downloaderSetUrl } from '../actions';
import { offerSettings, permissionText } from '../galleryAccess';
import { addressIn, download, type Outcome, type Progress } from './download';

/** A run's clean-up deletes all downloaded files, so only one runs at a time. It may outlast its screen. */
const running = observable(false);

const isAnotherWaiting: AppThunk<boolean> = (_dispatch, getState) => Boolean(getState().tools.downloaderUrl);

/** The downloader's form and its runs. An address that was shared to the app starts by itself. */
export function useDownloader() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const sharedUrl = useAppSelector(state => state.tools.downloaderUrl);
  const isRunning = useSyncExternalStore(running.subscribe, running.get);
  const [text, setText] = useState('');
  const [progress, setProgress] = useState<Progress>();
  const [hasFailed, setHasFailed] = useState(false);
  const popUp = useOverlay();

  async function finish(outcome: Outcome) {
    await popUp.close();
    setProgress(undefined);

    if (outcome.kind === 'saved') {
      // The result would hide the progress of the next address. It is also listed among the recent downloads.
      if (navigation.isFocused() && !dispatch(isAnotherWaiting)) {
        navigation.navigate('DownloadedMediaScreen', { media: outcome.media });
      }
      return;
    }
    setHasFailed(true);
    if (outcome.kind === 'failed') showError(outcome.text);
    else await offerSettings(translate(AppStrings.TOOLS_PLEASE_ALLOW_PERMISSIONS), permissionText());
  }

  function onDownloadPress(typed: string) {
    if (running.get()) return;
    const address = addressIn(typed);
    if (!address) return showError(translate(AppStrings.TOOLS_PLEASE_ENTER_VALID_URL));
    running.set(true);
    popUp.open();
    void dispatch(download(address, setProgress))
      .then(finish)
      .finally(() => running.set(false));
  }

  const dueUrl = isRunning ? undefined : sharedUrl;
  if (dueUrl && dueUrl !== text) setText(dueUrl);

  const startShared = useEffectEvent((url: string) => {
    dispatch(downloaderSetUrl(null));
    onDownloadPress(url);
  });
  useEffect(() => {
    if (dueUrl) startShared(dueUrl);
  }, [dueUrl]);

  return { text, setText, isRunning, progress, hasFailed, popUpProps: popUp.props, onDownloadPress };
}
