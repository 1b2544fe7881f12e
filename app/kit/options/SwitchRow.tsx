import { sharedStyles } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Switch, type SwitchProps } from './Switch';
import { TextOptionItem } from './TextOptionItem';

type SwitchRowProps = Caption<'text' | 'description'> & Omit<SwitchProps, 'label' | 'children'>;

/** A setting: its text, perhaps a second line, and the switch. All of it takes the press. */
export function SwitchRow(props: SwitchRowProps) {
  const { text, description, noTranslation, ...control } = props;
  const { translate } = useTranslation();
  const label = captionText(translate, text, noTranslation);
  const secondLine = captionText(translate, description, noTranslation);

  return (
    <Switch {...control} label={secondLine ? `${label}, ${secondLine}` : label}>
      <TextOptionItem noTranslation text={label} description={secondLine} style={sharedStyles.fill} />
    </Switch>
  );
}
