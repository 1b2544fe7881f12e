import { chooseOption } from '@/foundation/dialogs';
import type { IconName } from '@/foundation/icons';
import type { FilePickerOption } from '@/foundation/tables/mediaSources';
import { AppStrings, translate, type TextKey } from '@/i18n';

/** A `name` reads the same in every language. */
const entries: Record<FilePickerOption, { icon: IconName } & ({ title: TextKey } | { name: string })> = {
  camera: { title: AppStrings.MEDIA_CAMERA, icon: 'camera' },
  gallery: { title: AppStrings.MEDIA_GALLERY, icon: 'images' },
  files: { title: AppStrings.MEDIA_FILES, icon: 'folder' },
  mediaLibrary: { title: AppStrings.MEDIA_MEDIA_LIBRARY, icon: 'layoutGrid' },
  url: { title: AppStrings.MEDIA_UPLOAD_FROM_URL, icon: 'link' },
  kavoriAI: { name: 'Kavori AI', icon: 'sparkles' },
  giphy: { name: 'Giphy', icon: 'smile' },
  unsplash: { name: 'Unsplash', icon: 'image' },
};

export function sourceName(source: FilePickerOption, translateKey: (key: TextKey) => string) {
  const entry = entries[source];
  return 'name' in entry ? entry.name : translateKey(entry.title);
}

/** Settles when the list has closed. */
export async function chooseSource(actions: readonly FilePickerOption[]) {
  const options = actions.map(source => ({ source, icon: entries[source].icon, text: sourceName(source, translate) }));
  return (await chooseOption(options))?.source;
}
