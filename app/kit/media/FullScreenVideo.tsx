import { Animated, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/device/platform';
import { Video } from '@/device/video';
import { showError } from '@/foundation/banners';
import { sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '../buttons/IconButton';
import { useFocusInside, useFocusReturn } from '../overlays/focusHooks';
import { Overlay, usePresence } from '../overlays/Overlay';

interface Props {
  url: string | undefined;
  visible: boolean;
  /** The user has closed it: turn `visible` off. */
  onDismiss: () => void;
}

/** Plays a video over the whole app; on iOS in the system's player. While it is hidden there is no player. */
export function FullScreenVideo({ url, visible, onDismiss }: Props) {
  useFocusReturn(visible);
  return (
    <Overlay kind="layer" isVisible={visible} duration={180} onBack={onDismiss} onHideAll={onDismiss}>
      <Player url={url} onDismiss={onDismiss} />
    </Overlay>
  );
}

function Player({ url, onDismiss }: Omit<Props, 'visible'>) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const focusRef = useFocusInside();
  const { isOpen, progress } = usePresence();
  const label = translate(AppStrings.CALENDAR_VIDEO);

  return (
    <Animated.View style={[styles.black, { paddingTop: top, paddingBottom: bottom, opacity: progress }]}>
      {isOpen && <StatusBar barStyle="light-content" />}
      <View ref={focusRef} role="dialog" aria-label={label} tabIndex={-1} collapsable={false} style={styles.black}>
        <IconButton
          icon="x"
          color="onScrim"
          label={translate(AppStrings.APP_CLOSE)}
          onPress={onDismiss}
          style={styles.close}
        />
        {url ? (
          <Video
            source={url}
            label={label}
            playing={isOpen}
            fullScreen={isIOS}
            onFullScreenExit={isIOS ? onDismiss : undefined}
            onFailure={() => showError(translate(AppStrings.APP_REQUEST_FAILED))}
            style={sharedStyles.fill}
          />
        ) : null}
      </View>
    </Animated.View>
  );
}

const useStyles = themedStyles(colors => ({
  black: { flex: 1, backgroundColor: colors.black },
  close: { margin: spacing.sm },
}));
