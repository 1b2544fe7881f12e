import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import {
  Checkbox,
  ContextMenu,
  ContextMenuList,
  Dropdown,
  FormScreen,
  IconButton,
  SearchDropdown,
  Text,
  useSearch,
} from '../..';
import { pause } from '../pause';
import { Specimen } from '../Specimen';

const fruits = ['Apple', 'Banana', 'Cherry'];
const places = Array.from({ length: 450 }, (_, index) => ({ common: `Place ${index + 1}` }));

export function FruitDropdown() {
  const { translate } = useTranslation();
  const [fruit, setFruit] = useState<string>();
  return (
    <Dropdown
      title="Fruit"
      required
      mode="outlined"
      value={fruit}
      noTranslation
      customActionRender={
        fruit && (
          <IconButton
            icon="x"
            size={16}
            label={translate(AppStrings.APP_CLEAR_SEARCH)}
            onPress={() => setFruit(undefined)}
          />
        )
      }
      dropdown={
        <ContextMenuList
          items={fruits}
          renderItem={name => name}
          isSelected={name => name === fruit}
          onSelect={setFruit}
        />
      }
    />
  );
}

function PlaceSearch() {
  const [questions, setQuestions] = useState<string[]>([]);
  const search = useSearch({
    delay: 300,
    ask: async term => {
      setQuestions(asked => [...asked, term]);
      // One letter takes longest, so that its answer arrives after a later one.
      await pause(term.length === 1 ? 1500 : 200);
      return [`${term} Street`, `${term} Square`];
    },
  });
  return (
    <>
      <SearchDropdown
        placeholder={AppStrings.NEW_POST_SEARCH_BY_LOCATION_OR_ID}
        value={search.text}
        onChangeText={search.setText}
        dropdown={
          <ContextMenuList
            items={search.answer ?? []}
            hasLoading={search.isSearching}
            renderItem={name => name}
            onSelect={search.setTextQuietly}
          />
        }
      />
      <Text>{`Asked: [${questions.join(', ')}]`}</Text>
    </>
  );
}

export function MenusSection() {
  const [place, setPlace] = useState<string>();
  const [basket, setBasket] = useState<string[]>([]);

  return (
    <FormScreen>
      <Specimen name="SearchDropdown and useSearch">
        <PlaceSearch />
      </Specimen>
      <Specimen name="Dropdown">
        <FruitDropdown />
        <Dropdown
          title="Place"
          value={place}
          noTranslation
          dropdown={
            <ContextMenuList
              items={places}
              hasSearch
              renderItem={({ common }) => common}
              onSelect={({ common }) => setPlace(common)}
            />
          }
        />
        <Dropdown title="Disabled" mode="outlined" disabled dropdown={null} />
      </Specimen>
      <Specimen name="ContextMenu with several choices" inRow>
        <Text style={{ flex: 1 }}>{`Basket: [${basket.join(', ')}]`}</Text>
        <ContextMenu label="Basket" trigger={<Icon name="ellipsis" />}>
          <ContextMenuList
            items={fruits}
            dismissOnClick={false}
            isSelected={name => basket.includes(name)}
            onSelect={name =>
              setBasket(basket.includes(name) ? basket.filter(other => other !== name) : [...basket, name])
            }
            renderItem={name => (
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.md }}>
                <Checkbox isChecked={basket.includes(name)} />
                <Text variant="body">{name}</Text>
              </View>
            )}
          />
        </ContextMenu>
      </Specimen>
    </FormScreen>
  );
}
