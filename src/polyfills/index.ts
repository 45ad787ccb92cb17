// The browser has all of them.
export {};
