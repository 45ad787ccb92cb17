import { string, type StringSchema } from 'yup';

type Rule = [message: string, isMet: (text: string) => boolean];

/** A text with its rules in their order. They look past the blanks around it, and leave it as it was typed. */
export const typedText = (...rules: Rule[]) =>
  rules.reduce<StringSchema<string>>(
    (schema, [message, isMet], index) => schema.test(String(index), message, (text) => isMet(text.trim())),
    string().defined(),
  );

export const atLeast = (length: number, message: string): Rule => [message, (text) => text.length >= length];
export const atMost = (length: number, message: string): Rule => [message, (text) => text.length <= length];
