/** Automation finds an element by it. Never a label: blind customers would hear it in place of the text. */
export const getTestSelector = (testID: string | undefined) => (testID ? { testID } : {});
