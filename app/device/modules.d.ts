/** The library of the phones' coloured field uses it in its sources. */
declare var global: typeof globalThis;

declare module '*.png' {
  const asset: number;
  export default asset;
}

declare module '*.mp4' {
  const asset: number;
  export default asset;
}

declare module '*.woff2' {
  const url: string;
  export default url;
}

declare module '@quidone/react-native-wheel-picker/dest/module/base' {
  export { default } from '@quidone/react-native-wheel-picker/dest/typescript/base';
}

declare module '@quidone/react-native-wheel-picker/dest/module/base/item/PickerItemContainer' {
  export { default } from '@quidone/react-native-wheel-picker/dest/typescript/base/item/PickerItemContainer';
}

/** Made from imageEditor/page when Metro starts. */
declare module 'image-editor-page' {
  export const html: string;
}
