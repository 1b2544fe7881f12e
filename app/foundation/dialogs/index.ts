// Questions that any code can ask in one line. No React here: the overlay host draws them. All texts are translated
// by the caller. Each promise settles when its dialog has closed, so what follows may navigate or open the next one.
import { AppStrings, translate, type TextKey, type TextValues } from '@/i18n';
import type { IconName } from '../icons';
import { observable } from '../utils/observable';

export interface AlertButton {
  text: string;
  /** Escape and the back button press the "cancel" button. */
  style?: 'default' | 'cancel' | 'destructive';
}

export interface Option {
  text: string;
  icon?: IconName;
}

type Question =
  | { kind: 'alert'; title: string; message?: string; buttons: readonly AlertButton[] }
  | { kind: 'options'; title?: string; options: readonly Option[] };

export type Dialog = Question & { id: number; settle: (index: number) => void };

/** The answer of an option list that was closed without a choice. */
export const NO_CHOICE = -1;

export const openDialogs = observable<readonly Dialog[]>([]);

let lastId = 0;

function ask(question: Question): Promise<number> {
  return new Promise(resolve => {
    const id = ++lastId;
    const settle = (index: number) => {
      openDialogs.set(openDialogs.get().filter(dialog => dialog.id !== id));
      resolve(index);
    };
    openDialogs.set([...openDialogs.get(), { ...question, id, settle }]);
  });
}

/** Ends every question as if it had been cancelled. */
export function dismissDialogs() {
  for (const dialog of openDialogs.get()) dialog.settle(NO_CHOICE);
}

/** Gives the index of the pressed button. Without buttons there is one, "OK". */
export function alert(title: string, message?: string, buttons?: readonly AlertButton[]): Promise<number> {
  return ask({ kind: 'alert', title, message, buttons: buttons ?? [{ text: translate(AppStrings.APP_OK) }] });
}

/** An alert with "Cancel" and one more button. Tells whether that one was pressed. */
export async function confirm(title: string, message: string | undefined, button: AlertButton): Promise<boolean> {
  const cancel: AlertButton = { text: translate(AppStrings.PLACEHOLDERS_CANCEL), style: 'cancel' };
  return (await alert(title, message, [cancel, button])) === 1;
}

/** With a red "Delete". Unlike the others it takes the keys of its texts. */
export const confirmDeletion = (title: TextKey, message: TextKey, values?: TextValues) =>
  confirm(translate(title), translate(message, values), {
    text: translate(AppStrings.PLACEHOLDERS_DELETE),
    style: 'destructive',
  });

/** A sheet with one row for each option, and "Cancel". Gives the chosen option, with whatever else it carries. */
export async function chooseOption<const Choice extends Option>(
  options: readonly Choice[],
  title?: string,
): Promise<Choice | undefined> {
  return options[await ask({ kind: 'options', title, options })];
}
