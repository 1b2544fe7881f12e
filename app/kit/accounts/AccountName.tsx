import { Text, type TextProps } from '../base/Text';

/**
 * The name of an account on one line. The pages of a chain of shops often differ only in the town at the end, so a long
 * name is cut in the middle. A browser can only cut it at the end.
 */
export const AccountName = (props: TextProps) => <Text numberOfLines={1} ellipsizeMode="middle" {...props} />;
