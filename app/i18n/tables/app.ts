import type { Language } from '../languages';

/**
 * The section `app`: names of controls for screen readers, and texts of states such as loading and failed.
 * To add one, put its key in its sorted place; `try_again` is then `AppStrings.APP_TRY_AGAIN`.
 * Tone and terms of each language: ../README.md.
 */
export const appTexts = {
  back: { en: 'Back', it: 'Indietro', es: 'Atrás', fr: 'Retour', de: 'Zurück' },
  clear_search: {
    en: 'Clear search',
    it: 'Cancella la ricerca',
    es: 'Borrar la búsqueda',
    fr: 'Effacer la recherche',
    de: 'Suche löschen',
  },
  close: { en: 'Close', it: 'Chiudi', es: 'Cerrar', fr: 'Fermer', de: 'Schließen' },
  loading: { en: 'Loading', it: 'Caricamento', es: 'Cargando', fr: 'Chargement', de: 'Wird geladen' },
  more_information: {
    en: 'More information',
    it: 'Maggiori informazioni',
    es: 'Más información',
    fr: 'Plus d’informations',
    de: 'Weitere Informationen',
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
  try_again: { en: 'Try again', it: 'Riprova', es: 'Reintentar', fr: 'Réessayer', de: 'Erneut versuchen' },
} satisfies Record<string, Record<Language, string>>;
