import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useFilterButton } from '@/features/notifications';
import { sharedStyles } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings } from '@/i18n';
import { OpenDrawerButton, Screen, type RouteProps } from '@/kit';
import { ReloadButton } from '@/kit/list';
import { calendarMode, turned } from '../calendar/dates';
import { DailyView, UndatedView } from '../list/DailyView';
import { Monthly } from '../month/Monthly';
import { Weekly } from '../week/Weekly';
import { CalendarBottomHeaderView } from './CalendarBottomHeaderView';
import { DateHeader } from './DateHeader';
import { PostsSocialNetworkFilter } from './PostsSocialNetworkFilter';
import { isUndated } from './question';
import { useCalendarMode } from './useCalendarMode';
import { usePostFilter } from './usePostFilter';
import { usePostsLoad } from './usePostsLoad';

/** It owns the date, the view and every load. The views only show the slices. */
export function PostsTab({ route, navigation }: RouteProps<'PostsTab'>) {
  const time = useTime();
  const [date, setDate] = useState(Date.now);
  const [searchText, setSearchText] = useState('');
  // It could hide the posts to which a notification or the home leads.
  if (route.params?.applyFilter && searchText !== '') setSearchText('');
  const { filter, timeslotVisible, onFilterSelected, openFilterScreen } = usePostFilter({ route, navigation });
  const hasDates = !isUndated(filter.state.state);
  const { choice, chooseMode } = useCalendarMode(!hasDates);
  const { paging, hasPredictions } = usePostsLoad({ filter, date, searchText, choice });
  const mode = choice?.mode;
  // The question changes with each letter, and `reload` with it. A new header each time would slow down the typing.
  const reload = useEffectEvent(paging.reload);

  useFilterButton(AppStrings.NAVIGATION_FILTER_POSTS, openFilterScreen);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <View style={sharedStyles.row}>
          <OpenDrawerButton />
          <ReloadButton isCompact onPress={() => reload()} />
        </View>
      ),
    });
  }, [navigation]);

  if (mode === undefined) return <Screen edges={noEdges} />;

  const turn = (steps: number) => setDate(shown => turned(time, time.wall(shown), mode, steps));
  const Calendar = mode === calendarMode.weekly ? Weekly : Monthly;

  return (
    <Screen edges={noEdges}>
      <PostsSocialNetworkFilter />
      {hasDates && (
        <DateHeader date={date} mode={mode} onDateChange={setDate} onTurn={turn} onModeSelected={chooseMode} />
      )}
      <CalendarBottomHeaderView
        key={mode}
        filter={filter}
        onFilterPress={openFilterScreen}
        onFilterStateSelect={state => onFilterSelected({ ...filter, state })}
        searchText={searchText}
        onSearchTextChange={setSearchText}
      />
      {mode !== calendarMode.daily ? (
        <Calendar
          date={date}
          paging={paging}
          hasPredictions={hasPredictions}
          timeslotVisible={timeslotVisible}
          onSwipe={turn}
        />
      ) : hasDates ? (
        <DailyView date={date} paging={paging} showsAllStates={filter.state.state === ''} />
      ) : (
        <UndatedView paging={paging} />
      )}
    </Screen>
  );
}

const noEdges: never[] = [];
