import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { Radio } from '../options/Radio';

interface ChoicesProps<Item> {
  /** The group's name for screen readers, translated. */
  label: string;
  items: readonly Item[];
  /** Translated. */
  textOf: (item: Item) => string;
  isChosen: (item: Item) => boolean | undefined;
  /** Also called for the one that is chosen already. */
  onChoose: (item: Item, index: number) => void;
  /** Stands under the chosen row, indented: what more there is to say about that choice. */
  belowChosen?: ReactNode;
}

/** One radio row for each item. */
export function Choices<Item>({ label, items, textOf, isChosen, onChoose, belowChosen }: ChoicesProps<Item>) {
  return (
    <View role="radiogroup" aria-label={label}>
      {items.map((item, index) => (
        <Fragment key={index}>
          <Radio noTranslation text={textOf(item)} isChecked={isChosen(item)} onPress={() => onChoose(item, index)} />
          {isChosen(item) && belowChosen ? <View style={styles.below}>{belowChosen}</View> : null}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ below: { paddingLeft: spacing.xxl } });
