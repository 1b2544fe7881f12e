// The forms of the AI tools and the words that their results are made of, in the app's five languages.
import type { AiFormField, AiToolsConfig } from '@/foundation/records';

const languages = ['en_US', 'it_IT', 'es_ES', 'fr_FR', 'de_DE'];

type InFive = [en: string, it: string, es: string, fr: string, de: string];

/** A list is written with "|" between its entries. */
const words = {
  name: [
    'Your name or brand',
    'Il tuo nome o marchio',
    'Tu nombre o marca',
    'Votre nom ou marque',
    'Dein Name oder deine Marke',
  ],
  about: ['What do you do?', 'Di cosa ti occupi?', '¿A qué te dedicas?', 'Que faites-vous ?', 'Was machst du?'],
  picture: [
    'What is in the picture?',
    'Cosa c’è nella foto?',
    '¿Qué hay en la foto?',
    'Que montre la photo ?',
    'Was ist auf dem Bild?',
  ],
  topic: ['Topic', 'Argomento', 'Tema', 'Sujet', 'Thema'],
  audience: ['Audience', 'Pubblico', 'Público', 'Public', 'Zielgruppe'],
  text: ['Text to translate', 'Testo da tradurre', 'Texto para traducir', 'Texte à traduire', 'Text zum Übersetzen'],
  network: ['Network', 'Social network', 'Red social', 'Réseau', 'Netzwerk'],
  tone: ['Tone', 'Tono', 'Tono', 'Ton', 'Tonfall'],
  tones: [
    'Friendly|Professional|Witty|Inspiring',
    'Amichevole|Professionale|Spiritoso|Motivante',
    'Cercano|Profesional|Ingenioso|Inspirador',
    'Amical|Professionnel|Drôle|Inspirant',
    'Freundlich|Professionell|Witzig|Inspirierend',
  ],
  numbers: ['Include numbers', 'Includi numeri', 'Incluir números', 'Inclure des chiffres', 'Mit Zahlen'],
  emojis: ['Include emojis', 'Includi emoji', 'Incluir emojis', 'Inclure des émojis', 'Mit Emojis'],
  hashtags: ['Include hashtags', 'Includi hashtag', 'Incluir hashtags', 'Inclure des hashtags', 'Mit Hashtags'],
  keepWords: ['Keep the words', 'Mantieni le parole', 'Mantener las palabras', 'Garder les mots', 'Wörter behalten'],
  suggest: ['Suggest usernames', 'Suggerisci nomi utente', 'Sugerir nombres', 'Proposer des noms', 'Namen vorschlagen'],
  write: ['Write for me', 'Scrivi per me', 'Escribir por mí', 'Écrire pour moi', 'Für mich schreiben'],
  translate: ['Translate', 'Traduci', 'Traducir', 'Traduire', 'Übersetzen'],
  blank: [
    'Please tell us what to write about.',
    'Dicci di cosa scrivere.',
    'Dinos sobre qué escribir.',
    'Dites-nous sur quoi écrire.',
    'Sag uns, worum es gehen soll.',
  ],
  titles: [
    '%: a beginner’s guide|%, and what nobody tells you|% in five simple steps|%: what we have learned',
    '%: guida per iniziare|%, e quello che nessuno ti dice|% in cinque semplici passi|%: cosa abbiamo imparato',
    '%: guía para empezar|%, y lo que nadie te cuenta|% en cinco pasos sencillos|%: lo que hemos aprendido',
    '% : le guide pour débuter|%, et ce que personne ne dit|% en cinq étapes simples|% : ce que nous avons appris',
    '%: der Einstieg|%, und was dir niemand sagt|% in fünf einfachen Schritten|%: was wir gelernt haben',
  ],
  endings: [
    'Follow along for more.|Tell us what you think in the comments.|Save this for later.|Share it with someone who needs it today.',
    'Seguici per saperne di più.|Dicci cosa ne pensi nei commenti.|Salvalo per dopo.|Condividilo con chi ne ha bisogno oggi.',
    'Síguenos para ver más.|Cuéntanos qué opinas en los comentarios.|Guárdalo para después.|Compártelo con quien lo necesite hoy.',
    'Suivez-nous pour la suite.|Donnez votre avis en commentaire.|À garder pour plus tard.|Partagez-le avec qui en a besoin.',
    'Folge uns für mehr.|Schreib uns deine Meinung in die Kommentare.|Merk es dir für später.|Teile es mit jemandem, der es heute braucht.',
  ],
} satisfies Record<string, InFive>;

export type Say = (word: keyof typeof words) => string;

/** For a language that the service doesn't speak, the text is English. */
export const speaking =
  (language = ''): Say =>
  word =>
    words[word][languages.indexOf(language)] ?? words[word][0];

export function aiForms(say: Say): AiToolsConfig {
  const text = (word: keyof typeof words): AiFormField => ({ value: say(word), description: '' });
  const box = (word: keyof typeof words): AiFormField => ({ value: say(word), description: false });
  const tone = { value: say('tone'), description: say('tones').split('|') };
  const network = { value: say('network'), description: ['Instagram', 'Facebook', 'LinkedIn', 'TikTok', 'X'] };
  const [emojis, hashtags, cta] = [box('emojis'), box('hashtags'), say('write')];
  return {
    username_generator: { name: text('name'), network, numbers: box('numbers'), cta: say('suggest') },
    bio_generator: { name: text('name'), about: text('about'), tone, emojis, cta },
    caption_generator: { picture: text('picture'), tone, emojis, hashtags, cta },
    post_generator: { topic: text('topic'), audience: text('audience'), network, tone, emojis, hashtags, cta },
    title_generator: { topic: text('topic'), tone, emojis },
    hashtag_generator: { topic: text('topic'), network, numbers: box('numbers') },
    emoji_translator: { text: text('text'), tone, keep_words: box('keepWords'), cta: say('translate') },
  };
}
