/** Whether anything is typed or chosen in a form. Numbers, `true` and `false` count as nothing. */
export const hasAny = (values: object) =>
  Object.values(values).some((value: unknown) => {
    if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
    if (value instanceof Map || value instanceof Set) return value.size > 0;
    return typeof value === 'object' && value !== null && Object.keys(value).length > 0;
  });
