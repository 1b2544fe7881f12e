import type { ComponentProps } from 'react';
import { LabelledInput } from '@/kit';

/** A field for a handle, an address or a password. */
export function DialogField(props: ComponentProps<typeof LabelledInput>) {
  return <LabelledInput autoCapitalize="none" {...props} />;
}
