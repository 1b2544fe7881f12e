// A phone follows the link into the app. In a browser the app waits for a message.
document.addEventListener('click', ({ target }) => {
  const url = target.dataset.link;
  if (!url) return;
  if (window.opener) window.opener.postMessage({ url }, location.origin);
  else offerToOtherTabs(url);
});

function offerToOtherTabs(url) {
  const tabs = new BroadcastChannel('links');
  const unanswered = setTimeout(() => (location.href = url), 300);
  tabs.addEventListener('message', ({ data }) => {
    if (data.taken !== url) return;
    clearTimeout(unanswered);
    document.body.textContent = 'Go on in the tab of the app.';
  });
  tabs.postMessage({ url });
}
