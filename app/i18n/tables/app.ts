import type { Language } from '../languages';

/**
 * The section `app`: names of controls for screen readers, and texts of states such as loading and failed.
 * To add one, put its key in its sorted place; `try_again` is then `AppStrings.APP_TRY_AGAIN`.
 * Tone and terms of each language: ../README.md.
 */
export const appTexts = {
  back: { en: 'Back', it: 'Indietro', es: 'Atrás', fr: 'Retour', de: 'Zurück' },
  check_connection: {
    en: 'Check your connection and try again.',
    it: 'Controlla la connessione e riprova.',
    es: 'Comprueba tu conexión e inténtalo de nuevo.',
    fr: 'Vérifiez votre connexion et réessayez.',
    de: 'Prüfe deine Verbindung und versuche es erneut.',
  },
  clear_search: {
    en: 'Clear search',
    it: 'Cancella la ricerca',
    es: 'Borrar la búsqueda',
    fr: 'Effacer la recherche',
    de: 'Suche löschen',
  },
  close: { en: 'Close', it: 'Chiudi', es: 'Cerrar', fr: 'Fermer', de: 'Schließen' },
  coming_soon: {
    en: 'Coming soon',
    it: 'In arrivo',
    es: 'Próximamente',
    fr: 'Bientôt disponible',
    de: 'Bald verfügbar',
  },
  create_post: {
    en: 'Create post',
    it: 'Crea post',
    es: 'Crear publicación',
    fr: 'Créer une publication',
    de: 'Beitrag erstellen',
  },
  keeps_trying: {
    en: 'Check your connection. We’ll keep trying in the meantime.',
    it: 'Controlla la connessione. Nel frattempo continuiamo a provare.',
    es: 'Comprueba tu conexión. Mientras tanto, seguiremos intentándolo.',
    fr: 'Vérifiez votre connexion. Nous continuons d’essayer en attendant.',
    de: 'Prüfe deine Verbindung. Wir versuchen es inzwischen weiter.',
  },
  loading: { en: 'Loading', it: 'Caricamento', es: 'Cargando', fr: 'Chargement', de: 'Wird geladen' },
  more_information: {
    en: 'More information',
    it: 'Maggiori informazioni',
    es: 'Más información',
    fr: 'Plus d’informations',
    de: 'Weitere Informationen',
  },
  not_available_yet: {
    en: 'This part of the app isn’t available yet.',
    it: 'Questa parte dell’app non è ancora disponibile.',
    es: 'Esta parte de la app aún no está disponible.',
    fr: 'Cette partie de l’application n’est pas encore disponible.',
    de: 'Dieser Teil der App ist noch nicht verfügbar.',
  },
  ok: { en: 'OK', it: 'OK', es: 'Aceptar', fr: 'OK', de: 'OK' },
  reload: { en: 'Reload', it: 'Ricarica', es: 'Recargar', fr: 'Recharger', de: 'Neu laden' },
  request_failed: {
    en: 'Something went wrong. Please try again.',
    it: 'Qualcosa è andato storto. Riprova.',
    es: 'Algo salió mal. Inténtalo de nuevo.',
    fr: 'Une erreur s’est produite. Veuillez réessayer.',
    de: 'Etwas ist schiefgelaufen. Bitte versuche es erneut.',
  },
  screen_failed: {
    en: 'This screen couldn’t be opened',
    it: 'Impossibile aprire questa schermata',
    es: 'No se pudo abrir esta pantalla',
    fr: 'Impossible d’ouvrir cet écran',
    de: 'Diese Ansicht konnte nicht geöffnet werden',
  },
  try_again: { en: 'Try again', it: 'Riprova', es: 'Reintentar', fr: 'Réessayer', de: 'Erneut versuchen' },
  unread_notifications: {
    en: 'Notifications, some unread',
    it: 'Notifiche, alcune non lette',
    es: 'Notificaciones, algunas sin leer',
    fr: 'Notifications, certaines non lues',
    de: 'Benachrichtigungen, einige ungelesen',
  },
  workspace_menu: {
    en: 'Workspaces and accounts',
    it: 'Aree di lavoro e account',
    es: 'Espacios de trabajo y cuentas',
    fr: 'Espaces de travail et comptes',
    de: 'Arbeitsbereiche und Konten',
  },
  workspaces_failed: {
    en: 'We couldn’t load your workspaces',
    it: 'Impossibile caricare le tue aree di lavoro',
    es: 'No pudimos cargar tus espacios de trabajo',
    fr: 'Impossible de charger vos espaces de travail',
    de: 'Deine Arbeitsbereiche konnten nicht geladen werden',
  },
} satisfies Record<string, Record<Language, string>>;
