export const places = [
  'Lofoten',
  'Dolomites',
  'Lake Bled',
  'Isle of Skye',
  'Þórsmörk',
  'Madeira',
  'Hallstatt',
  'Tatra Mountains',
  'Lapland',
  'Picos de Europa',
  'Hokkaidō',
  'Patagonia',
  'Faroe Islands',
  'Black Forest',
  'Azores',
  'Geirangerfjord',
];

/** "{place}" stands for one of the places. */
export const captions = [
  'First light over {place}. Worth every minute of the 4 a.m. alarm. 🌄 #sunrise #slowtravel',
  'Three days, two huts, one backpack: our new route through {place} is open for booking.',
  'Next stop: {place}. Who would you take along? 👇',
  'No signal, no schedule, no hurry. Postcard from {place}. 💌',
  'Five things we wish we had known before visiting {place}. Number three saved our trip.',
  'Early bird week is here 🐦 Save 15 % on all small-group tours to {place} until Sunday.',
  '“The best week of our year.” Thank you, Hannah and Luis, for travelling to {place} with us! ⭐⭐⭐⭐⭐',
  'Behind the scenes: our guides are scouting next season’s trails. Today: {place}. 🥾',
  'The golden hour lasts three hours up here. #photography #wanderlust',
  'Travelling by train takes longer, and that is the point. 🚆 Our guide to {place}: https://example.com/journal/by-train',
  'Only four places left for {place} in the coming season!',
  'What is in our bag for {place}:\n\n🧥 a rain shell\n🧦 wool socks\n☕ a thermos\n🗺️ a paper map\n\nWhat did we forget?',
  'Ein Wochenende, das sich wie zwei Wochen anfühlt: {place} im Herbstlicht. Jetzt mit Reiserücktrittskostenversicherung. 🍂',
  '{place}の朝。静けさの中で深呼吸を。🏔️',
  'رحلة لا تُنسى إلى {place} ✨',
  'Good morning! ☀️',
  'We went to {place} for a weekend and stayed for nine days. It rained on six of them, the ferry was cancelled twice, and the only café in the village closed at three. We have never been happier.\n\nThere is a kind of trip that you cannot plan, only leave room for. This one began with a wrong turn and ended at a kitchen table with people we now call friends. The whole story, with maps and all the practical bits, is in our journal. #slowtravel #hiking #outdoors #nature',
];

export const headlines = [
  'A slow week in {place}',
  '{place}: the complete hiking guide',
  'When is the best time to visit {place}?',
  '{place} on a budget',
];

export const ideas = [
  'Series idea: one guide, one favourite trail, every Friday 🥾',
  'Ask our followers for their worst packing mistake and turn the answers into a carousel',
  'Before and after: the same view in summer and in winter',
  'Interview with the hut keeper in {place}',
  'Giveaway for 50k followers? Check the budget with Jonas first.',
  'Reel: 24 hours in {place} in 15 seconds',
];

export const failures = [
  'The network refused the post: it repeats one that was published recently.',
  'The network could not be reached. Please try again.',
  'The picture could not be processed by the network.',
];
