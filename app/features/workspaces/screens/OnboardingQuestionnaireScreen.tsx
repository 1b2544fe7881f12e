export { PlaceholderScreen as OnboardingQuestionnaireScreen } from '@/foundation/kit';
