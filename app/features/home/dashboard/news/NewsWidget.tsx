import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { articleKey, NewsItem } from '@/features/explore';
import { normalize, radii, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import {
  Button,
  Card,
  ContextMenuList,
  Divider,
  Dropdown,
  EmptyPlaceholder,
  FailedState,
  navigate,
  SectionHead,
  Shape,
  Skeleton,
  Strip,
  TextOptionItem,
} from '@/kit';
import { usePages } from '@/kit/list';
import { layout } from '../layout';
import { sources, type Source } from './sources';

const ARTICLE_WIDTH = normalize(220);
/** As many as the strip shows before it is scrolled. The others are made once these are painted. */
const IN_SIGHT = 3;

export function NewsWidget() {
  const { translate } = useTranslation();
  const [source, setSource] = useState(sources[0]);
  // The latest news depends on the time zone's country.
  const timeZone = useAppSelector(state => state.users.userProfile?.settings?.timezone);

  return (
    <View style={layout.section}>
      <Card flush>
        <SectionHead title={AppStrings.HOME_LATEST_ARTICLES} style={styles.head}>
          <Dropdown
            mode="outlined"
            label={translate(AppStrings.HOME_LATEST_ARTICLES)}
            value={source.title}
            style={styles.dropdown}
            dropdown={
              <ContextMenuList
                items={sources}
                isSelected={item => item === source}
                renderItem={({ title }) => <TextOptionItem text={title} />}
                onSelect={setSource}
              />
            }
          />
        </SectionHead>
        <Divider />
        <View style={styles.body}>
          <ArticleStrip key={`${source.value} ${timeZone}`} source={source} />
        </View>
      </Card>
    </View>
  );
}

/** The articles of one source. The key gives each source a strip of its own, which never gets another's late answer. */
function ArticleStrip({ source: { value, load, remedy } }: { source: Source }) {
  const dispatch = useAppDispatch();
  const { items, paging } = usePages({ load: () => dispatch(load), keyOf: articleKey });
  const rssItems = useAppSelector(state => state.explore.homeRssItems?.rss_items);
  const isRss = value === 'rss';
  const articles = isRss ? (rssItems ?? []) : items;
  const due = useDeferredValue(Math.max(articles.length, IN_SIGHT), IN_SIGHT);

  if (paging.loading) {
    return (
      <Skeleton style={[styles.strip, styles.shapes]}>
        {[1, 2, 3].map(key => (
          <Shape key={key} width={ARTICLE_WIDTH} height="auto" borderRadius={radii.lg} />
        ))}
      </Skeleton>
    );
  }
  if (articles.length > 0) {
    return (
      <Strip contentContainerStyle={styles.strip}>
        {articles.slice(0, due).map(item => (
          <NewsItem key={articleKey(item)} item={item} isRss={isRss} isHome style={styles.article} />
        ))}
      </Strip>
    );
  }
  if (paging.failed) return <FailedState compact message={paging.error} onRetry={paging.reload} />;

  return (
    <EmptyPlaceholder compact icon="newspaper" description={AppStrings.HOME_NO_POSTS_TO_SHOW}>
      {remedy && (
        <Button
          small
          title={remedy.title}
          onPress={() => navigate('ExploreNavigation', { screen: 'ExploreScreen', params: { tab: remedy.tab } })}
        />
      )}
    </EmptyPlaceholder>
  );
}

const styles = StyleSheet.create({
  head: { paddingLeft: spacing.lg, paddingRight: spacing.md, paddingVertical: spacing.md },
  dropdown: { width: normalize(158), flexShrink: 1 },
  // As high as an article with its picture and two lines of title, so that nothing below moves when they come.
  body: { minHeight: normalize(392), justifyContent: 'center' },
  strip: { padding: spacing.md, gap: spacing.md },
  shapes: { flexGrow: 1, flexDirection: 'row' },
  article: { width: ARTICLE_WIDTH },
});
