import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useTime } from '@/foundation/time';
import { AppStrings } from '@/i18n';
import { Button, FormScreen, type RouteProps } from '@/kit';
import { TimeslotAccounts } from '../timeslots/TimeslotAccounts';
import { useTimeslotLabels } from '../timeslots/useTimeslotLabels';
import { autoScheduledPost, type Placement } from './autoSchedule';
import { AutoScheduleSwitches } from './AutoScheduleSwitches';

/** Lets the service put the post into a free timeslot of each account. The composer sends it. */
export function AutoScheduleScreen({ navigation, route }: RouteProps<'AutoScheduleScreen'>) {
  const time = useTime();
  const post = useAppSelector(state => state.newPost);
  const choice = useTimeslotLabels(post.selectedAccounts);
  const [placement, setPlacement] = useState<Placement>({ topEnabled: false });

  const schedule = () => {
    const posts = [autoScheduledPost(post, choice.labelled, placement, time)];
    route.params.createPost({ state: 'scheduled', posts }, 'schedule');
    navigation.goBack();
  };

  return (
    <FormScreen
      footer={
        <Button title={AppStrings.NEW_POST_SCHEDULE} isDisabled={choice.labelled.length === 0} onPress={schedule} />
      }
    >
      <TimeslotAccounts
        choice={choice}
        description={AppStrings.NEW_POST_AUTOSCHEDULE_DESCRIPTION}
        notice={AppStrings.NEW_POST_NO_LABELS}
      >
        <AutoScheduleSwitches placement={placement} onChange={setPlacement} />
      </TimeslotAccounts>
    </FormScreen>
  );
}
