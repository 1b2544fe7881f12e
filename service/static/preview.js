// Draws the message that the app posts. Its content is the user's, so it enters the page as text, never as markup.

function element(tag, properties, ...children) {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children.flat().filter(Boolean));
  return node;
}

const line = (tag, className, text) => text && element(tag, { className }, text);
const picture = (src, alt = '') => src && element('img', { src, alt, onerror: event => event.target.remove() });

function text(stored = '') {
  const plain = stored.replace(/@(?:mention|shortcode)\[([^[]*?)\]\([^()^]*\)/g, '$1');
  const pieces = plain.split(/(https?:\/\/\S+|[#@][\p{L}\p{N}_.]*[\p{L}\p{N}_])/u);
  return (
    plain &&
    element(
      'p',
      { className: 'text' },
      pieces.map((piece, at) => (at % 2 ? line('span', 'accent', piece) : piece)),
    )
  );
}

function medium({ type, path, thumbnail, thumbnails, default_thumbnail, caption }) {
  if (type !== 'video') return picture(thumbnail ?? path, caption ?? '');
  const poster = thumbnails?.[default_thumbnail ?? 0]?.small ?? '';
  return element('video', { src: path, poster, controls: true, playsInline: true, preload: 'none' });
}

const card = link =>
  element(
    'figure',
    {},
    picture(link.images?.[link.default_image ?? 0]),
    element(
      'figcaption',
      {},
      line('small', 'muted', link.provider_display),
      line('strong', '', link.title),
      line('small', 'muted', link.description),
    ),
  );

const poll = ({ question, options = [] }) =>
  element(
    'div',
    { className: 'poll' },
    line('strong', '', question),
    options.map(option => line('span', '', option)),
  );

function head(account, place) {
  const network = account.provider.split('_')[0];
  return element(
    'header',
    {},
    element('span', { className: 'avatar' }, picture(account.picture)),
    element(
      'div',
      {},
      line('strong', '', account.name),
      line('small', 'muted network', [network, place?.name].filter(Boolean).join(' · ')),
    ),
  );
}

function post(account, { bulk: [{ networks, accounts }], previews }) {
  const shown = { ...(networks[account.provider] ?? networks.default), ...previews[account.id] };
  const { location, comments = [] } = accounts.find(({ id }) => id === account.id) ?? {};
  const media = (shown.media ?? []).filter(({ path }) => path);
  const links = { link: [shown.link], carousel: shown.sublinks }[shown.type] ?? [];
  return element(
    'article',
    { ariaLabel: account.name },
    head(account, location),
    account.provider !== 'google' && line('h2', '', shown.title),
    text(shown.text),
    shown.type === 'poll' && poll(shown),
    media.length > 0 && element('div', { className: 'media' }, media.map(medium)),
    links.length > 0 && element('div', { className: 'cards' }, links.filter(Boolean).map(card)),
    comments.map(comment => element('aside', {}, text(comment.text), comment.media && medium(comment.media))),
  );
}

function draw({ data }) {
  const json = typeof data === 'string' && LZString.decompressFromEncodedURIComponent(data);
  if (!json) return;
  const message = JSON.parse(json);
  const isEdited = account => account.provider === message.postSocialNetwork;
  const accounts = [...message.selectedAccounts].sort((one, other) => isEdited(other) - isEdited(one));
  document.documentElement.className = message.isDarkMode ? 'dark' : '';
  document.documentElement.lang = message.codeLang?.slice(0, 2) ?? 'en';
  document.body.replaceChildren(...accounts.map(account => post(account, message)));
}

// Android's web view delivers messages to the document, not to the window.
document.addEventListener('message', draw);
addEventListener('message', event => (!event.source || event.source === parent) && draw(event));
