import { StyleSheet, View } from 'react-native';
import { sharedStyles, spacing, useTheme } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import {
  Button,
  ContextMenuList,
  Dropdown,
  FieldLabel,
  FormScreen,
  LabelledInput,
  Radio,
  useHeaderTitle,
  type RouteProps,
} from '@/kit';
import { DateField } from '@/kit/dateTime';
import { WordsField } from '../../words/WordsField';
import { languages } from '../newsLanguages';
import { newsSortByType } from '../newsOptions';
import { useQueryForm } from './useQueryForm';

const searchableLanguages = languages.map(language => ({ ...language, common: language.name }));

function lastFiveYears(now: number) {
  const earliest = new Date(now);
  earliest.setUTCFullYear(earliest.getUTCFullYear() - 5);
  return { minimumDate: earliest.getTime(), maximumDate: now };
}

const dateField = { showsTitle: true, emptyText: '-', boundsAt: lastFiveYears, style: sharedStyles.fill };

export function CreateQueryScreen({ route: { params }, navigation }: RouteProps<'CreateQueryScreen'>) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const query = params?.query;
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const { fields, change, include, exclude, save, search } = useQueryForm(query, close);
  useHeaderTitle(translate(query ? AppStrings.NEWS_EDIT_QUERY : AppStrings.NEWS_CREATE_QUERY));

  const buttons = (
    <View style={styles.wrapping}>
      <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={close} buttonStyle={styles.button} />
      <Button
        buttonType="cancel"
        textStyle={{ color: colors.link }}
        title={AppStrings.PLACEHOLDERS_SEARCH}
        onPress={search}
        buttonStyle={styles.button}
      />
      <Button
        title={query ? AppStrings.PLACEHOLDERS_UPDATE : AppStrings.PLACEHOLDERS_SAVE}
        onPress={save}
        buttonStyle={styles.button}
      />
    </View>
  );

  return (
    <FormScreen footer={buttons}>
      <LabelledInput
        title={AppStrings.EXPLORE_QUERY_NAME}
        value={fields.name}
        onChangeText={name => change({ name })}
      />
      <LabelledInput
        title={AppStrings.EXPLORE_KEYWORDS}
        autoCapitalize="none"
        value={fields.keywords}
        onChangeText={keywords => change({ keywords })}
      />
      <Dropdown
        noTranslation
        mode="outlined"
        title={translate(AppStrings.NEWS_LANGUAGE)}
        value={languages.find(({ id }) => id === fields.language)?.name}
        dropdown={
          <ContextMenuList
            hasSearch
            items={searchableLanguages}
            renderItem={({ name }) => name}
            isSelected={({ id }) => id === fields.language}
            onSelect={({ id }) => change({ language: id })}
          />
        }
      />
      <View style={styles.dates}>
        <DateField
          {...dateField}
          title={AppStrings.NEW_POST_START_DATE}
          value={fields.startDate ?? null}
          onChange={startDate => change({ startDate })}
        />
        <DateField
          {...dateField}
          title={AppStrings.NEW_POST_END_DATE}
          value={fields.endDate ?? null}
          onChange={endDate => change({ endDate })}
        />
      </View>
      <WordsField title={AppStrings.EXPLORE_INCLUDE_DOMAINS} keyboardType="url" list={include} />
      <WordsField title={AppStrings.EXPLORE_EXCLUDE_DOMAINS} keyboardType="url" list={exclude} />
      <View style={styles.field}>
        <FieldLabel text={translate(newsSortByType.text)} />
        <View role="radiogroup" aria-label={translate(newsSortByType.text)} style={styles.wrapping}>
          {newsSortByType.options.map(({ key, text }) => (
            <Radio key={key} isPill text={text} isChecked={key === fields.sort} onPress={() => change({ sort: key })} />
          ))}
        </View>
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.sm },
  dates: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.md },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  button: { flexGrow: 1, paddingHorizontal: spacing.sm },
});
