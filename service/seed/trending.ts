// What trends. Names stand in the order English, Italian, Spanish, French, German; the English one is the id.

export const nameLanguages = ['en_US', 'it_IT', 'es_ES', 'fr_FR', 'de_DE'];

/** The industries that a workspace can have, each with what its people talk about. */
export const categories = [
  ['Agency | Agenzia | Agencia | Agence | Agentur', 'brand design, pitch decks, campaign ideas'],
  [
    'Automotive | Settore automobilistico | Automoción | Automobile | Automobilbranche',
    'electric cars, road trips, classic cars',
  ],
  [
    'Consulting/Services | Consulenza/Servizi | Consultoría/Servicios | Conseil/Services | Beratung/Dienstleistungen',
    'strategy workshops, remote teams, pricing',
  ],
  [
    'Consumer Packaged Goods | Beni di largo consumo | Productos de gran consumo | Biens de grande consommation | Konsumgüter',
    'refill packs, product launches, packaging design',
  ],
  [
    'Consumer Services | Servizi ai consumatori | Servicios al consumidor | Services aux particuliers | Dienstleistungen für Verbraucher',
    'home repairs, customer care, loyalty cards',
  ],
  ['Education | Istruzione | Educación | Éducation | Bildung', 'study habits, online courses, school gardens'],
  [
    'Financial Services | Servizi finanziari | Servicios financieros | Services financiers | Finanzdienstleistungen',
    'saving plans, index funds, budgeting',
  ],
  [
    'Food & Beverage | Alimentari e bevande | Alimentación y bebidas | Alimentation et boissons | Lebensmittel und Getränke',
    'sourdough, cold brew, street food',
  ],
  [
    'Government | Pubblica amministrazione | Administración pública | Secteur public | Öffentliche Verwaltung',
    'bike lanes, open data, public libraries',
  ],
  ['Healthcare | Sanità | Sanidad | Santé | Gesundheitswesen', 'better sleep, first aid, daily walks'],
  ['Insurance | Assicurazioni | Seguros | Assurance | Versicherungen', 'travel cover, storm damage, claims'],
  [
    'Manufacturing | Industria manifatturiera | Industria manufacturera | Industrie | Fertigung',
    '3D printing, factory tours, apprenticeships',
  ],
  [
    'Media & Entertainment | Media e intrattenimento | Medios y entretenimiento | Médias et divertissement | Medien und Unterhaltung',
    'podcasts, short films, live shows',
  ],
  [
    'Non-Profit | No profit | Sin ánimo de lucro | Organisme à but non lucratif | Gemeinnützig',
    'volunteering, fundraising, beach clean-ups',
  ],
  ['Other | Altro | Otro | Autre | Sonstiges', 'morning routines, side projects, house plants'],
  [
    'Pharma & Biotech | Farmaceutica e biotecnologie | Farmacia y biotecnología | Pharmacie et biotechnologies | Pharma und Biotechnologie',
    'clinical trials, lab life, vaccines',
  ],
  [
    'Retail | Commercio al dettaglio | Comercio minorista | Commerce de détail | Einzelhandel',
    'shop windows, second hand, pop-up stores',
  ],
  ['Technology | Tecnologia | Tecnología | Technologie | Technologie', 'open source, home automation, accessibility'],
  [
    'Travel/Hospitality/Leisure | Viaggi/Ospitalità/Tempo libero | Viajes/Hostelería/Ocio | Voyages/Hôtellerie/Loisirs | Reisen/Gastgewerbe/Freizeit',
    'night trains, mountain huts, island hopping',
  ],
] as const;

/** Every category has these, each phrase once. "%s" is one of its subjects. */
export const subCategories = [
  {
    names: 'Brands | Marchi | Marcas | Marques | Marken',
    phrases: [
      'We spent a year rethinking %s. Here is what came of it ✨',
      'Big news on %s, coming Monday.',
      'You asked for more %s. We listened. #new',
      'Behind the scenes: %s',
      'Small team, big plans for %s. Meet the people behind them 👋',
      'From today: everything on %s in one place',
      'Thank you for 10,000 messages on %s. We read every single one.',
      'One question before the weekend: %s, yes or no?',
      'We asked 500 customers about %s. The third answer surprised us.',
      'A first look at what we have planned for %s 👀',
      'We got %s wrong last spring. Here is what we have changed.',
      'Today our founder answers everything about %s. Yes, everything.',
    ],
  },
  {
    names: 'Creators | Creator | Creadores | Créateurs | Kreative',
    phrases: [
      'Unpopular opinion: nothing beats %s.',
      '30 days of %s, and I am never going back. A thread on what worked, what went wrong and what I would tell anyone who starts today 🧵',
      'Me, thinking about %s again',
      'My honest take on %s #review',
      'What nobody tells you about %s',
      'My friends have banned two topics at dinner: politics and %s.',
      'I tried %s so that you don’t have to. You have to.',
      'Day one of explaining %s to my grandmother',
      'Current mood: %s and a very large coffee ☕',
      'If you love %s, say hi. I am looking for my people.',
      'Old notebook, page one: a plan for %s. I was eleven.',
      'Reading every comment on %s tonight. Be nice!',
    ],
  },
  {
    names: 'News | Notizie | Noticias | Actualités | Nachrichten',
    phrases: [
      'Interest in %s has doubled since last year.',
      'New study: what people really think of %s',
      'The five trends in %s to watch',
      'Live now: your questions on %s',
      'A whole town is talking about %s. We went there to find out why.',
      'Fact check: four claims about %s',
      'A record year for %s',
      'Explained in one minute: the debate on %s',
      'Map of the day: where people search for %s',
      'Parliament turns to %s on Thursday',
      'Everybody quotes these numbers on %s. Where do they come from?',
      'The long read: ten years of %s',
    ],
  },
  {
    names: 'Tips and guides | Consigli e guide | Consejos y guías | Conseils et guides | Tipps und Anleitungen',
    phrases: [
      'Save this for later: %s for beginners 📌',
      'Three mistakes that everybody makes with %s',
      'The only checklist for %s that you need',
      'How to get started with %s #tips',
      'All that we wish we had known about %s',
      'Ask me anything about %s. Answers on Friday.',
      'Five minutes a day for %s: the plan 🗓️',
      'What to read first about %s',
      'Do this before you spend money on %s',
      'The best free tools for %s',
      'Start small: one week of %s',
      'A glossary of %s, without a single foreign word',
    ],
  },
];

export const authors = [
  'Elsa Marchetti',
  'The Curious Desk',
  'Tomás Ribeiro',
  'Field & Signal',
  'Aiko Tanabe',
  'Noor Haddad',
  'Weekend Almanac',
];
