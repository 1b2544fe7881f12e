import { accountOfferRoutes } from './accountOffers';
import { accountRoutes } from './accounts';
import { aiRoutes } from './ai';
import { analyticsRoutes } from './analytics';
import { authorizationRoutes } from './authorization';
import { calendarRoutes } from './calendar';
import { competitorRoutes } from './competitors';
import { commentRoutes } from './comments';
import { composerRoutes } from './composer';
import { connectionRoutes } from './connections';
import { feedRoutes } from './feeds';
import { hashtagRoutes } from './hashtags';
import { gifRoutes } from './gifs';
import { jobRoutes } from './jobs';
import { labelRoutes } from './labels';
import { linkRoutes } from './links';
import { mediaRoutes } from './media';
import { locationRoutes } from './locations';
import { memberRoutes } from './members';
import { mentionRoutes } from './mentions';
import { newsRoutes } from './news';
import { noteRoutes } from './notes';
import { pageRoutes } from './pages';
import { pictureRoutes } from './pictures';
import { postEditRoutes } from './postEdits';
import { postRoutes } from './posts';
import { notificationRoutes } from './notifications';
import { notificationSettingsRoutes } from './notificationSettings';
import { previewRoutes } from './preview';
import { profileRoutes } from './profile';
import { reportRoutes } from './reports';
import { sessionRoutes } from './session';
import { stockPhotoRoutes } from './stockPhotos';
import { trendingRoutes } from './trending';
import { taggingRoutes } from './tagging';
import { toolRoutes } from './tools';
import { twoFactorRoutes } from './twoFactor';
import { uploadRoutes } from './uploads';
import { workspaceRoutes } from './workspaces';

export const routes = [
  ...accountOfferRoutes,
  ...accountRoutes,
  ...aiRoutes,
  ...analyticsRoutes,
  ...authorizationRoutes,
  ...calendarRoutes,
  ...competitorRoutes,
  ...commentRoutes,
  ...composerRoutes,
  ...connectionRoutes,
  ...feedRoutes,
  ...hashtagRoutes,
  ...gifRoutes,
  ...jobRoutes,
  ...labelRoutes,
  ...linkRoutes,
  ...mediaRoutes,
  ...locationRoutes,
  ...memberRoutes,
  ...mentionRoutes,
  ...newsRoutes,
  ...noteRoutes,
  ...pageRoutes,
  ...pictureRoutes,
  ...postEditRoutes,
  ...postRoutes,
  ...notificationRoutes,
  ...notificationSettingsRoutes,
  ...previewRoutes,
  ...profileRoutes,
  ...reportRoutes,
  ...sessionRoutes,
  ...stockPhotoRoutes,
  ...trendingRoutes,
  ...taggingRoutes,
  ...toolRoutes,
  ...twoFactorRoutes,
  ...uploadRoutes,
  ...workspaceRoutes,
];

export type RouteName = (typeof routes)[number]['name'];
