/** The service explains its metrics in English and for one post. This rewords such a text for several. */
export const pluralTooltip = (text: string) =>
  text
    .replace(/(on|of|in|from|within) this (post|video|article|pin)/g, '')
    .replace(/this (post|video|article|pin) was/g, 'the $1s were');
