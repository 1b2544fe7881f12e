import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { normalize, radii, spacing } from '@/foundation/theme';
import { Card, FailedState, Shape, Skeleton } from '@/kit';
import type { Outcome } from './overviewLoader';

interface Props {
  outcome: Outcome | undefined;
  onRetry: () => unknown;
  children?: ReactNode;
}

/** The cards of one request once it has been answered. Until then it shows their shape, or why the request failed. */
export function Awaited({ outcome, onRetry, children }: Props) {
  if (outcome === 'done') return children;
  return (
    <Card>
      {outcome ? (
        <FailedState compact message={outcome.failure} onRetry={onRetry} />
      ) : (
        <Skeleton style={styles.shapes}>
          <Shape width="40%" height={spacing.lg} />
          <Shape height={normalize(160)} borderRadius={radii.md} />
        </Skeleton>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ shapes: { gap: spacing.lg } });
