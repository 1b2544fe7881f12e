import type { Post } from '@/foundation/records';
import { markupToPlainText } from '@/foundation/text/markup';
import { withoutBlankLines } from '@/foundation/utils/text';
import { HyperText, PostText } from '@/kit';
import { titleAndRest } from './titleAndRest';

/** `compressed` is for a card: four lines, of which the first sentence stands out. */
export function DraftPostText({ post: { text }, compressed }: { post: Post; compressed?: boolean }) {
  if (!compressed) return text ? <PostText variant="body" text={text} /> : null;

  const { title, rest } = titleAndRest(text);
  return (
    <PostText
      variant="menu"
      numberOfLines={4}
      linkDefault={false}
      text={title}
      innerTextChildren={
        <HyperText color="textMuted" linkDefault={false}>
          {withoutBlankLines(markupToPlainText(rest)).trimEnd()}
        </HyperText>
      }
    />
  );
}
