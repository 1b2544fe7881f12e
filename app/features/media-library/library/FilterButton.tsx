import { useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '@/kit';
import { areInForce } from './filters';

export function FilterButton({ onPress }: { onPress: () => void }) {
  const { translate } = useTranslation();
  const isInForce = useAppSelector(({ mediaLibrary }) => areInForce(mediaLibrary.mediaLibraryFilters));
  return (
    <IconButton
      icon="listFilter"
      size={24}
      label={translate(AppStrings.MEDIA_MEDIA_FILTERS)}
      isInUse={isInForce}
      onPress={onPress}
    />
  );
}
