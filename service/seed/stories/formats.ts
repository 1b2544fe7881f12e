// What the demo customer posts without one of its photos, and what its team writes about posts.
import type { Motif } from '../../pictures';

type Told = [clip: string, title: string, text: string];

export const wideFilms: Told[] = [
  [
    'fjord.mp4',
    'A day on the fjord',
    'From the first ferry to the last light, in a few seconds. Sound on for the gulls.',
  ],
  [
    'train.mp4',
    'The 20:41 to the Alps',
    'Dinner in Berlin, breakfast above the clouds. This is how every one of our Alpine trips begins. 🚆',
  ],
  ['fjord.mp4', 'The calmest minute of your day', 'Put your phone down. After this one. 🌊'],
  ['train.mp4', 'Five seconds of train', 'We waited for an hour at this viaduct. Worth it? Worth it.'],
  [
    'fjord.mp4',
    'The fjord before breakfast',
    'Not a breath of wind. The captain switched off the engine, and nobody spoke for ten minutes.',
  ],
  ['train.mp4', 'Window seat, left side', 'A secret from our guides: sit on the left after the third tunnel.'],
  ['fjord.mp4', 'Why we go in October', 'No queues, golden birches, and the fjord as flat as a mirror.'],
  [
    'train.mp4',
    'No security queue',
    'Arrive ten minutes early. Bring scissors, soup and your grandmother. Nobody minds.',
  ],
];

export const uprightFilms: Told[] = [
  ['summit.mp4', 'The last ten metres', 'Legs: no. Head: no. View: oh yes. ⛰️'],
  ['campfire.mp4', 'Wait for it', 'The best programme on any screen tonight. 🔥'],
  ['summit.mp4', '24 hours on the trail', 'One hut, one sunrise, 1,100 metres up. Who is in?'],
  ['campfire.mp4', 'How to light a fire with wet wood', 'Birch bark, patience, and somebody who stops giving advice.'],
  ['summit.mp4', 'The view that you earn', 'There is no lift up here. That is the whole idea.'],
  ['campfire.mp4', 'Last evening of the tour', 'Nobody wanted to go to bed. So nobody did.'],
  ['summit.mp4', 'One minute of mountain air', 'For everybody who is in the office today. Breathe in.'],
  ['campfire.mp4', 'Tent up in five seconds', 'All right, it took twenty minutes. But look at it now!'],
];

export const animated = [
  'Friday feeling: the tent is up, the phone is off. 🔥',
  'Current status. Back on Monday.',
  'Campfire or candlelight? Wrong answers only.',
];

/** Short enough to stand on a coloured ground. */
export const slogans = [
  'You will not remember the emails.',
  'There is always a train.',
  'Dry socks are a human right.',
  'Go slower. See more.',
  'Where were you happiest outdoors?',
  'Take the long way home.',
];

/** For short texts: those without a picture. */
export const thoughts: [title: string, text: string][] = [
  ['A question for Monday', 'You may keep one thing from your backpack. Which one is it, and why is it the chocolate?'],
  [
    'Store news',
    'Our Berlin store stays open until nine tonight. Jonas brews the coffee, Ida answers your route questions.',
  ],
  [
    'Trail news',
    'Snow above 1,900 metres: the Rauhkofel hut closes a week early this year. All booked guests have an email from us.',
  ],
  [
    'Thank you',
    '2,000 of you have signed the petition for the night train to Narvik. The ministry has answered. More tomorrow!',
  ],
  ['Overheard on tour', '“I only came for the views.” – eats third cinnamon bun'],
  ['Packing tip', 'Roll, don’t fold. And put tomorrow’s socks on top, because tomorrow you will be tired. 🧦'],
  ['Good morning', 'Good morning! ☀️'],
  [
    'Ferry strike is over',
    'The ferries to the islands run again from noon. If you travel this week, your guide has your new times.',
  ],
  ['Newsletter', 'Every Friday we send one walk, one recipe and no nonsense. 18,000 people read it over breakfast.'],
  ['Help wanted', 'Which bakery near a railway station deserves more fame? We are making a map. 🥐'],
  ['Honest review', '“It rained for five days. When can I book again?” – Luis, Porto'],
  ['Small print', 'No, you don’t have to be fit. You have to be curious, and able to carry your own sandwich.'],
];

export const polls: [question: string, ...options: string[]][] = [
  ['Where should our next tour go?', 'Lofoten', 'Dolomites', 'Azores'],
  ['Window seat or aisle?', 'Window', 'Aisle', 'Dining car'],
  ['What goes into the thermos?', 'Coffee', 'Tea', 'Soup'],
  ['How early is too early?', '4 a.m.', '6 a.m.', 'There is no too early'],
];

export const destinations = [
  'Lofoten',
  'the Dolomites',
  'Lake Bled',
  'Skye',
  'Madeira',
  'Lapland',
  'the Azores',
  'Iceland',
];

/** The texts of draft ideas. `motif` is what an idea's picture shows, if it has one. */
export const ideas: [text: string, motif?: Motif][] = [
  ['Series idea: one guide, one favourite trail, every Friday 🥾', 'guide'],
  ['Ask our followers for their worst packing mistake and turn the answers into a carousel'],
  ['Before and after: a backpack on day one, and on day nine', 'backpack'],
  ['Interview with the hut keeper in the Picos. Ask her about the winter of 1986!', 'hut'],
  ['Giveaway for 50k followers? Check the budget with Jonas first.'],
  ['Reel: from the first cinnamon bun to the last, in 15 seconds', 'buns'],
];

export const failures = [
  'The network refused the post: it repeats one that was published recently.',
  'The network could not be reached. Please try again.',
  'The picture could not be processed by the network.',
];

export const requests = [
  'could you have a look at this one? 🙏',
  'is the date right? Then it can go out.',
  'I have changed the first line. Better?',
  'the picture is new. What do you think?',
];

export const objections = [
  'Please name the price and use a brighter picture.',
  'We said the same on Monday. Can you find another angle?',
  'Lovely, but the link leads to last year’s page.',
];
