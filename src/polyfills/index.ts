// The browser has all of them. What it lacks: among the controls drawn for it, the space bar presses only buttons, and
// Enter no links.
const pressedBy: Partial<Record<string, string>> = {
  ' ': ['radio', 'checkbox', 'switch', 'tab'].map((role) => `[role="${role}"]`).join(),
  Enter: '[role="link"]:not([href])',
};

globalThis.document?.addEventListener(
  'keydown',
  (event) => {
    const { target, key, repeat } = event;
    const controls = pressedBy[key];
    if (!controls || !(target instanceof HTMLElement) || !target.matches(controls)) return;
    event.preventDefault(); // the space bar would scroll the page
    if (!repeat) target.click();
  },
  true, // some links keep the key to themselves
);

export {};
