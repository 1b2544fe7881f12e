export const buttonTypes = {
  primary: 'primary',
  secondary: 'secondary',
  tertiary: 'tertiary',
  cancel: 'cancel',
  welcome: 'welcome',
  outlined: 'outlined',
} as const;

export type ButtonType = keyof typeof buttonTypes;
