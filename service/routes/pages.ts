// The pages of the web site and the web app that the app opens. Here they only say where the user has arrived.
import { html, page } from '../http/html';
import { route } from '../http/route';
import { reportsOf } from '../state/analytics/reports';

const titled = (title: string) =>
  page(title, html`<p>This page stands in for the one on Kavori's web site. Close it to return to the app.</p>`);

const titleOf = (slug: string) => slug.charAt(0).toUpperCase() + slug.slice(1).replaceAll('-', ' ');

const chat = () =>
  page(
    'Support chat',
    html`<div class="chat" role="log"><p>Hello! How can we help you?</p></div>
      <form class="chat-form">
        <input name="message" aria-label="Message" placeholder="Write a message" autocomplete="off" required />
        <button>Send</button>
      </form>`,
    '/chat.js',
  );

export const pageRoutes = [
  route.open('GET /about', {}, () => titled('About Kavori')),
  route.open('GET /ambassador', {}, () => titled('Ambassador program')),
  route.open('GET /blog', {}, () => titled('Blog')),
  route.open('GET /bonus/:type', {}, () => titled('Rewards')),
  route.open('GET /chat/:userId', {}, chat),
  route.open('GET /feedback/:userId', {}, () => titled('Feedback')),
  route.open('GET /help/articles/:slug', {}, ({ params }) => titled(titleOf(params.slug))),
  route.open('GET /network/:provider/:postId', {}, ({ params }) =>
    page(`Post on ${titleOf(params.provider)}`, html`<p>This page stands in for the post on its network.</p>`),
  ),
  route.open('GET /notifications/:id', {}, ({ db, params }) => reportsOf(db).get(params.id) ?? titled('Notification')),
  route.open('GET /privacy', {}, () => titled('Privacy policy')),
  route.open('GET /product-updates', {}, () => titled('Product updates')),
  route.open('GET /site', {}, () => titled('Kavori')),
  route.open('GET /terms', {}, () => titled('Terms of service')),
  route.open('GET /tools/media-downloader', {}, () => titled('Media downloader')),
  route.open('GET /users/password/new', {}, () => titled('Forgot your password?')),
];
