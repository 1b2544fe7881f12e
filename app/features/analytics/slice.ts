import { sliceReducer } from '@/core/store/sliceReducer';
import type {
  Account,
  BestTimes,
  ChartData,
  ChartDefinition,
  Competitor,
  CompetitorAccount,
  HashtagPage,
  MemberFigures,
  PostInsightsPage,
} from '@/foundation/records';

export interface AnalyticsState {
  /** At most one: the analysed account. */
  selectedAccounts: Account[];
  /** Without one the whole workspace is analysed. */
  selectedAccount?: Account | null;
  /** The Competitors tab is to open at the next focus. */
  fromCompetitor: boolean;
  /** The Competitors tab is to reload at its next focus. */
  shouldRefresh: boolean;
  charts?: ChartDefinition[];
  allCharts?: ChartData;
  homeCharts?: ChartData;
  bestTimes?: BestTimes;
  postInsights?: PostInsightsPage;
  postInsightsOverview?: PostInsightsPage;
  competitorPostInsights?: PostInsightsPage;
  competitors?: { insights: Competitor[]; total: number };
  allCompetitors?: CompetitorAccount[];
  hashtagInsights?: HashtagPage;
  /** For the overview's hashtag card. */
  hashtagsData?: HashtagPage;
  membersData?: MemberFigures[];
  getChartsLoading?: boolean;
  getChartDataLoading?: boolean;
  getBestTimesDataLoading?: boolean;
  getBestTimesForCompetitorDataLoading?: boolean;
  getPostInsightsDataLoading?: boolean;
  getPostInsightsDataForOverviewLoading?: boolean;
  getPostInsightsDataForCompetitorsLoading?: boolean;
  getCompetitorInsightsLoading?: boolean;
  getCompetitorsLoading?: boolean;
  searchCompetitorsLoading?: boolean;
  addCompetitorLoading?: boolean;
  deleteCompetitorLoading?: boolean;
  getCompetitorsCommentsLoading?: boolean;
  getCompetitorsRepliesLoading?: boolean;
  addCompetitorsCommentsLoading?: boolean;
  addCompetitorsReplyLoading?: boolean;
  deleteCompetitorsCommentsLoading?: boolean;
  getHashtagInsightsDataLoading?: boolean;
  getHashtagsDataLoading?: boolean;
  getHashtagPerformingPostsLoading?: boolean;
  getMembersDataLoading?: boolean;
  syncAnalyticsLoading?: boolean;
  downloadAnalyticsPdfLoading?: boolean;
}

const initialState: AnalyticsState = { selectedAccounts: [], fromCompetitor: false, shouldRefresh: false };

export const analyticsReducer = sliceReducer(initialState);
