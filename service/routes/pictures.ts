// The static host. Its fixed files (network logos, badges, clips) lie in ../static.
import { fileReply } from '../http/files';
import { is } from '../http/is';
import { refuse, Reply } from '../http/reply';
import { route } from '../http/route';
import { drawPicture, motifs, type Motif } from '../pictures';
import { cycle } from '../seed/random';
import { filesOf } from '../state/files';

/** A PNG unless the address ends in "gif": browsers and phones go by the content. */
const picture = (motif: Motif, name: string, width: number, height: number, isMoving = false) =>
  new Reply(200, drawPicture(motif, name, width, height, isMoving), {
    'content-type': isMoving ? 'image/gif' : 'image/png',
    'cache-control': 'max-age=3600',
  });

/** What the AI has painted before anyone asks. */
const samples: Motif[] = ['aurora', 'harbour', 'cake', 'van', 'robot', 'guests', 'camp', 'backpack', 'train', 'tea'];

const stem = (file: string) => file.replace(/\.\w+$/, '');

/** The rewards that don't stand for a network, whose logo would be a fixed file. */
const rewards = [
  'ambassador-new',
  'blog',
  'capterra',
  'crozdesk',
  'feedback',
  'financesonline',
  'g2crowd',
  'software_reviews',
  'trustpilot',
] as const;

export const pictureRoutes = [
  ...rewards.map(name => route.open(`GET /${name}.png`, {}, () => picture('emblem', name, 96, 96))),

  route.open('GET /google-logo.png', {}, () => new Reply(302, undefined, { location: '/google.png' })),

  route.open('GET /pictures/:motif/:name/:size', {}, ({ params }) => {
    const [width, height] = stem(params.size).split('x').map(Number);
    const isMoving = params.size.endsWith('.gif');
    const side = is.between(1, isMoving ? 480 : 2400);
    const motif = is.oneOf(motifs)(params.motif, 'motif');
    return picture(motif, params.name, side(width, 'width'), side(height, 'height'), isMoving);
  }),

  route.open('GET /facebook-backgrounds/:file', {}, ({ params }) => picture('background', stem(params.file), 720, 720)),

  route.open('GET /facebook-backgrounds-thumbnails/:file', {}, ({ params }) =>
    picture('background', stem(params.file), 120, 120),
  ),

  route.open('GET /uploads/ai/:file', {}, ({ params: { file } }) => {
    const side = file.endsWith('.webp') ? 1024 : 320;
    return picture(cycle(samples, Number(/\d+/.exec(file)?.[0] ?? 0)), `sample ${stem(file)}`, side, side);
  }),

  route.open('GET /files/:name', {}, ({ db, params, header }) => {
    const { bytes, type } = filesOf(db).get(params.name) ?? refuse(404, 'File not found.');
    return fileReply(bytes, type, header('range'));
  }),
];
