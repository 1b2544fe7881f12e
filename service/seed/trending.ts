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

/** Every category has these. "%s" is one of its subjects. */
export const subCategories = [
  {
    names: 'Brands | Marchi | Marcas | Marques | Marken',
    phrases: [
      'We spent a year rethinking %s. Here is what came of it ✨',
      'Big news on %s, coming Monday.',
      'You asked for more %s. We listened. #new',
      'Behind the scenes: %s',
    ],
  },
  {
    names: 'Creators | Creator | Creadores | Créateurs | Kreative',
    phrases: [
      'Unpopular opinion: nothing beats %s.',
      '30 days of %s, and I am never going back. A thread on what worked, what went wrong and what I would tell anyone who starts today 🧵',
      'Me, thinking about %s again',
      'My honest take on %s #review',
    ],
  },
  {
    names: 'News | Notizie | Noticias | Actualités | Nachrichten',
    phrases: [
      'Interest in %s has doubled since last year.',
      'New study: what people really think of %s',
      'The five trends in %s to watch',
      'Live now: your questions on %s',
    ],
  },
  {
    names: 'Tips and guides | Consigli e guide | Consejos y guías | Conseils et guides | Tipps und Anleitungen',
    phrases: [
      'Save this for later: %s for beginners 📌',
      'Three mistakes that everybody makes with %s',
      'The only checklist for %s that you need',
      'How to get started with %s #tips',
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
