import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { filterPosts, postFilter } from '../state/postFilter';
import { demand, mayPost } from '../state/rights';

export const labelRoutes = [
  route.workspace('GET /api/v1/labels', {}, ({ workspace }) => ({ data: workspace.labels })),

  route.workspace('GET /api/v1/labels/medium', {}, ({ workspace: { labels, media } }) => ({
    type: 'medium',
    data: labels.filter(label => media.some(medium => medium.labels.includes(label))),
  })),

  route.workspace('GET /api/v1/labels/post', { query: postFilter }, ({ workspace, member, query }) => {
    const used = new Set(filterPosts(workspace, member, query).flatMap(post => post.labels));
    return { type: 'post', data: workspace.labels.filter(label => used.has(label)) };
  }),

  route.workspace(
    'PUT /api/v1/labels/:id',
    { body: { name: is.upTo(100), color: is.matching(/^#[\da-f]{6}$/i) } },
    ({ workspace, member, params, body }) => {
      const label = find(workspace.labels, params.id, 'Label');
      demand(mayPost(member));
      const isTaken = workspace.labels.some(other => other !== label && other.name === body.name);
      return isTaken ? refuse(422, 'Name has already been taken.') : Object.assign(label, body);
    },
  ),

  route.workspace(
    'DELETE /api/v1/labels/:id',
    { query: { type: is.oneOf(['medium', 'post', 'timeslot']) } },
    ({ workspace, member, params }) => {
      const label = find(workspace.labels, params.id, 'Label');
      demand(mayPost(member));
      for (const holder of [workspace, ...workspace.posts, ...workspace.media]) {
        holder.labels = holder.labels.filter(other => other !== label);
      }
    },
  ),
];
