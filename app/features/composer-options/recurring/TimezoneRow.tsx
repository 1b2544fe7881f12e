import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { Icon } from '@/foundation/icons';
import { AppStrings, useTranslation } from '@/i18n';
import { Row, Tooltip } from '@/kit';

const HINT_DURATION = 4000;

/** A first press explains the zone, and a second one while the hint shows leads to its setting. */
export function TimezoneRow() {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const timezone = useAppSelector(state => state.users.userProfile?.settings.timezone);
  const anchorRef = useRef<View>(null);
  const [showsHint, setShowsHint] = useState(false);
  const hint = translate(AppStrings.NEW_POST_POSTS_WILL_BE_SCHEDULED_BY_TIMEZONE);

  useEffect(() => {
    if (!showsHint) return undefined;
    const timer = setTimeout(() => setShowsHint(false), HINT_DURATION);
    return () => clearTimeout(timer);
  }, [showsHint]);

  const onTimezonePress = () => {
    setShowsHint(!showsHint);
    if (showsHint) navigation.navigate('SettingsNavigation', { screen: 'ChangeTimezoneScreen' });
  };

  return (
    <>
      <Row
        noTranslation
        icon="globe"
        title={timezone}
        label={`${timezone}, ${hint}`}
        onPress={onTimezonePress}
        right={
          <View ref={anchorRef} collapsable={false}>
            <Icon name="info" color="placeholder" />
          </View>
        }
      />
      <Tooltip isVisible={showsHint} anchorRef={anchorRef} text={hint} side="below" />
    </>
  );
}
