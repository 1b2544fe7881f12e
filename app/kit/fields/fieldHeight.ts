import { normalize } from '@/foundation/theme';

/** Text fields and drop-downs stand side by side in forms. */
export const FIELD_HEIGHT = normalize(48);
