import type { Account, Media, Network, Post, PostLink, PostType } from '@/foundation/records';

import type { WorkspaceRow } from '../state/db';
import { showMedia } from '../state/show';
import { cycle, type Random } from './random';
import { storiesOf, type Story } from './stories';
import { animated, polls, slogans, thoughts, uprightFilms, wideFilms } from './stories/formats';
import { topicAbout } from './topics';
import { workspaceNames } from './workspaces';

type Content = Pick<Post, 'type' | 'details'> & Partial<Omit<Post, 'user' | 'account'>>;
type Format = PostType | 'album' | 'reel' | 'story' | 'short' | 'document' | 'background' | 'offer';

const everyday: Format[] = ['photo', 'photo', 'photo', 'status', 'link', 'video'];

/** The formats of the posts on each network. One that stands twice comes twice as often. */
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

/** A small page has neither a film crew nor a designer, and of a rival's posts only the usual kinds are known. */
const formatsOfOthers: Record<'neighbour' | 'rival', Format[]> = {
  neighbour: ['photo', 'album', 'status', 'link'],
  rival: ['photo', 'album', 'status', 'link'],
};

/** The clip that goes with a rival's story. */
const clips: Partial<Record<Story['motif'], string>> = {
  harbour: 'fjord.mp4',
  ferry: 'fjord.mp4',
  camp: 'campfire.mp4',
  landscape: 'summit.mp4',
};

/** Draws the cards in a random order. None comes again before all others have had their turn. */
function deck<Card>(cards: readonly Card[], random: Random) {
  const shuffled = cards
    .map(card => ({ card, rank: random.between(0, 1) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ card }) => card);
  let turn = 0;
  return () => cycle(shuffled, turn++);
}

/**
 * Gives a function that makes up the content of an account's posts. With `rivalStories` the account is a competitor's,
 * and its posts tell these stories in their order.
 */
export function contentWriter(workspace: WorkspaceRow, random: Random, rivalStories?: Story[]) {
  const stories = rivalStories ?? storiesOf(workspace);
  const isDemo = !rivalStories && workspace.name === workspaceNames.main;
  const known = formatsOfOthers[rivalStories ? 'rival' : 'neighbour'];
  const library = workspace.media.map(showMedia);
  const named = (name: string) => library.filter(medium => medium.name === name);
  let turn = 0;
  const drawStory = rivalStories ? () => cycle(rivalStories, turn++) : deck(stories, random);
  const wordsOf = ({ title, text }: Story) => [title, text] as const;
  const drawThought = rivalStories
    ? () => wordsOf(drawStory())
    : deck(isDemo ? thoughts : stories.map(wordsOf), random);
  const [drawWide, drawUpright] = [deck(wideFilms, random), deck(uprightFilms, random)];
  const [drawSlogan, drawCaption, drawPoll] = [deck(slogans, random), deck(animated, random), deck(polls, random)];
  const about = (...motifs: Story['motif'][]) => {
    const fitting = stories.filter(({ motif }) => motifs.includes(motif));
    return deck(fitting.length > 0 ? fitting : stories, random);
  };
  const [drawOffer, drawAdvice] = [about('offer'), about('checklist', 'chart', 'map')];

  /** The story's own pictures first, then others that go with them. */
  const album = (story: Story, count: number): Media[] => {
    const topic = topicAbout(story.motif);
    const others = stories.filter(({ motif }) => topicAbout(motif) === topic).flatMap(({ photos }) => photos);
    return [...new Set([...story.photos, ...others])].slice(0, count);
  };
  const linkTo = ({ title, photos }: Story): PostLink => ({
    url: 'https://example.com/journal',
    title,
    description: 'Routes, huts and honest advice from people who have walked it.',
    provider_display: 'example.com',
    images: photos.slice(0, 2).map(({ path }) => path),
    default_image: 0,
  });

  return (account?: Account): Content => {
    const possible = account ? formats[account.provider] : everyday;
    const format = random.pick(isDemo ? possible : possible.filter(one => known.includes(one)));
    const hasKinds = account?.provider === 'facebook' || account?.provider === 'instagram';
    const hasTitle = account?.provider === 'youtube' || account?.provider === 'pinterest';
    const url = account?.provider === 'google' ? 'https://example.com/tours' : undefined;
    const details: Post['details'] =
      account?.provider === 'instagram'
        ? { type: 'post' }
        : { language: account?.language, privacy: account?.creator_info?.privacy_level_options[0] };
    const saying = ([title, text]: readonly [title: string, text: string]) => ({
      text,
      title: hasTitle ? title : undefined,
      url,
      details,
    });
    const telling = ({ title, text }: Story) => saying([title, text]);

    switch (format) {
      case 'status':
        return { ...saying(drawThought()), type: 'status' };
      case 'background':
        return { type: 'status', text: drawSlogan(), details: { text_format_preset_id: '106018623298955' } };
      case 'video': {
        const [clip, ...told] = drawWide();
        return { ...saying(told), type: 'video', media: named(clip) };
      }
      case 'reel':
      case 'short': {
        const [clip, ...told] = drawUpright();
        const kind = hasKinds || hasTitle ? { type: format } : details;
        return { ...saying(told), type: 'video', media: named(clip), details: kind };
      }
      case 'gif':
        return { type: 'gif', text: drawCaption(), url, media: named('campfire.gif'), details };
      case 'poll': {
        const [question, ...options] = drawPoll();
        return { type: 'poll', text: question, question, options, duration: 3, details };
      }
      case 'offer': {
        const { title, text, photos } = drawOffer();
        return {
          type: 'photo',
          text,
          url,
          media: photos.slice(0, 1),
          details: { type: 'offer', title, coupon: 'NORTH15' },
        };
      }
      case 'document': {
        const story = drawAdvice();
        return {
          type: 'photo',
          text: story.text,
          title: story.title,
          media: album(story, 4),
          details: { type: 'document' },
        };
      }
    }

    const story = drawStory();
    const clip = rivalStories && clips[story.motif];
    if (clip && random.chance(0.5)) return { ...telling(story), type: 'video', media: named(clip) };
    switch (format) {
      case 'photo':
        return { ...telling(story), type: 'photo', media: [random.pick(story.photos)] };
      case 'album':
        return { ...telling(story), type: 'photo', media: album(story, 2 + random.below(5)) };
      case 'story':
        return { type: 'photo', text: story.title, media: [random.pick(story.photos)], details: { type: 'story' } };
      case 'link':
        return { ...telling(story), type: 'link', link: linkTo(story) };
      case 'carousel': {
        const sublinks = [story, drawStory(), drawStory()].map(linkTo);
        return { ...telling(story), type: 'carousel', link: linkTo(story), sublinks };
      }
      case 'article': {
        const { title, text, photos } = story;
        return { type: 'article', title, text: '', excerpt: text, featured_media: random.pick(photos), details: {} };
      }
    }
  };
}
