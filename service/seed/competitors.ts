/** The pages that a search can find, on each of the three networks. The first ones are followed from the start. */
export const rivalPages = [
  'Fjord & Fell Tours',
  'Alpenglow Adventures',
  'Wild Compass',
  'Slow Rail Holidays',
  'Boreal Journeys',
  'Hut to Hut',
  'Trailhead Collective',
  'Midnight Sun Expeditions',
  'Wanderreisen Sonnenschein und Partner GmbH & Co. KG',
  'Island Hoppers',
  'Island Light Retreats',
  'Nordic Nomads',
  'Nordic Trails',
  'Summit Seekers',
  'The Travel Atelier',
  'Two Boots Travel',
];

/**
 * How many pages the demo workspace follows on each network. With its own accounts, they fill more than one page of the
 * list. On Facebook it can follow one more.
 */
export const followedAtFirst = { facebook: 9, instagram: 7, twitter: 6 };
