/** `value` is the label. The type of `description` tells the kind of field: choices, a text or a check box. */
export interface AiFormField {
  value: string;
  description: string[] | string | boolean;
}

/** The fields in the order of their keys. The key `cta` is no field, but the title of the button. */
export type AiForm = Record<string, AiFormField | string>;

/** The keys are the types of the tools. */
export type AiToolsConfig = Partial<Record<string, AiForm>>;

/** Holds only the fields that the user has changed. */
export type AiChoices = Record<string, string | boolean>;

export interface AiResults {
  text?: string[];
}
