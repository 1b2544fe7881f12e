import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, Card, Disc, FailedState, navigate, SectionHead, Text, Touchable } from '@/kit';
import { Pager } from '@/kit/pager';
import { DraftItem } from '../drafts/DraftItem';
import { useDrafts } from '../drafts/useDrafts';
import { layout } from './layout';

const MOST_DRAFTS = 5;

const addDraft = () => navigate('NewDraftScreen');
const seeAll = () => navigate('DraftsScreen');

type Page = Post | 'seeAll' | 'addNew';

function renderPage(page: Page) {
  if (page === 'addNew') return <LeadCard icon="plus" title={AppStrings.HOME_ADD_FIRST_DRAFT} onPress={addDraft} />;
  if (page === 'seeAll') return <LeadCard icon="arrowRight" title={AppStrings.HOME_SEE_ALL_DRAFTS} onPress={seeAll} />;
  return <DraftItem post={page} style={layout.page} />;
}

/** The first draft ideas, a card to a page. */
export function DraftsListHorizontal() {
  const { translate } = useTranslation();
  const { posts, failure, reload } = useDrafts();
  const shown = posts?.slice(0, MOST_DRAFTS) ?? [];
  const pages: Page[] = [...shown, shown.length > 0 ? 'seeAll' : 'addNew'];

  return (
    <View>
      <View style={styles.head}>
        <Touchable aria-label={translate(AppStrings.DRAFTS_DRAFT_IDEAS)} onPress={seeAll} style={styles.title}>
          <SectionHead
            title={AppStrings.DRAFTS_DRAFT_IDEAS}
            beside={<Icon name="chevronRight" size={18} color="placeholder" />}
          />
        </Touchable>
        {shown.length > 0 && <Button small icon="plus" title={AppStrings.HOME_ADD_NEW} onPress={addDraft} />}
      </View>
      {failure ? (
        <Card flush style={layout.section}>
          <FailedState compact message={failure} onRetry={reload} />
        </Card>
      ) : (
        <Pager
          // A new idea comes first, and should show. Without the key, the pager might stay where the user left it.
          key={shown[0]?.id}
          items={pages}
          keyOf={page => (typeof page === 'string' ? page : page.id)}
          renderPage={renderPage}
          showIndicator={posts !== undefined}
          style={posts && pages.length > 1 && layout.pager}
        />
      )}
    </View>
  );
}

function LeadCard({ icon, title, onPress }: { icon: IconName; title: TextKey; onPress: () => void }) {
  const { translate } = useTranslation();
  return (
    <Card kind="quiet" onPress={onPress} style={[layout.page, styles.lead]}>
      <Disc icon={icon} size={40} />
      <Text variant="menu" align="center">
        {translate(title)}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: {
    marginHorizontal: spacing.xl,
    marginBottom: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  title: { ...sharedStyles.fill, minHeight: TAP_TARGET, justifyContent: 'center' },
  lead: { alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
});
