// The static host. Its fixed files (network logos, badges, the video) lie in ../static.
import { fileReply } from '../http/files';
import { is } from '../http/is';
import { refuse, Reply } from '../http/reply';
import { route } from '../http/route';
import { drawPicture, motifs, type Motif } from '../pictures';
import { filesOf } from '../state/files';

/** Always a PNG, whatever the address ends in: browsers and phones go by the content. */
const picture = (motif: Motif, name: string, width: number, height: number) =>
  new Reply(200, drawPicture(motif, name, width, height), {
    'content-type': 'image/png',
    'cache-control': 'max-age=3600',
  });

const stem = (file: string) => file.replace(/\.\w+$/, '');

/** The rewards that are no network, whose logo would be a fixed file. */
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
    const side = is.between(1, 2400);
    return picture(is.oneOf(motifs)(params.motif, 'motif'), params.name, side(width, 'width'), side(height, 'height'));
  }),

  route.open('GET /facebook-backgrounds/:file', {}, ({ params }) => picture('backdrop', stem(params.file), 720, 720)),

  route.open('GET /facebook-backgrounds-thumbnails/:file', {}, ({ params }) =>
    picture('backdrop', stem(params.file), 120, 120),
  ),

  route.open('GET /uploads/ai/:file', {}, ({ params: { file } }) => {
    const side = file.endsWith('.webp') ? 1024 : 320;
    return picture('landscape', `sample ${stem(file)}`, side, side);
  }),

  route.open('GET /files/:name', {}, ({ db, params, header }) => {
    const { bytes, type } = filesOf(db).get(params.name) ?? refuse(404, 'File not found.');
    return fileReply(bytes, type, header('range'));
  }),
];
