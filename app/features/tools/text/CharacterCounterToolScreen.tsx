import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shouldPostTextToSocials } from '@/core/actions/tools';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostSetText } from '@/features/composer-state';
import { NetworkMark } from '@/foundation/icons';
import { normalize, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FormScreen, Strip, Text, TextInput, Touchable, type RouteProps } from '@/kit';
import { copyText } from '../copyText';
import { PostButton } from '../PostButton';
import { countedNetworks, counterLimits, countFor, type CountedNetwork } from './counter';

export function CharacterCounterToolScreen({ navigation }: RouteProps<'CharacterCounterToolScreen'>) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);
  const [text, setText] = useState('');
  const [selected, setSelected] = useState<CountedNetwork[]>(['facebook', 'twitter']);

  const toggle = (network: CountedNetwork) =>
    setSelected(shown => (shown.includes(network) ? shown.filter(other => other !== network) : [...shown, network]));

  function post() {
    if (isSignedIn) {
      dispatch(newPostSetText(text));
      navigation.navigate('NewPostNavigation');
    } else {
      dispatch(shouldPostTextToSocials(text));
      navigation.navigate('SignInScreen');
    }
  }

  return (
    <FormScreen>
      <Strip style={sharedStyles.edgeToEdge} contentContainerStyle={styles.logos}>
        {countedNetworks.map(network => (
          <Touchable
            key={network}
            role="checkbox"
            aria-label={humanizeSocialNetworkName(network)}
            aria-checked={selected.includes(network)}
            onPress={() => toggle(network)}
            style={styles.logo}
          >
            <NetworkMark provider={network} size={36} style={!selected.includes(network) && styles.unselected} />
          </Touchable>
        ))}
      </Strip>
      <TextInput
        multiline
        returnKeyType="default"
        autoCapitalize="none"
        placeholder={AppStrings.TOOLS_ENTER_TEXT_HERE}
        value={text}
        onChangeText={setText}
        inputStyle={styles.input}
      />
      <View style={styles.counts}>
        {selected.map(network => (
          <Count key={network} network={network} text={text} />
        ))}
      </View>
      <View style={styles.buttons}>
        <Button buttonType="tertiary" icon="copy" title={AppStrings.TOOLS_COPY_TEXT} onPress={() => copyText(text)} />
        <PostButton onPress={post} />
      </View>
    </FormScreen>
  );
}

function Count({ network, text }: { network: CountedNetwork; text: string }) {
  const { translate } = useTranslation();
  const [number, limit] = [countFor(network, text), counterLimits[network]];
  const label = `${humanizeSocialNetworkName(network)}: ${translate(AppStrings.APP_EDITOR_COUNT, { number, limit })}`;
  return (
    <View accessible role="group" aria-label={label} style={styles.count}>
      <NetworkMark provider={network} size={28} />
      <Text variant="caption">{translate(AppStrings.TOOLS_CHARACTERS)}</Text>
      <Text variant="tags" color={number > limit ? 'errorText' : 'text'} align="center">{`${number} / ${limit}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  logos: { paddingHorizontal: spacing.lg, gap: spacing.xs },
  logo: { width: TAP_TARGET, height: TAP_TARGET, alignItems: 'center', justifyContent: 'center' },
  unselected: { opacity: 0.3 },
  input: { height: normalize(150) },
  counts: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  buttons: { gap: spacing.sm },
  count: { width: '33.3%', alignItems: 'center', gap: spacing.xxs, paddingVertical: spacing.sm },
});
