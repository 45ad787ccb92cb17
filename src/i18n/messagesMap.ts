import { germanBase } from './base/de';
import { englishBase } from './base/en';
import german from './catalogs/de.json';
import english from './catalogs/en.json';
import spanish from './catalogs/es.json';
import french from './catalogs/fr.json';
import vietnamese from './catalogs/vi.json';
import { flattenMessages, type MessageTable } from './flattenMessages';

/** Lays the translated texts over a base; an empty text is no translation. */
export const mergeObjects = (base: MessageTable, overlay: MessageTable): MessageTable => ({
  ...base,
  ...Object.fromEntries(Object.entries(overlay).filter(([, text]) => text)),
});

const englishTexts = () => flattenMessages(englishBase);
const tables = {
  en: () => mergeObjects(englishTexts(), english),
  de: () => mergeObjects({ ...englishTexts(), ...flattenMessages(germanBase) }, german),
  es: () => mergeObjects(englishTexts(), spanish),
  fr: () => mergeObjects(englishTexts(), french),
  vi: () => mergeObjects(englishTexts(), vietnamese),
};

/** Every locale's texts by key. A table is built when it is first read. */
export const messagesMap: Readonly<Record<string, MessageTable | undefined>> = Object.defineProperties(
  {},
  Object.fromEntries(
    Object.entries(tables).map(([locale, build]) => {
      let table: MessageTable | undefined;
      return [locale, { enumerable: true, get: () => (table ??= build()) }];
    }),
  ),
);

/** Adds texts that load with the screens that need them. The provider finds them too, since it holds this same table. */
export const addMessages = (locale: string, texts: MessageTable) => {
  Object.assign(messagesMap[locale] ?? {}, texts);
};
