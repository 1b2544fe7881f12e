import { refuse } from './reply';
import type { Route } from './route';

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return refuse(400, 'The address cannot be read.');
  }
}

/** A fixed word beats a parameter in the same place, so the order of the routes never matters. */
export function createRouter(routes: readonly Route[]) {
  const table = routes
    .map(route => {
      const segments = route.name.split('/');
      return { route, segments, rank: segments.map(segment => (segment.startsWith(':') ? 1 : 0)).join('') };
    })
    .sort((a, b) => a.rank.localeCompare(b.rank));

  const patterns = routes.map(({ name }) => name.replace(/:\w+/g, ':'));
  const twice = patterns.find((pattern, index) => patterns.indexOf(pattern) !== index);
  if (twice) throw new Error(`Two routes answer ${twice}`);

  return (method: string, path: string) => {
    const asked = `${method} ${path.replace(/(.)\/$/, '$1')}`.split('/');
    const match = table.find(
      ({ segments }) =>
        segments.length === asked.length &&
        segments.every((segment, index) => (segment.startsWith(':') ? asked[index] : segment === asked[index])),
    );
    if (!match) return undefined;
    const params = match.segments.flatMap((segment, index) =>
      segment.startsWith(':') ? [[segment.slice(1), decode(asked[index] ?? '')] as const] : [],
    );
    return { route: match.route, params: Object.fromEntries(params) };
  };
}
