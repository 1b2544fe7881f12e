import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import { radii, sharedStyles, spacing } from '@/foundation/theme';
import { dateFormatterOptions, HOUR, useTime } from '@/foundation/time';
import { AppStrings } from '@/i18n';
import { Account, ActionSheet, Button, Card, Chip, PostText, Screen, Searchbar, Strip, Text } from '../..';
import { PagedList, usePages, type PagedListHandle } from '../../list';
import { pause } from '../pause';
import { sampleAccounts, samplePicture, samplePostText } from '../samples';

const TOTAL = 5000;
const NEWEST = Date.UTC(2026, 2, 11);
const dateOf = (id: number) => NEWEST - id * 5 * HOUR;
const nameOf = (id: number) => `Post ${id}`;
const keyOf = (id: number) => id;

const modes = ['Offline', 'Sections', 'Grid', 'All at once', 'In a sheet'] as const;
type Modes = Partial<Record<(typeof modes)[number], boolean>>;

export function ListsSection() {
  const [on, setOn] = useState<Modes>({});

  return (
    <Screen>
      <Strip contentContainerStyle={styles.modes}>
        {modes.map(mode => (
          <Chip
            key={mode}
            isFilter
            text={mode}
            selected={on[mode] === true}
            onPress={() => setOn({ ...on, [mode]: !on[mode] })}
          />
        ))}
      </Strip>
      <Posts key={String(on.Grid)} on={on} />
      <ActionSheet
        isVisible={on['In a sheet'] === true}
        title="Posts"
        height="85%"
        hasOwnScroll
        onHide={() => setOn({ ...on, 'In a sheet': false })}
      >
        <Posts on={on} canReload={false} />
      </ActionSheet>
    </Screen>
  );
}

function Posts({ on, canReload }: { on: Modes; canReload?: boolean }) {
  const time = useTime();
  const [search, setSearch] = useState('');
  const list = useRef<PagedListHandle>(null);
  const size = on['All at once'] ? TOTAL : 20;

  const { items, paging } = usePages({
    query: { search, size },
    keyOf,
    async load(page) {
      await pause(400);
      if (on.Offline) throw new Error('Offline');
      const found = Array.from({ length: TOTAL }, (_, index) => index + 1).filter(id => nameOf(id).includes(search));
      // Pages overlap by one, as they do when a post is added meanwhile.
      return { items: found.slice(Math.max(0, page * size - 1), (page + 1) * size), total: found.length };
    },
  });
  const days = on.Sections && Object.entries(time.groupByDay(items, dateOf)).map(([title, data]) => ({ title, data }));

  const renderTile = (id: number) => (
    <Image
      source={samplePicture(id * 31)}
      alt={nameOf(id)}
      style={[styles.tile, { aspectRatio: 1 / (1 + (id % 3) / 4) }]}
    />
  );
  const renderCard = (id: number) => (
    <Card>
      <View style={styles.byline}>
        <Account account={sampleAccounts[id % sampleAccounts.length]} />
        <View style={sharedStyles.fill}>
          <Text variant="h2">{nameOf(id)}</Text>
          <Text color="textMuted">{time.format(dateOf(id), dateFormatterOptions.dateTimeFormat)}</Text>
        </View>
      </View>
      <PostText text={samplePostText} numberOfLines={1 + (id % 3)} linkDefault={false} />
    </Card>
  );

  return (
    <PagedList
      {...(days ? { sections: days } : { items })}
      ref={list}
      keyOf={keyOf}
      paging={paging}
      canReload={canReload}
      columns={on.Grid ? 3 : 1}
      gap={on.Grid ? spacing.xs : spacing.md}
      shapes={on.Grid ? 'tiles' : 'cards'}
      action={
        on['All at once'] && (
          <Button
            small
            noTranslation
            title="To the middle"
            onPress={() => list.current?.scrollToRow(TOTAL / 2, { margin: 10 })}
          />
        )
      }
      header={
        <Searchbar
          placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
          value={search}
          onChangeText={setSearch}
          style={styles.search}
        />
      }
      renderItem={on.Grid ? renderTile : renderCard}
    />
  );
}

const styles = StyleSheet.create({
  modes: { paddingHorizontal: spacing.md, gap: spacing.sm },
  search: { marginHorizontal: spacing.md, marginTop: spacing.sm },
  byline: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  tile: { borderRadius: radii.md },
});
