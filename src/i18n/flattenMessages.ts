export type BaseCatalog = { readonly [name: string]: string | readonly string[] | BaseCatalog };
export type MessageTable = Record<string, string>;

/** Joins the names on the way to each text with full stops: { app: { loading } } gives "app.loading". */
export function flattenMessages(catalog: BaseCatalog | undefined, prefix = ''): MessageTable {
  const table: MessageTable = {};
  for (const [name, value] of Object.entries(catalog ?? {})) {
    const key = prefix ? `${prefix}.${name}` : name;
    if (typeof value === 'string') table[key] = value;
    else Object.assign(table, flattenMessages(value as BaseCatalog, key));
  }
  return table;
}
