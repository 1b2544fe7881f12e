// A phone follows the link into the app. In a browser the app has opened this window and waits for a message.
for (const button of document.querySelectorAll('[data-link]')) {
  button.addEventListener('click', () => {
    const url = button.dataset.link;
    if (window.opener) window.opener.postMessage({ url }, location.origin);
    else location.href = url;
  });
}
