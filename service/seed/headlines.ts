// What the news are made of: the subjects of a category by turns, in each phrase of the reader's language.

export const newsCategories = [
  'general',
  'business',
  'entertainment',
  'health',
  'science',
  'sports',
  'technology',
] as const;

export type NewsCategory = (typeof newsCategories)[number];

interface Press {
  /** The country whose news a search goes through. */
  country: string;
  sources: string[];
  /** "%s" is the subject, "%c" the country's city. */
  phrases: string[];
  subjects: Record<NewsCategory, string>;
}

export const presses = {
  en: {
    country: 'US',
    sources: ['Morning Ledger', 'Harbor Post', 'Daily Compass', 'Evening Signal', 'The Northern Weekly Review'],
    phrases: [
      '%s: what changes in %c this year',
      'Five questions about %s',
      '%c bets on %s',
      'Why everyone is talking about %s',
      'The week in %s',
      'Experts disagree on %s, and after a long night of talks in %c nobody expects an answer before the end of the summer',
      'In pictures: %s',
      'New figures on %s surprise %c',
      'Opinion: we need to talk about %s',
      '%s, explained',
      'A quiet revolution in %s',
      'What %c can teach the world about %s',
      '%c votes on %s',
      'How %s came to %c',
      'The people behind %s',
      'A short history of %s',
      'Readers write: our year with %s',
      'Behind closed doors: who decides on %s',
      'The quiet winners of %s',
      'One day, one city: %s in %c',
      'Fact check: five claims about %s',
      'Letters from abroad: %s seen from %c',
      'Looking back: ten years of %s',
      'What comes after %s?',
    ],
    subjects: {
      general: 'night trains, affordable housing, local elections, sustainable travel',
      business: 'interest rates, hotel bookings, remote work, small shops',
      entertainment: 'film festivals, street music, audiobooks, open-air theatre',
      health: 'better sleep, hay fever, rural clinics, school meals',
      science: 'northern lights, glacier research, wild bees, deep-sea mapping',
      sports: 'women’s football, trail running, winter sports, road cycling',
      technology: 'artificial intelligence, social media, solar power, data privacy',
    },
  },
  de: {
    country: 'DE',
    sources: ['Abendkurier', 'Tageslotse', 'Nordblatt', 'Stadtbote', 'Mitteleuropäische Wochenschau'],
    phrases: [
      '%s: Was sich in %c ändert',
      'Fünf Fragen zum Thema %s',
      '%c setzt auf %s',
      'Warum alle über %s sprechen',
      '%s: die Woche im Rückblick',
      'Fachleute streiten über %s, und nach einer langen Verhandlungsnacht in %c rechnet niemand mit einer Antwort vor dem Sommer',
      'In Bildern: %s',
      'Neue Zahlen zum Thema %s überraschen %c',
      'Meinung: Wir müssen über %s reden',
      '%s, einfach erklärt',
      'Die stille Revolution: %s',
      'Was die Welt von %c über %s lernen kann',
      '%s: Wer in %c darüber entscheidet',
      'Die Menschen hinter der Schlagzeile: %s',
      'Eine kurze Geschichte zum Thema %s',
      'Aus den Leserbriefen: %s',
      'Faktencheck: %s',
      'Zehn Jahre %s: ein Rückblick',
      '%c streitet über %s',
      'Interview der Woche: Es geht um %s',
      'Karte des Tages: %s',
      'Was kommt nach dem Streit über %s?',
      'Hausbesuch in %c: ein Tag rund um %s',
      'Kommentar: Mehr Geduld, bitte, auch beim Thema %s',
    ],
    subjects: {
      general: 'Nachtzüge, Wohnungsbau, Kommunalwahlen, nachhaltiges Reisen',
      business: 'Leitzinsen, Hotelbuchungen, Homeoffice, Einzelhandel',
      entertainment: 'Filmfestivals, Straßenmusik, Hörbücher, Freilichttheater',
      health: 'Schlafforschung, Heuschnupfen, Landarztpraxen, Schulessen',
      science: 'Polarlichter, Gletscherforschung, Wildbienen, Tiefseekarten',
      sports: 'Frauenfußball, Bergläufe, Wintersport, Radrennen',
      technology: 'künstliche Intelligenz, soziale Medien, Solarstrom, Datenschutz',
    },
  },
  it: {
    country: 'IT',
    sources: ['Il Faro', 'La Bussola', 'Voce del Mattino', 'Piazza Grande', 'Cronache della Settimana'],
    phrases: [
      '%s: cosa cambia a %c',
      'Cinque domande su %s',
      '%c punta su %s',
      'Perché tutti parlano di %s',
      '%s: la settimana in breve',
      'Gli esperti si dividono su %s, e dopo una lunga notte di trattative a %c nessuno si aspetta una risposta prima dell’estate',
      'In foto: %s',
      '%s, i nuovi dati sorprendono %c',
      'Opinione: dobbiamo parlare di %s',
      '%s in parole semplici',
    ],
    subjects: {
      general: 'treni notturni, case popolari, elezioni comunali, viaggi sostenibili',
      business: 'tassi d’interesse, prenotazioni alberghiere, lavoro agile, piccoli negozi',
      entertainment: 'festival del cinema, musica di strada, audiolibri, teatro all’aperto',
      health: 'sonno, allergie, medici di base, mense scolastiche',
      science: 'aurore boreali, ghiacciai, api selvatiche, fondali marini',
      sports: 'calcio femminile, corsa in montagna, sport invernali, ciclismo',
      technology: 'intelligenza artificiale, social media, energia solare, privacy',
    },
  },
  fr: {
    country: 'FR',
    sources: ['Le Phare', 'La Boussole', 'Matin Clair', 'Grand Quai', 'Les Chroniques de la Semaine'],
    phrases: [
      '%s : ce qui change à %c',
      'Cinq questions sur %s',
      '%c mise sur %s',
      'Pourquoi tout le monde s’interroge sur %s',
      '%s : la semaine en bref',
      'Les experts se divisent sur %s, et après une longue nuit de négociations à %c personne n’attend de réponse avant l’été',
      'En images : %s',
      'De nouveaux chiffres sur %s surprennent %c',
      'Tribune : repensons %s',
      'Tout comprendre sur %s',
    ],
    subjects: {
      general: 'les trains de nuit, le logement, les municipales, le voyage durable',
      business: 'les taux d’intérêt, l’hôtellerie, le télétravail, le petit commerce',
      entertainment: 'les festivals, la musique de rue, le livre audio, le théâtre en plein air',
      health: 'le sommeil, les allergies, la médecine rurale, les cantines',
      science: 'les aurores boréales, les glaciers, les abeilles, les grands fonds',
      sports: 'le football féminin, le trail, les sports d’hiver, le cyclisme',
      technology: 'l’intelligence artificielle, les réseaux sociaux, le solaire, la vie privée',
    },
  },
  es: {
    country: 'MX',
    sources: ['El Faro del Día', 'La Brújula', 'Voz de la Mañana', 'Plaza Mayor', 'Crónicas de la Semana'],
    phrases: [
      '%s: qué cambia en %c',
      'Cinco preguntas sobre %s',
      '%c apuesta por %s',
      'Por qué todos opinan sobre %s',
      '%s: la semana en breve',
      'Los expertos discrepan sobre %s, y tras una larga noche de negociaciones en %c nadie espera una respuesta antes del verano',
      'En imágenes: %s',
      'Nuevas cifras sobre %s sorprenden a %c',
      'Opinión: repensemos %s',
      'Claves para entender %s',
    ],
    subjects: {
      general: 'los trenes nocturnos, la vivienda, las elecciones locales, el turismo sostenible',
      business: 'las tasas de interés, los hoteles, el teletrabajo, el pequeño comercio',
      entertainment: 'los festivales, la música callejera, los audiolibros, el teatro',
      health: 'el sueño, las alergias, las clínicas rurales, los comedores escolares',
      science: 'las auroras, los glaciares, las abejas, el fondo marino',
      sports: 'el fútbol femenino, las carreras de montaña, el esquí, el ciclismo',
      technology: 'la inteligencia artificial, las redes sociales, la energía solar, la privacidad',
    },
  },
} satisfies Record<string, Press>;

export type PressLanguage = keyof typeof presses;

const cities = `AE Dubai, AR Buenos Aires, AT Wien, AU Sydney, BE Bruxelles, BG Sofia, BR São Paulo, CA Toronto, CH Zürich,
  CN Shanghai, CO Bogotá, CZ Prague, DE Berlin, EG Cairo, FR Paris, GB London, GR Athens, HK Hong Kong, HU Budapest,
  ID Jakarta, IE Dublin, IL Tel Aviv, IN Mumbai, IT Roma, JP Tokyo, KR Seoul, LT Vilnius, LV Riga, MA Casablanca,
  MX Guadalajara, MY Kuala Lumpur, NG Lagos, NL Amsterdam, NO Oslo, NZ Auckland, PH Manila, PL Warsaw, PT Lisbon,
  RO Bucharest, RS Belgrade, SA Riyadh, SE Stockholm, SG Singapore, SI Ljubljana, SK Bratislava, TH Bangkok, TR Istanbul,
  TW Taipei, UA Kyiv, US Chicago, VE Caracas, ZA Cape Town`;

export const cityByCountry = new Map(cities.split(/,\s+/).map(entry => [entry.slice(0, 2), entry.slice(3)]));
