import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { onBackButton } from './backButton';
import { WebView } from './webView';

interface CaptchaProps {
  siteKey: string;
  /** The address of the captcha service's script. */
  scriptUrl: string;
  /** A site that the key allows. */
  baseUrl: string;
  /** The accessible name. */
  title: string;
  onVerify: (token: string) => void;
  /** The user has closed the challenge, or let it expire. */
  onClose: () => void;
  onError: () => void;
}

const inScript = (text: string) => JSON.stringify(text).replace(/</g, '\\u003c');

// The service doesn't tell when its challenge is closed, so the page watches the challenge's frame.
const page = (siteKey: string, scriptUrl: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<div id="captcha"></div>
<script>
  let ended = false;
  function end(text) {
    if (ended) return;
    ended = true;
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  }
  const timeLimit = setTimeout(() => end('error'), 20000);
  function start() {
    grecaptcha.execute(grecaptcha.render('captcha', {
      sitekey: ${inScript(siteKey)},
      size: 'invisible',
      callback: token => end('token:' + token),
      'expired-callback': () => end('close'),
      'error-callback': () => end('error'),
    }));
  }
  let challenged = false;
  setInterval(() => {
    const challenge = document.querySelector('iframe[src*="bframe"]');
    if (challenge && getComputedStyle(challenge).visibility === 'visible') {
      challenged = true;
      clearTimeout(timeLimit);
    } else if (challenged) setTimeout(() => end('close'), 500);
  }, 200);
  document.head.append(Object.assign(document.createElement('script'), {
    src: ${inScript(`${scriptUrl}?onload=start&render=explicit`)},
    onerror: () => end('error'),
  }));
</script>`;

/** Runs one invisible check as soon as it is mounted, over its parent, and calls exactly one of its callbacks. */
export function Captcha({ siteKey, scriptUrl, baseUrl, title, onVerify, onClose, onError }: CaptchaProps) {
  // The back button closes the challenge, not the filled form beneath it.
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => onBackButton(() => close()), []);

  const receive = (text: string) => {
    if (text.startsWith('token:')) onVerify(text.slice('token:'.length));
    else if (text === 'close') onClose();
    else if (text === 'error') onError();
  };
  return (
    <WebView
      source={{ html: page(siteKey, scriptUrl), baseUrl }}
      title={title}
      onMessage={receive}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
