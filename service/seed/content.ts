import type { Account, Media, Network, Post, PostLink, PostType } from '@/foundation/records';

import type { WorkspaceRow } from '../state/db';
import { showMedia } from '../state/show';
import type { Random } from './random';
import { captions, headlines, places } from './texts';

type Content = Pick<Post, 'type' | 'details'> & Partial<Omit<Post, 'user' | 'account'>>;
type Format = PostType | 'album' | 'reel' | 'story' | 'short' | 'document' | 'background' | 'offer';

const everyday: Format[] = ['photo', 'photo', 'photo', 'status', 'link', 'video'];

/** What each network gets; what stands twice comes twice as often. */
const formats: Record<Network, Format[]> = {
  facebook: [...everyday, 'album', 'carousel', 'reel', 'story', 'background', 'gif'],
  instagram: ['photo', 'photo', 'photo', 'album', 'reel', 'story'],
  twitter: [...everyday, 'status', 'poll', 'gif'],
  linkedin: [...everyday, 'document', 'poll'],
  pinterest: ['photo'],
  google: ['photo', 'status', 'offer'],
  youtube: ['video', 'short'],
  tiktok: ['reel'],
  threads: everyday,
  bluesky: everyday,
  mastodon: [...everyday, 'poll'],
  telegram: everyday,
  wordpress_basic: ['article'],
  wordpress_oauth: ['article'],
};

/** Gives a function that makes up what a post to an account holds. */
export function contentWriter(workspace: WorkspaceRow, random: Random) {
  const library = workspace.media.map(showMedia);
  const photos = library.filter(({ type }) => type === 'photo');
  const named = (name: string) => library.filter(medium => medium.name === name);
  const [wide, upright, gif] = [named('fjord.mp4'), named('summit.mp4'), named('valley.gif')];

  const some = (count: number): Media[] => {
    const first = random.below(photos.length - count);
    return photos.slice(first, first + count);
  };

  return (account?: Account): Content => {
    const place = random.pick(places);
    const text = random.pick(captions).replace('{place}', place);
    const title = random.pick(headlines).replace('{place}', place);
    const link = (): PostLink => ({
      url: 'https://example.com/journal',
      title,
      description: 'Routes, huts and honest advice from people who have walked it.',
      provider_display: 'example.com',
      images: some(2).map(({ path }) => path),
      default_image: 0,
    });
    const format = random.pick(account ? formats[account.provider] : everyday);
    const hasKinds = account?.provider === 'facebook' || account?.provider === 'instagram';
    const hasTitle = account?.provider === 'youtube' || account?.provider === 'pinterest';
    const url = account?.provider === 'google' ? 'https://example.com/tours' : undefined;
    const details: Post['details'] =
      account?.provider === 'instagram'
        ? { type: 'post' }
        : { language: account?.language, privacy: account?.creator_info?.privacy_level_options[0] };
    const plain = { text, title: hasTitle ? title : undefined, url, details };

    switch (format) {
      case 'status':
        return { ...plain, type: 'status' };
      case 'background':
        return { type: 'status', text: title, details: { text_format_preset_id: '106018623298955' } };
      case 'photo':
      case 'album':
        return { ...plain, type: 'photo', media: some(format === 'album' ? 2 + random.below(5) : 1) };
      case 'story':
        return { type: 'photo', text: '', media: some(1), details: { type: 'story' } };
      case 'document':
        return { type: 'photo', text, title, media: some(4), details: { type: 'document' } };
      case 'offer':
        return { type: 'photo', text, url, media: some(1), details: { type: 'offer', title, coupon: 'NORTH15' } };
      case 'video':
        return { ...plain, type: 'video', media: wide };
      case 'reel':
      case 'short':
        return { ...plain, type: 'video', media: upright, details: hasKinds || hasTitle ? { type: format } : details };
      case 'gif':
        return { ...plain, type: 'gif', media: gif };
      case 'link':
        return { ...plain, type: 'link', link: link() };
      case 'carousel':
        return { ...plain, type: 'carousel', link: link(), sublinks: [link(), link(), link()] };
      case 'article':
        return { type: 'article', title, text: '', excerpt: text, featured_media: random.pick(photos), details: {} };
      case 'poll': {
        const question = 'Where should our next tour go?';
        return { type: 'poll', text: question, question, options: places.slice(0, 3), duration: 3, details };
      }
    }
  };
}
