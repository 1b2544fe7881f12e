import { Disc, Text } from '@/kit';

/** In design points. */
export const MARKER_SIZE = 26;

/** The number of a tag, on the photo and in the list. */
export function TagView({ index }: { index: number }) {
  return (
    <Disc tone="scrim" size={MARKER_SIZE}>
      <Text variant="badge" color="onScrim">
        {index}
      </Text>
    </Disc>
  );
}
