// The smaller workspaces, each with a voice and a language of its own.
import type { Shot } from './shot';

export const cafe: Shot[] = [
  {
    name: 'Flat white',
    motif: 'coffee',
    alt: 'A flat white with a heart in the foam',
    posts: [
      [
        'The new house blend',
        'Chocolate, cherry, and a little bit of “just five more minutes”. Our new house blend is here. ☕',
      ],
      ['Open from seven', 'We open at seven. Zoë is awake from about half past eight. Please be kind.'],
    ],
  },
  {
    name: 'Carrot cake',
    motif: 'cake',
    alt: 'A slice of layer cake',
    posts: [
      ['Cake of the week', 'Cake of the week: carrot, with orange frosting. Eleven slices. You know how this ends.'],
      ['Birthday cakes to order', 'Tell us by Wednesday, pick it up on Saturday, and take all the credit yourself. 🎂'],
    ],
  },
  {
    name: 'Buns at eight',
    motif: 'buns',
    alt: 'Cinnamon buns, still warm',
    posts: [
      [
        'Out of the oven at eight',
        'Cinnamon buns come out of the oven at 8:00. By 8:40 it is too late. Consider yourselves warned.',
      ],
      [
        'Baking class in our kitchen',
        'Learn to knot a bun like Jonas does. Sunday at ten, eight places, bring an apron.',
      ],
    ],
  },
  {
    name: 'Soup of the day',
    motif: 'soup',
    alt: 'A bowl of tomato soup with bread',
    posts: [
      [
        'Lunch is soup',
        'Today: roasted tomato, basil, and bread from across the street. From noon until the pot is empty.',
      ],
      ['It is soup weather', 'Grey outside, orange in the bowl. 🎃'],
    ],
  },
  {
    name: 'The regulars',
    motif: 'guests',
    alt: 'Three regular guests, smiling',
    posts: [
      ['Meet the regulars', 'Same table, same order, every Friday for six years. Today the round is on the house.'],
    ],
  },
];

export const club: Shot[] = [
  {
    name: 'Sonntagstour',
    motif: 'hikers',
    alt: 'Drei Wanderer auf einem Grat',
    posts: [
      [
        'Sonntagstour zum Kramer',
        'Treffpunkt 7:30 Uhr am Bahnhof, 900 Höhenmeter, danach Kaiserschmarrn. Gäste sind willkommen!',
      ],
      [
        'Neu: Feierabendrunde',
        'Jeden Mittwoch um 18 Uhr, zwei Stunden, ohne Anmeldung. Stirnlampe nicht vergessen. 🔦',
      ],
    ],
  },
  {
    name: 'Vereinshütte',
    motif: 'hut',
    alt: 'Die Vereinshütte mit Licht in den Fenstern',
    posts: [
      [
        'Arbeitseinsatz auf der Hütte',
        'Das Dach ist dicht! Danke an 14 Freiwillige, 2 Akkuschrauber und 1 sehr großen Topf Gulasch.',
      ],
      [
        'Hütte frei an Fronleichnam',
        'Kurzfristig sind sechs Lager frei geworden. Wer zuerst schreibt, schläft zuerst.',
      ],
    ],
  },
  {
    name: 'Materialausleihe',
    motif: 'backpack',
    alt: 'Ein gepackter Rucksack',
    posts: [
      [
        'Materialausleihe',
        'Rucksäcke, Grödel und Helme gibt es donnerstags von 17 bis 19 Uhr im Vereinsheim, für Mitglieder umsonst.',
      ],
    ],
  },
  {
    name: 'Tourenplan',
    motif: 'map',
    alt: 'Eine Wanderkarte mit eingezeichneter Route',
    posts: [
      [
        'Der neue Tourenplan ist da',
        '38 Touren, vom Familienausflug bis zum Jubiläumsgrat. Welche steht bei euch ganz oben?',
      ],
    ],
  },
  {
    name: 'Jugendlager',
    motif: 'camp',
    alt: 'Ein Zelt am See mit Lagerfeuer',
    posts: [['Zeltlager der Jugend', '22 Kinder, 9 Zelte, 0 Handys. Und keines wollte am Sonntag nach Hause. 🏕️']],
  },
];

export const inn: Shot[] = [
  {
    name: '抹茶',
    motif: 'tea',
    alt: '抹茶と桜の枝',
    posts: [
      ['ようこそ、さくらへ', 'ご到着のお客様に、点てたての抹茶をお出ししています。どうぞごゆっくり。🍵'],
      ['お茶会のご案内', '毎月第一日曜日、庭の見える茶室でお茶会を開いています。初めての方も歓迎です。'],
    ],
  },
  {
    name: '朝の山',
    motif: 'landscape',
    alt: '朝もやの山と湖',
    posts: [['朝の散歩', '朝六時、宿の裏の小道から。静けさがいちばんのごちそうです。']],
  },
  {
    name: '夕食の椀',
    motif: 'soup',
    alt: '季節の椀物',
    posts: [['今週の椀', '今週の椀は、かぼちゃのすり流し。畑のおじさんから今朝届きました。🎃']],
  },
  {
    name: '列車で京都へ',
    motif: 'train',
    alt: '橋を渡る列車',
    posts: [['駅までお迎えにあがります', '到着時刻をお知らせください。雨の日は傘もお持ちします。☔']],
  },
];

