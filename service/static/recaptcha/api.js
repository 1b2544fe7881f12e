// Plays the invisible captcha, which finds everybody human. A production build never loads it.
{
  const widgets = [];
  window.grecaptcha = {
    render: (_container, options) => widgets.push(options) - 1,
    execute: widget => widgets[widget].callback('stand-in-captcha'),
  };
  window[new URL(document.currentScript.src).searchParams.get('onload')]?.();
}
