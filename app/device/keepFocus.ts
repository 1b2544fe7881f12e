/**
 * Properties for a view whose presses leave the focus and the selection in the text field. A phone needs none, as long
 * as the scroll views around it have `keyboardShouldPersistTaps`.
 */
export const keepFocus: object = {};
