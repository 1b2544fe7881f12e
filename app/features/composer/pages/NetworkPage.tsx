import { StyleSheet, View } from 'react-native';
import { KindPage } from '@/features/composer-media';
import type { Provider } from '@/foundation/records';
import { GeneralEditor } from './GeneralEditor';
import { NewPostErrors } from './NewPostErrors';

interface Props {
  /** The version that the page shows, whether or not it is the edited one. */
  provider: Provider;
  isDraft?: boolean;
}

export function NetworkPage({ provider, isDraft }: Props) {
  return (
    <View style={styles.page}>
      <KindPage
        provider={provider}
        messages={<NewPostErrors provider={provider} />}
        editor={<GeneralEditor provider={provider} isDraft={isDraft} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
