import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { jobsOf } from '../state/jobs';
import { authenticate } from '../state/sessions';

export const jobRoutes = [
  route.open('GET /api/v1/job_status/:id', {}, ({ db, header, params }) => {
    const job = find(jobsOf(db), params.id, 'Job');
    if (job.user && job.user !== authenticate(db, header('authorization'))) refuse(404, 'Job not found.');
    return job.state;
  }),
];
