import { useState } from 'react';
import type { IsoDateTime } from '@/foundation/records';
import { dateFormatterOptions, HOUR, MINUTE, useTime } from '@/foundation/time';
import { AppStrings } from '@/i18n';
import { Button, FormScreen, Text } from '../..';
import { DateField, DateTimePicker, type DateTimePickerProps } from '../../dateTime';
import { Specimen } from '../Specimen';

type Question = Pick<DateTimePickerProps, 'mode' | 'minimumDate' | 'maximumDate'>;

const questions: Record<string, () => Question> = {
  Schedule: () => ({ mode: 'datetime', minimumDate: Date.now() + MINUTE }),
  'A past day': () => ({ mode: 'date', maximumDate: Date.now() }),
  'Crossed bounds': () => ({ mode: 'datetime', minimumDate: Date.now() + HOUR, maximumDate: Date.now() - HOUR }),
  'A time': () => ({ mode: 'time' }),
};

export function DatesSection() {
  const time = useTime();
  const [question, setQuestion] = useState<Question>({ mode: 'date' });
  const [isVisible, setIsVisible] = useState(false);
  const [chosen, setChosen] = useState<number>();
  const [start, setStart] = useState<IsoDateTime | null>(null);

  const ask = (next: Question) => {
    setQuestion(next);
    setIsVisible(true);
  };
  const take = (instant: number) => {
    setChosen(instant);
    setIsVisible(false);
  };

  return (
    <FormScreen>
      <Specimen name="DateTimePicker">
        {Object.entries(questions).map(([name, make]) => (
          <Button key={name} title={name} noTranslation buttonType="tertiary" onPress={() => ask(make())} />
        ))}
        <Text>{time.format(chosen, dateFormatterOptions.dateTimeFormat)}</Text>
        <Text color="textMuted">{chosen && new Date(chosen).toISOString()}</Text>
      </Specimen>
      <Specimen name="DateField">
        <DateField showsTitle title={AppStrings.NEW_POST_START_DATE} value={start} onChange={setStart} />
        <DateField title={AppStrings.NEW_POST_START_DATE} value={start} onChange={setStart} />
      </Specimen>
      <DateTimePicker
        {...question}
        isVisible={isVisible}
        date={chosen}
        onConfirm={take}
        onCancel={() => setIsVisible(false)}
      />
    </FormScreen>
  );
}
