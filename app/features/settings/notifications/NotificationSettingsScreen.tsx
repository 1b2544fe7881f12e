import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { spacing } from '@/foundation/theme';
import {
  Divider,
  FailedState,
  FormScreen,
  Screen,
  ScreenLoading,
  SectionHead,
  useHeaderTitle,
  type RouteProps,
} from '@/kit';
import { usePaging } from '@/kit/list';
import { changeNotificationSettings, getNotificationSettings } from '../actions';
import { useSaveInTurn } from '../useSaveInTurn';
import { NotificationSettingsItem } from './NotificationSettingsItem';

/** What is announced by push message, or by e-mail. Each change is sent at once. */
export function NotificationSettingsScreen({ route }: RouteProps<'NotificationSettingsScreen'>) {
  const { type, sections, title } = route.params;
  const dispatch = useAppDispatch();
  const settings = useAppSelector(state => state.accountSettings.notificationsSettings);
  const load = usePaging({ query: type, load: () => dispatch(getNotificationSettings(type)) });
  const save = useSaveInTurn();

  useHeaderTitle(title);

  // Until this screen's load has ended, the slice may hold the settings of the other `type`.
  if (load.failed) {
    return (
      <Screen>
        <FailedState message={load.error} onRetry={load.reload} />
      </Screen>
    );
  }
  if (load.loading || !settings) return <ScreenLoading />;

  return (
    <FormScreen>
      {sections.map((section, index) => (
        <Fragment key={section.title}>
          {index > 0 && <Divider />}
          <View style={styles.section}>
            <SectionHead small title={section.title} />
            {section.data.map(item => (
              <NotificationSettingsItem
                key={item.description}
                item={item}
                settings={settings}
                onChange={change => save(changeNotificationSettings(type, change))}
              />
            ))}
          </View>
        </Fragment>
      ))}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ section: { gap: spacing.xs } });