export const agency: Shot[] = [
  {
    name: 'Campaign results',
    motif: 'chart',
    alt: 'A bar chart that rises from left to right',
    posts: [
      [
        'What a good brief is worth',
        'Half the meetings, twice the bookings. A case study on one very good page of text.',
      ],
    ],
  },
  {
    name: 'Workshop',
    motif: 'coffee',
    alt: 'A cup of coffee on a wooden table',
    posts: [['Free brand breakfast', 'Bring your logo and an appetite. We will tell you the truth about one of them.']],
  },
  {
    name: 'The team',
    motif: 'guests',
    alt: 'Three colleagues',
    posts: [['We are hiring', 'Copywriter wanted. Please apply in one sentence.']],
  },
];

/** Of the pages that the demo customer watches. "%" is one of their destinations. */
export const rivals: Shot[] = [
  {
    name: 'Peaks',
    motif: 'landscape',
    alt: 'Mountains at sunrise',
    posts: [
      ['% at sunrise', 'Good morning from %! The alarm was at four. Nobody regrets it, except for Ben.'],
      ['Last places for %', 'Two people have cancelled, so two people can come along to %. We leave in three weeks.'],
      ['Fog in %', 'We promised you a view of %. We got fog, and a very good joke from the back row.'],
    ],
  },
  {
    name: 'Trail',
    motif: 'hikers',
    alt: 'Hikers on a ridge',
    posts: [
      ['% on foot', '84 kilometres, 5 days, 1 blister. Our % trek has its first graduates. 👏'],
      ['New boots', 'Never walk across % in new boots. Signed: all of us.'],
      ['Is % for beginners?', 'We get this question every week. Yes, if you can climb stairs and like soup.'],
    ],
  },
  {
    name: 'Camp',
    motif: 'camp',
    alt: 'A tent and a fire',
    posts: [
      ['A night outside in %', 'The hotel in % was full. Best thing that ever happened to us. 🔥'],
      ['Torch, tea, tent', 'Packing list for a night in %: torch, tea, tent. Everything else is luggage.'],
      ['Stars over %', 'No signal in %, but 4,000 stars. We call that a fair exchange. ✨'],
    ],
  },
  {
    name: 'Town',
    motif: 'harbour',
    alt: 'Houses by the water',
    posts: [
      ['48 hours in %', 'Where to eat, where to sit, and which museum you may skip: our weekend in %.'],
      ['Our new base in %', 'Our new base in % has eleven rooms, two cats and one very loud rooster.'],
      ['Market day in %', 'Saturday is market day in %. Come hungry, and leave with a cheese that needs its own seat.'],
    ],
  },
  {
    name: 'Crossing',
    motif: 'ferry',
    alt: 'A ferry between mountains',
    posts: [
      ['The slow way to %', 'You can fly to %. Or you can arrive with salt on your face and new friends.'],
      ['Two hours late', 'The ferry to % was two hours late. Somebody had an accordion. Nobody complained.'],
      ['% from the water', 'The best view of % costs as much as a ferry ticket. Stand on the left.'],
    ],
  },
  {
    name: 'Van',
    motif: 'van',
    alt: 'A camper van in the hills',
    posts: [
      ['% by van', 'Tell us your best spot for a van in %. We promise to tell only 40,000 people.'],
      ['Rain on the roof', 'It rained all night in %. Inside the van: pancakes, cards and a dog that snores.'],
    ],
  },
  {
    name: 'Sale',
    motif: 'offer',
    alt: 'A sign that says 15% off',
    posts: [['Winter sale', 'Our winter sale has begun: fifteen per cent off all trips to %, for 48 hours.']],
  },
  {
    name: 'Team',
    motif: 'guide',
    alt: 'A smiling guide',
    posts: [
      ['Our woman in %', 'Freya knows every path in %, and most of the dogs. Say hello! 👋'],
      ['Ask a guide', 'She has been to % in every month of the year. Ask her anything, except about February.'],
    ],
  },
  {
    name: 'Kitchen',
    motif: 'soup',
    alt: 'A bowl of soup',
    posts: [
      ['What we ate in %', 'You asked for the recipe from our lodge in %. The cook said no. Then he said yes.'],
      ['Second helpings', 'Our cook in % keeps count: the record stands at five bowls. Who dares?'],
    ],
  },
];
