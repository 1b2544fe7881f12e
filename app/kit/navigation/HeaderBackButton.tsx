import { isIOS } from '@/device/platform';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, type IconButtonProps } from '../buttons/IconButton';

export function HeaderBackButton(props: Pick<IconButtonProps, 'color' | 'onPress' | 'style'>) {
  const { translate } = useTranslation();
  return (
    <IconButton
      icon={isIOS ? 'chevronLeft' : 'arrowLeft'}
      size={24}
      label={translate(AppStrings.PLACEHOLDERS_BACK)}
      {...props}
    />
  );
}
