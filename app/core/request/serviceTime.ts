let lead = 0;

/** The service's clock, as its last answer has told it: a phone's own can be days off. */
export const serviceTime = () => Date.now() + lead;

export function learnServiceTime(date: string | undefined) {
  const told = Date.parse(date ?? '');
  if (told) lead = told - Date.now();
}
