/** A label stores the value, so these are the same in both schemes. A new label gets the first. */
export const labelsColorPalette = [
  '#F28EBB',
  '#FCB000',
  '#C0C2D1',
  '#DDC2FF',
  '#84FFBF',
  '#FF8787',
  '#73DDD8',
  '#B6DCF9',
  '#FDDF79',
  '#87C7F6',
] as const;

/** "medium" is an item of the media library. */
export const labelsType = { medium: 'medium', post: 'post', timeslot: 'timeslot' } as const;

export type LabelType = keyof typeof labelsType;
