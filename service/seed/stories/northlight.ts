import type { Shot } from './shot';

/** The demo customer: small-group trips by train and ferry, and the shops that sell what one packs for them. */
export const northlight: Shot[] = [
  {
    name: 'Lofoten',
    motif: 'harbour',
    alt: 'Wooden houses in all colours along a quiet harbour',
    posts: [
      [
        'A slow week in Lofoten',
        'Reine, Lofoten, six in the morning. The fishermen are already back, the coffee is on, and nobody has said a word yet. 💌',
      ],
      [
        'Seven nights in a fisherman’s cabin',
        'You sleep right above the water, so bring earplugs for the seagulls. Five places left in Lofoten this season.',
      ],
    ],
  },
  {
    name: 'Dolomites',
    motif: 'hut',
    alt: 'A mountain hut with lit windows and a smoking chimney',
    posts: [
      [
        'Hut to hut in the Dolomites',
        'Six days, five huts, one very small backpack. Our new route through the Dolomites is open for booking. 🏔️',
      ],
      [
        'What a night in a hut is really like',
        'Lights out at ten, boots off at the door, and there is always somebody who snores. You will love it anyway.',
      ],
    ],
  },
  {
    name: 'Lake Bled',
    motif: 'landscape',
    alt: 'Mountains above a still lake at dawn',
    posts: [
      [
        'Lake Bled without the crowds',
        'The trick to Lake Bled: be there before the first bus. You get the whole lake, the swans and a parking space.',
      ],
      [
        'Slovenia by train',
        'Munich, 8:17. Lake Bled, in time for a swim before dinner. No airport, no hire car, one change. 🚆',
      ],
    ],
  },
  {
    name: 'Backpack',
    motif: 'backpack',
    alt: 'A packed hiking backpack with a rolled mat on top',
    posts: [
      [
        'One bag for a whole week',
        'Four years, eleven prototypes and a lot of rain. Meet the Fjell 38, the backpack that our own guides asked for.',
      ],
      [
        'How to pack a backpack so that it stops hurting',
        'Heavy things close to your back, the tent at the bottom, snacks at the top. The last one is not negotiable. 🍫',
      ],
    ],
  },
  {
    name: 'Hut soup',
    motif: 'soup',
    alt: 'A bowl of soup with herbs, and a slice of bread beside it',
    posts: [
      [
        'The soup that everybody asks about',
        'Pumpkin, ginger, a spoon of cream, and twelve kilometres of walking beforehand. Here is the recipe from the Rauhkofel hut.',
      ],
      [
        'Where to eat well at 2,000 metres',
        'Our guides ranked every hut kitchen on the route. There were arguments. There is a winner.',
      ],
    ],
  },
  {
    name: 'Lapland',
    motif: 'aurora',
    alt: 'Two hikers under green and violet northern lights',
    posts: [
      [
        'When to see the northern lights',
        'Late September to March, away from town, and with more patience than you think you have. Last night it took eleven minutes. ✨',
      ],
      [
        'Winter nights in Lapland',
        'Minus 18, hot juice from the thermos, and then the whole sky moved. We still have three places for February.',
      ],
    ],
  },
  {
    name: 'Guests in May',
    motif: 'guests',
    alt: 'Three smiling people in front of mountains',
    posts: [
      [
        'They came as strangers',
        '“We met on Monday, and by Thursday we were sharing socks.” Thank you for a wonderful week, Hannah, Luis and Amélie! ⭐⭐⭐⭐⭐',
      ],
      [
        'Travelling alone, but not by yourself',
        'Half of our guests book alone. Nobody eats alone, though. We see to that.',
      ],
    ],
  },
  {
    name: 'Night train',
    motif: 'train',
    alt: 'A train on a stone viaduct in the mountains',
    posts: [
      [
        'Berlin to the Alps overnight',
        'Fall asleep in Berlin, wake up to this. All of our Alpine trips now begin on the night train, and the ticket is included. 🚆',
      ],
      [
        'Travelling by train takes longer, and that is the point',
        'Eleven hours, two books, one very good nap. Our guide to the slowest and finest lines in Europe is out: https://example.com/journal/by-train',
      ],
    ],
  },
  {
    name: 'Coffee stop',
    motif: 'coffee',
    alt: 'A cup of coffee with a heart in the foam, on a wooden table',
    posts: [
      [
        'Coffee first, summit second',
        'Rule number one of every Northlight morning. Nobody has ever complained about rule number one. ☕',
      ],
      [
        'Come in for a coffee',
        'Planning a trip? Our Berlin store has maps, people who have walked them, and a proper espresso machine.',
      ],
    ],
  },
  {
    name: 'Geirangerfjord',
    motif: 'ferry',
    alt: 'A white ferry on a fjord between high mountains',
    posts: [
      ['Geirangerfjord by ferry', 'The slow boat costs less, stops more often and sells waffles. We rest our case. 🧇'],
      [
        'Norway in ten days, without a car',
        'Three trains, four ferries and a bus whose driver sings. The whole route, with every timetable, is in the journal.',
      ],
    ],
  },
  {
    name: 'Boots',
    motif: 'boots',
    alt: 'A pair of leather hiking boots',
    posts: [
      [
        'How to break in hiking boots',
        'Wear them to the supermarket. Wear them to dinner. Your friends will laugh, your heels will not.',
      ],
      [
        'New soles for old boots',
        'Please don’t throw them away! Bring your worn boots to our stores until Saturday, and we will resole them for 49 euros. 🥾',
      ],
    ],
  },
  {
    name: 'Þórsmörk',
    motif: 'camp',
    alt: 'A lit tent and a campfire by a lake after sunset',
    posts: [
      [
        'Camping in Þórsmörk',
        'No signal, no schedule, no hurry. Just the river, the fire and Jonas, who has forgotten the tin opener. Again.',
      ],
      [
        'How we fell for a valley that nobody can pronounce',
        'We went to Þórsmörk for a weekend and stayed for nine days. It rained on six of them, the bus could not cross the river twice, and the only shop closed at three. We have never been happier.\n\nThere is a kind of trip that you cannot plan, only leave room for. This one began with a wrong turn and ended at a kitchen table with people we now call friends. The whole story, with maps and all the practical bits, is in our journal.',
      ],
    ],
  },
  {
    name: 'Day pack list',
    motif: 'packing',
    alt: 'A map, a compass, socks and a mug, laid out to be packed',
    posts: [
      [
        'What is in our bag for a day out',
        'What is in our bag today:\n\n🗺️ a paper map\n🧭 a compass\n🧦 dry socks\n☕ more coffee than sense\n\nWhat did we forget?',
      ],
      [
        'Pack half, enjoy twice',
        'Lay everything out. Take away half of it. Now take away the third pair of trousers, too. Yes, that one.',
      ],
    ],
  },
  {
    name: 'Tatra Mountains',
    motif: 'hikers',
    alt: 'Three hikers with backpacks on a ridge',
    posts: [
      [
        'First steps in the Tatra Mountains',
        'Never hiked for more than a day? Start here: good paths, short stages, and dumplings at the end of each one.',
      ],
      [
        'Behind the scenes: how we test a route',
        'Priya, Tom and Ida are walking next year’s Tatra route so that you don’t have to find out where the bridge is missing. 🥾',
      ],
    ],
  },
  {
    name: 'Cinnamon buns',
    motif: 'buns',
    alt: 'Three cinnamon buns on a plate',
    posts: [
      [
        'The ten-kilometre bun',
        'In Sweden you walk from café to café, and it counts as sport. We have checked. Here are our five favourite bakeries on the coast.',
      ],
      [
        'Fika, explained',
        'It is not a coffee break. It is a reason to sit down with people. We take ours at ten and at three. 🇸🇪',
      ],
    ],
  },
  {
    name: 'Isle of Skye',
    motif: 'van',
    alt: 'A camper van on a road through the hills',
    posts: [
      ['A week on Skye with the van', 'One island, one van, four seasons a day. Who would you take along? 👇'],
      [
        'Single-track roads for beginners',
        'Wave at everyone, use the passing places, and remember that the sheep was here first.',
      ],
    ],
  },
  {
    name: 'Rain shell',
    motif: 'jacket',
    alt: 'A rain jacket on a hanger',
    posts: [
      [
        'The jacket that likes bad weather',
        'Tested in Bergen, where it rains on 240 days a year. It is back in stock, now with pockets that fit a sandwich. 🌧️',
      ],
      [
        'Wash your rain jacket. Really.',
        'It isn’t broken, it is dirty. Thirty degrees, no softener, then ten minutes in the dryer, and it keeps you dry again.',
      ],
    ],
  },
  {
    name: 'Ida, guide',
    motif: 'guide',
    alt: 'A smiling mountain guide in front of snowy peaks',
    posts: [
      [
        'Meet your guide',
        'Ida has led 214 tours, speaks five languages and can tell by the smell whether it is going to snow. Ask her anything in the comments!',
      ],
      [
        'We are looking for guides',
        'You know your way, like people before their first coffee, and can fix a stove with a hairpin? Let’s talk.',
      ],
    ],
  },
  {
    name: 'Early bird',
    motif: 'offer',
    alt: 'A sign that says 15% off',
    posts: [
      [
        'Early bird week',
        'Early bird week is here 🐦 Save 15 % on every small-group tour until Sunday. The coffee on the train is on us as well.',
      ],
      [
        '15 % off everything that keeps you dry',
        'It is raining in Berlin, so rain jackets are 15 % off today. We don’t make the rules. (We do.)',
      ],
    ],
  },
  {
    name: 'Route map',
    motif: 'map',
    alt: 'A folded map with a marked route',
    posts: [
      [
        'The new season’s routes are here',
        'Twelve new routes, three old favourites, and one that we only dare to offer now. Which pin would you pick?',
      ],
      [
        'Why we still print maps',
        'Batteries die, phones fall into lakes. A paper map has never needed an update at 1,800 metres.',
      ],
    ],
  },
  {
    name: 'Madeira',
    motif: 'hikers',
    alt: 'Hikers with sticks on a path above the valley',
    posts: [
      [
        'Madeira in February',
        '20 degrees, flowers everywhere, and paths along old water channels. Our winter cure is called Madeira. 🌺',
      ],
      [
        'Is Madeira too steep for you?',
        'Honest answer: your knees will know that you were there. But the levada paths are flat, and we take the bus up.',
      ],
    ],
  },
  {
    name: 'Hallstatt',
    motif: 'harbour',
    alt: 'Gabled houses mirrored in a lake',
    posts: [
      [
        'Ein Wochenende in Hallstatt',
        'Ein Wochenende, das sich wie zwei Wochen anfühlt: Hallstatt im Herbstlicht, mit dem Zug und ohne Stau. 🍂',
      ],
      [
        'Stay the night in Hallstatt',
        'At five the day trippers leave, and the village takes a deep breath. That is when our evening walk begins.',
      ],
    ],
  },
  {
    name: 'Season in figures',
    motif: 'chart',
    alt: 'A bar chart that rises from left to right',
    posts: [
      [
        'Our year in figures',
        '1,940 guests. 312 train rides. 0 flights. And 4,100 cinnamon buns, which explains the rest.',
      ],
      [
        'How much carbon does a train trip save?',
        'Berlin to Narvik: 31 kg by train, 412 kg by plane. We did the sums for all of our routes, and show how.',
      ],
    ],
  },
  {
    name: 'Patagonia',
    motif: 'camp',
    alt: 'A tent in the last light, with mountains behind it',
    posts: [
      [
        'Notes from Patagonia',
        'The wind took our breakfast, our map and Tom’s hat. The view stayed. Part two of the Patagonia diary is online.',
      ],
      ['رحلة لا تُنسى إلى باتاغونيا', 'رحلة لا تُنسى إلى باتاغونيا: خيمة ونار وسماء مليئة بالنجوم ✨'],
    ],
  },
  {
    name: 'First trip checklist',
    motif: 'checklist',
    alt: 'A checklist with four of five points ticked',
    posts: [
      [
        'Five things to do before your first hut tour',
        'Five things that we wish we had known before our first hut tour. Number three has saved many a friendship.',
      ],
      [
        'The checklist for the night before',
        'Passport, tickets, earplugs, charger, and tell somebody where you are going. Save this one for later. 📌',
      ],
    ],
  },
  {
    name: 'Faroe Islands',
    motif: 'landscape',
    alt: 'Green hills and cliffs under a wide sky',
    posts: [
      [
        'Three days on the Faroe Islands',
        'More sheep than people, more weather than plans. Our group spent four hours in one café, and calls it the highlight.',
      ],
      ['The Faroe Islands for people who like it quiet', 'Population of Gásadalur: 11. Tonight: 19.'],
    ],
  },
  {
    name: 'Hut keeper’s tea',
    motif: 'tea',
    alt: 'A cup of green tea and a blossoming twig',
    posts: [
      [
        'What we drink on the trail',
        'Mountain tea with thyme and honey, from a hut keeper who will not tell us the rest. We keep asking.',
      ],
      ['春の北海道へ', '北海道の朝。お茶を一杯、そして静けさ。🏔️ 春の少人数ツアー、受付中です。'],
    ],
  },
  {
    name: 'Picos de Europa',
    motif: 'hut',
    alt: 'A cabin in front of pointed mountains',
    posts: [
      [
        'Northern Spain, the green one',
        'Think of Spain. Now take away the beach, add cows, clouds and blue cheese. Welcome to the Picos de Europa.',
      ],
      [
        'A cabin, a stove, a view',
        'Maria has kept this cabin for 41 years. She will ask whether you are hungry. The right answer is always yes.',
      ],
    ],
  },
  {
    name: 'Black Forest',
    motif: 'train',
    alt: 'A red train between fir trees',
    posts: [
      [
        'A weekend in the Black Forest',
        'For everybody who has only two days: 3 walks, 1 steam train, and a slice of cake at each end. Leaves every Friday.',
      ],
      [
        'Unser schönster Bahnhof',
        'Kein Handyempfang, aber ein Kirschkuchen, für den man gern den Anschluss verpasst. Mit dem Zug in den Schwarzwald. 🍒',
      ],
    ],
  },
  {
    name: 'Summit cake',
    motif: 'cake',
    alt: 'A slice of layer cake with cream and berries',
    posts: [
      [
        'Ten years of Northlight',
        'Today we turn ten! 🎉 It began with two people, one map and a borrowed tent. There is cake in all of our stores until it is gone.',
      ],
      [
        'Cake is a kind of map',
        'Ask for the best cake in a valley, and you will find the best path to it as well. This has never failed us.',
      ],
    ],
  },
  {
    name: 'Azores',
    motif: 'ferry',
    alt: 'A small ferry on its way to the next island',
    posts: [
      [
        'Island hopping in the Azores',
        'Nine islands, one ferry ticket, and whales on the way if you are up early enough. We were. Once. 🐋',
      ],
      [
        'What a week in the Azores really costs',
        'Rooms, ferries, food and one hat that blew away: 640 euros. Here is the whole list, with nothing left out.',
      ],
    ],
  },
  {
    name: 'Road to the north',
    motif: 'van',
    alt: 'A van on its way into the mountains',
    posts: [
      [
        'On the road with our shop',
        'Our gear van is on tour! Try on boots in Hamburg on Friday, in Kiel on Saturday and in Flensburg on Sunday.',
      ],
      ['Our playlist for long drives', '62 songs, no ads, one guilty pleasure per hour. What should we add? 🎶'],
    ],
  },
];
