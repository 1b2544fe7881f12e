import { useState } from 'react';
import { View } from 'react-native';
import { AppStrings } from '@/i18n';
import { Badge, Button, Card, Disc, EmptyPlaceholder, FailedState, FormScreen, Row, SectionHead } from '../..';
import { tones, type Tone } from '../../base/tones';
import { pause } from '../pause';
import { Specimen } from '../Specimen';

const plans = ['Every day', 'Every week'];
const work = () => pause(800);

export function LayoutSection() {
  const [plan, setPlan] = useState(plans[0]);
  return (
    <FormScreen>
      <Specimen name="Card, SectionHead and Row">
        <Card>
          <SectionHead noTranslation title="Top posts" description="The last seven days">
            <Button small title={AppStrings.PLACEHOLDERS_SHOW_MORE} onPress={work} />
          </SectionHead>
          <View>
            <Row
              noTranslation
              left={<Disc icon="calendar" size={40} />}
              title="Autumn menu"
              description="15.3K reached"
              right={<Badge noTranslation tone="success" text="+12%" />}
              onPress={work}
            />
            <Row noTranslation icon="smartphone" title="Reminders" value="On" chevron onPress={work} />
            <Row noTranslation icon="atSign" title="Referrer" control={<Button small noTranslation title="Add" />} />
          </View>
        </Card>
      </Specimen>
      <Specimen name="Chosen">
        {plans.map(name => (
          <Card
            key={name}
            kind="outlined"
            role="radio"
            chosen={name === plan}
            aria-checked={name === plan}
            onPress={() => setPlan(name)}
          >
            <SectionHead small noTranslation title={name} />
          </Card>
        ))}
      </Specimen>
      <Specimen name="Badge" inRow>
        {(Object.keys(tones) as Tone[]).map(tone => (
          <Badge key={tone} noTranslation tone={tone} text={tone} />
        ))}
      </Specimen>
      <Specimen name="Messages in a card">
        <Card flush>
          <EmptyPlaceholder compact description={AppStrings.HOME_NO_POSTS_TO_SHOW} />
        </Card>
        <Card flush kind="quiet">
          <FailedState compact message="The service does not answer." onRetry={work} />
        </Card>
      </Specimen>
    </FormScreen>
  );
}
