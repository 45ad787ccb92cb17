// The browser has all of them. What it lacks: the space bar presses only buttons among the controls drawn for it.
const pressedBySpace = ['radio', 'checkbox', 'switch', 'tab'].map((role) => `[role="${role}"]`).join();

globalThis.document?.addEventListener('keydown', (event) => {
  const { target, key, repeat } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(pressedBySpace)) return;
  event.preventDefault(); // it would scroll the page
  if (!repeat) target.click();
});

export {};
