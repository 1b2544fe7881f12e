import { useTranslation } from '@/i18n';
import { postProgressTexts, type Submission } from './postProgressTexts';
import { ProgressMessage } from './ProgressMessage';

interface NewPostProgressLoadingProps extends Submission {
  loading: boolean | undefined;
  /** Anything truthy means that it failed, an empty list too. */
  failures?: unknown;
}

/** The content of a `PopUp` while a post is sent, and for a moment after the answer. */
export function NewPostProgressLoading({ loading, failures, ...submission }: NewPostProgressLoadingProps) {
  const { translate } = useTranslation();
  const outcome = loading ? 'pending' : failures ? 'failed' : 'succeeded';
  const [title, description] = postProgressTexts(translate, outcome, submission);
  return <ProgressMessage outcome={outcome} title={title} text={description} />;
}
