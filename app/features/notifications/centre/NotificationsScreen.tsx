import { useLayoutEffect, useState } from 'react';
import type { NotificationRecord } from '@/foundation/records';
import { notificationStates, type NotificationState } from '@/foundation/tables/notifications';
import { useNow } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import {
  ActionItem,
  ActionSheet,
  EmptyPlaceholder,
  NavigationHeaderButton,
  NavigationHeaderButtonsView,
  Row,
  Screen,
  useOverlay,
  type RouteProps,
} from '@/kit';
import { PagedList } from '@/kit/list';
import { Notification } from './Notification';
import { sectionsOf } from './sections';
import { useNotifications } from './useNotifications';

export function NotificationsScreen({ navigation, route: { params } }: RouteProps<'NotificationsScreen'>) {
  const { translate } = useTranslation();
  const now = useNow();
  const [reason, setReason] = useState<NotificationState>(notificationStates.all);
  const { notifications, paging, remove } = useNotifications(reason);
  const filterSheet = useOverlay();
  const optionSheet = useOverlay<NotificationRecord>();
  const selected = optionSheet.value;

  const filterLabel = translate(AppStrings.NOTIFICATIONS_FILTER_NOTIFICATIONS);
  const openFilters = filterSheet.open;
  useLayoutEffect(() => {
    const headerRight = () => (
      <NavigationHeaderButtonsView
        position="right"
        label={filterLabel}
        isInUse={reason !== notificationStates.all}
        onPress={() => openFilters()}
      >
        <NavigationHeaderButton icon="listFilter" tintColor={reason ? 'link' : 'text'} />
      </NavigationHeaderButtonsView>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, filterLabel, openFilters, reason]);

  const onFilterSelected = (state: NotificationState) => {
    setReason(state);
    filterSheet.hide();
  };

  const deleteSelected = async () => {
    if (selected && (await remove(selected))) optionSheet.hide();
  };

  return (
    <Screen>
      <PagedList
        sections={sectionsOf(notifications, now).map(({ title, data }) => ({ title: translate(title), data }))}
        keyOf={({ id }) => id}
        renderItem={notification => (
          <Notification notification={notification} now={now} onLongPress={optionSheet.open} />
        )}
        paging={paging}
        empty={<EmptyPlaceholder icon="bell" description={AppStrings.NOTIFICATIONS_YOU_HAVE_NO_NOTIFICATIONS} />}
      />
      <ActionSheet {...filterSheet.props} title={filterLabel}>
        {params?.notificationStateFilters.map(({ name, state }) => (
          <Row
            key={state}
            inset
            title={name}
            role="radio"
            aria-checked={state === reason}
            chosen={state === reason}
            onPress={() => onFilterSelected(state)}
          />
        ))}
      </ActionSheet>
      <ActionSheet
        {...optionSheet.props}
        title={selected?.details?.title}
        label={translate(AppStrings.APP_MORE_ACTIONS)}
      >
        {params?.notificationOptions.map(({ name, state }) => (
          <ActionItem key={state} destructive icon="trash" title={name} onPress={deleteSelected} />
        ))}
      </ActionSheet>
    </Screen>
  );
}
