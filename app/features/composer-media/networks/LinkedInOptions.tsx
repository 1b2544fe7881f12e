import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateDetail, newPostUpdateTitle } from '@/features/composer-state';
import { charLimit } from '@/foundation/tables/limits';
import { AppStrings } from '@/i18n';
import { CheckboxWithText, TextInput } from '@/kit';
import { offersDocument } from './optionRules';

/** Makes one PDF document of the photos of a LinkedIn post. */
export function LinkedInOptions({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(state => offersDocument(state.newPost));
  const isDocument = useAppSelector(state => getVersion(state, 'linkedin').details?.type === 'document');
  const title = useAppSelector(state => getVersion(state, 'linkedin').title);
  if (!isShown) return null;

  return (
    <View style={style}>
      <CheckboxWithText
        text={AppStrings.NEW_POST_POST_PHOTOS_AS_PDF_DOCUMENT}
        checked={isDocument}
        onPress={() => dispatch(newPostUpdateDetail('type', isDocument ? null : 'document'))}
      />
      {isDocument && (
        <TextInput
          multiline
          title={AppStrings.PLACEHOLDERS_TITLE}
          value={title}
          charactersLimit={charLimit().linkedinTitle}
          onChangeText={text => dispatch(newPostUpdateTitle(text))}
        />
      )}
    </View>
  );
}
