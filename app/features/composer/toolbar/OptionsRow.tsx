import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { normalize } from '@/foundation/theme';
import { isSame } from '@/foundation/utils/isSame';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, IconButton, useOverlay } from '@/kit';
import { optionEntries, type OptionName } from './options';
import { OptionSheets } from './OptionSheets';
import { useOptions } from './useOptions';

/** An icon and the gap behind it. */
const PLACE_WIDTH = normalize(22) + normalize(12);

/** As many options as fit, as icons. "Add" lists the others. */
export function OptionsRow() {
  const { translate } = useTranslation();
  const [places, setPlaces] = useState(0);
  const entries = useAppSelector(state => optionEntries(state.newPost, places), isSame);
  const overflow = useOverlay();
  const options = useOptions();
  const listed = entries.filter(({ isInRow }) => !isInRow);

  const choose = async (name: OptionName) => {
    await overflow.close();
    options.onActionSelected(name);
  };

  return (
    <View
      testID="options"
      style={styles.row}
      onLayout={event => setPlaces(Math.floor(event.nativeEvent.layout.width / PLACE_WIDTH))}
    >
      {places > 0 && listed.length > 0 && (
        <IconButton
          icon="circlePlus"
          color="link"
          label={translate(AppStrings.NEW_POST_ADD)}
          onPress={() => overflow.open()}
          style={styles.place}
        />
      )}
      {entries
        .filter(({ isInRow }) => isInRow)
        .map(entry => (
          <IconButton
            key={entry.name}
            icon={entry.icon}
            color="placeholder"
            label={translate(entry.title)}
            isInUse={entry.isSet}
            onPress={() => options.onActionSelected(entry.name)}
            style={styles.place}
          />
        ))}
      <ActionSheet {...overflow.props} label={translate(AppStrings.NEW_POST_ADD)}>
        {listed.map(entry => (
          <ActionItem
            key={entry.name}
            title={entry.title}
            icon={entry.icon}
            isInUse={entry.isSet}
            onPress={() => choose(entry.name)}
          />
        ))}
      </ActionSheet>
      <OptionSheets options={options} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  place: { width: PLACE_WIDTH },
});
