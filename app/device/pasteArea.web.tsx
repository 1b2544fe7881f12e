import type { ClipboardEvent } from 'react';
import { View } from 'react-native';
import { keepFile } from './browserFiles';
import type { PasteAreaProps } from './types';

export function PasteArea({ onPasteImages, children, style }: PasteAreaProps) {
  const paste = (event: ClipboardEvent) => {
    const images = [...event.clipboardData.files].filter(file => file.type.startsWith('image/'));
    // Office programs put a picture of the copied text beside the text.
    if (images.length === 0 || event.clipboardData.getData('text/plain')) return;
    event.preventDefault();
    onPasteImages(images.map(file => ({ uri: keepFile([file], file.name), name: file.name, type: file.type })));
  };
  return (
    <View style={style}>
      <div onPaste={paste} style={boxless}>
        {children}
      </div>
    </View>
  );
}

const boxless = { display: 'contents' };
