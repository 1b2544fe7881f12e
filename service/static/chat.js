// Plays the support team. Nothing is sent or kept.
const log = document.querySelector('.chat');
const form = document.querySelector('.chat-form');

function say(text, className = '') {
  log.append(Object.assign(document.createElement('p'), { textContent: text, className }));
}

form.addEventListener('submit', event => {
  event.preventDefault();
  say(form.elements.message.value, 'own');
  say('Thank you! This chat stands in for the real one, so nobody reads it.');
  form.reset();
  form.scrollIntoView({ block: 'nearest' });
});
