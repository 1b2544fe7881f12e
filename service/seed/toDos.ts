import { nameLanguages } from './trending';

type Texts = [title: string, description: string];

/** The tasks that the home screen proposes, each in the languages of `nameLanguages`, in that order. */
const toDos = {
  today: [
    ['Schedule a post for today', 'Posting every day keeps your audience close.'],
    ['Programma un post per oggi', 'Chi pubblica ogni giorno resta vicino al suo pubblico.'],
    ['Programa una publicación para hoy', 'Publicar cada día te mantiene cerca de tu público.'],
    ['Programmer une publication pour aujourd’hui', 'Publier chaque jour vous rapproche de votre public.'],
    ['Einen Beitrag für heute planen', 'Wer täglich etwas veröffentlicht, bleibt im Gespräch.'],
  ],
  tomorrow: [
    ['Schedule a post for tomorrow', 'Get a day ahead and enjoy your morning.'],
    ['Programma un post per domani', 'Portati avanti e goditi la mattinata.'],
    ['Programa una publicación para mañana', 'Adelántate un día y disfruta de la mañana.'],
    ['Programmer une publication pour demain', 'Prenez un jour d’avance et profitez de votre matinée.'],
    ['Einen Beitrag für morgen planen', 'Heute vorarbeiten und morgen in Ruhe frühstücken.'],
  ],
  affiliate: [
    ['Share your affiliate link', 'Earn a commission for everybody who joins through you.'],
    ['Condividi il tuo link di affiliazione', 'Guadagna una commissione per chi si iscrive grazie a te.'],
    ['Comparte tu enlace de afiliado', 'Gana una comisión por cada persona que se una gracias a ti.'],
    ['Partager votre lien d’affiliation', 'Touchez une commission pour chaque personne qui s’inscrit grâce à vous.'],
    ['Deinen Partnerlink teilen', 'Du bekommst eine Provision für alle, die über dich dazukommen.'],
  ],
  ambassador: [
    ['Join the ambassador program', 'Get rewarded for spreading the word.'],
    ['Partecipa al programma ambassador', 'Fai passaparola e ricevi un premio.'],
    ['Únete al programa de embajadores', 'Corre la voz y recibe recompensas.'],
    ['Rejoindre le programme ambassadeur', 'Parlez de nous et soyez récompensé.'],
    ['Botschafter werden', 'Erzähl anderen von uns und lass dich belohnen.'],
  ],
} satisfies Record<string, Texts[]>;

/** For a language that the service doesn't speak, the text is English. */
export function toDoIn(language: string, name: keyof typeof toDos) {
  const [title, description] = toDos[name][nameLanguages.indexOf(language)] ?? toDos[name][0]!;
  return { title, description };
}
