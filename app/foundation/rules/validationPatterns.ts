import { escapeRegExp } from '../utils/text';

/** For the `pattern` of a text field, which is satisfied by a match anywhere in the text. */
export const validationPatterns = {
  /** Phones put a blank after an address that they suggest: trim the text before it is sent. */
  email:
    /^\s*(([^<>()[\].,;:\s@"]+(\.[^<>()[\].,;:\s@"]+)*)|(".+"))@(([^<>()[\].,;:\s@"]+\.)+[^<>()[\].,;:\s@"]{2,})\s*$/i,
  fieldNotEmpty: /\S/,
  url: /(https?:\/\/)?([\da-z.-]+)\.([a-z.]{2,6})[/\w .-]*\/?/,
};

/** Matches this text and no other: for a password that is repeated. */
export const exactly = (text: string) => new RegExp(`^${escapeRegExp(text)}$`);
