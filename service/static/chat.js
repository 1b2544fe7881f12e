// Plays the support team. Nothing is sent or kept.
function say(text, className = '') {
  document.querySelector('.chat').append(Object.assign(document.createElement('p'), { textContent: text, className }));
}

document.addEventListener('submit', event => {
  const form = event.target;
  event.preventDefault();
  say(form.elements.message.value, 'own');
  say('Thank you! This chat stands in for the real one, so nobody reads it.');
  form.reset();
  form.scrollIntoView({ block: 'nearest' });
});
