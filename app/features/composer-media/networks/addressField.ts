import type { TextInputProps } from '@/kit';

/** For a field that takes a web address. */
export const addressField = { keyboardType: 'url', autoCapitalize: 'none' } satisfies Partial<TextInputProps>;
