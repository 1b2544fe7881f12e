import { find } from '../http/reply';
import { route } from '../http/route';
import { jobsOf } from '../state/jobs';

export const jobRoutes = [
  route.user('GET /api/v1/job_status/:id', {}, ({ db, user, params }) => {
    const own = jobsOf(db).filter(job => job.user === user);
    return find(own, params.id, 'Job').state;
  }),
];
