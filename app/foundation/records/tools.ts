/** `value` is the label. `description` tells the kind: a list of choices, a text field or a check box. */
export interface AiFormField {
  value: string;
  description: string[] | string | boolean;
}

/** The fields in the order of their keys. The key `cta` is no field, but the title of the button. */
export type AiForm = Record<string, AiFormField | string>;

/** By the tool's type. */
export type AiToolsConfig = Partial<Record<string, AiForm>>;

/** Only the fields that the user has touched. */
export type AiChoices = Record<string, string | boolean>;

export interface AiResults {
  text?: string[];
}
