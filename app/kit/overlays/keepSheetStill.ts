/**
 * Properties for a view around something that is dragged inside a sheet. A phone needs none: there the gesture that
 * begins first takes the touch.
 */
export const keepSheetStill: object = {};
