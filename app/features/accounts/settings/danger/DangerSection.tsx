import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, ButtonRow, CheckboxWithText, PopUp, Text, Touchable, useOverlay } from '@/kit';
import { Section } from '../Section';

interface Props {
  texts: Record<'title' | 'description' | 'link' | 'question' | 'warning' | 'agreement' | 'action', TextKey>;
  /** The pop-up closes when this has ended, however it went. */
  onConfirm: () => Promise<unknown>;
  isRunning: boolean | undefined;
}

/** Something that can't be undone. Its pop-up says what will be lost, and wants a tick before the button works. */
export function DangerSection({ texts, onConfirm, isRunning }: Props) {
  const { translate } = useTranslation();
  const popUp = useOverlay();
  const [isAgreed, setIsAgreed] = useState(false);

  const ask = () => {
    setIsAgreed(false);
    popUp.open();
  };

  return (
    <Section title={texts.title} description={translate(texts.description)}>
      <View style={styles.line}>
        <Touchable onPress={ask} style={styles.link}>
          <Text variant="button" color="errorText">
            {translate(texts.link)}
          </Text>
        </Touchable>
      </View>
      <PopUp
        {...popUp.props}
        title={translate(texts.question)}
        footer={
          <ButtonRow>
            <Button
              buttonType="cancel"
              title={AppStrings.PLACEHOLDERS_CANCEL}
              isDisabled={isRunning}
              onPress={popUp.hide}
            />
            <Button
              buttonType="destructive"
              title={texts.action}
              isDisabled={!isAgreed}
              isLoading={isRunning}
              onPress={() => onConfirm().then(popUp.close)}
            />
          </ButtonRow>
        }
      >
        <Text color="textMuted">{translate(texts.warning)}</Text>
        <CheckboxWithText text={texts.agreement} checked={isAgreed} onPress={() => setIsAgreed(!isAgreed)} />
      </PopUp>
    </Section>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'flex-start', marginVertical: -spacing.xs },
  link: { minHeight: TAP_TARGET, justifyContent: 'center', borderRadius: radii.sm },
});
