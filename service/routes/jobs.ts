import { find } from '../http/reply';
import { route } from '../http/route';
import { jobsOf } from '../state/jobs';
import { authenticate } from '../state/sessions';

export const jobRoutes = [
  route.open('GET /api/v1/job_status/:id', {}, ({ db, header, params }) => {
    // The free tools' jobs belong to nobody. For any other id, the token is checked before anything is told.
    const isFree = jobsOf(db).some(({ id, user }) => id === params.id && !user);
    const asker = isFree ? undefined : authenticate(db, header('authorization'));
    const jobs = jobsOf(db).filter(({ user }) => user === asker);
    return find(jobs, params.id, 'Job').state;
  }),
];
