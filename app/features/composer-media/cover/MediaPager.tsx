import { StyleSheet, View } from 'react-native';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, IconButton, Picture, useSpokenOnIOS } from '@/kit';
import { Pager } from '@/kit/pager';

interface Props {
  images: readonly string[];
  currentPage: number;
  onPageChange: (page: number) => void;
}

export function MediaPager({ images, currentPage, onPageChange }: Props) {
  const { translate } = useTranslation();

  return (
    <View style={styles.row}>
      <IconButton
        icon="chevronLeft"
        label={translate(AppStrings.PLACEHOLDERS_PREVIOUS)}
        disabled={currentPage === 0}
        onPress={() => onPageChange(currentPage - 1)}
      />
      <Card flush kind="quiet" style={styles.frame}>
        <Pager
          fill
          items={images}
          keyOf={(_image, index) => index}
          renderPage={image => <Picture source={image} fittedInto={1} draggable={false} style={sharedStyles.fill} />}
          page={currentPage}
          onPageChange={onPageChange}
        />
        {images.length > 0 && <PageCounter currentPage={currentPage} totalPages={images.length} />}
      </Card>
      <IconButton
        icon="chevronRight"
        label={translate(AppStrings.PLACEHOLDERS_NEXT)}
        disabled={currentPage >= images.length - 1}
        onPress={() => onPageChange(currentPage + 1)}
      />
    </View>
  );
}

function PageCounter({ currentPage, totalPages }: { currentPage: number; totalPages: number }) {
  const { translate } = useTranslation();
  const text = translate(AppStrings.PLACEHOLDERS_PAGER, { currentPage: currentPage + 1, totalPages });
  useSpokenOnIOS(text);
  return (
    <View aria-live="polite" style={styles.counter}>
      <Badge noTranslation tone="scrim" text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginHorizontal: -spacing.lg },
  frame: { flex: 1, maxWidth: normalize(280), aspectRatio: 1 },
  counter: { position: 'absolute', top: spacing.sm, left: spacing.sm, pointerEvents: 'none' },
});
