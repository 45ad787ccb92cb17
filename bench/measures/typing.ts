import { openApp, openBrowser, openRoute } from '../../e2e/browser';

const TEXT = 'Sphinx of black quartz, judge my vow. '.repeat(4).trim();

/** Types as fast as a quick thumb on a phone four times slower than this machine; every field of a page shows the text. */
async function typeInto(page: string, label: string) {
  const { browser, context } = await openBrowser();
  const app = await openApp(context);
  await openRoute(app, `Unauthenticated/UserInterfaceLibrary/${page}`);
  const field = app.getByLabel(label, { exact: true });
  await field.click();
  await app.evaluate(() => {
    const times: number[] = [];
    Object.assign(globalThis, { times });
    new PerformanceObserver((list) => times.push(...list.getEntries().map(({ duration }) => duration))).observe({
      type: 'event',
      durationThreshold: 16,
    } as PerformanceObserverInit);
  });
  const session = await context.newCDPSession(app);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await field.pressSequentially(TEXT, { delay: 40 });
  const typed = await field.inputValue();
  await app.waitForTimeout(200);
  const times = await app.evaluate(() => (globalThis as unknown as { times: number[] }).times);
  await browser.close();
  const lost = typed === TEXT ? 'none' : `"${typed}" in place of "${TEXT}"`;
  return { lost, slowest: `${Math.max(16, ...times)} ms` };
}

export async function measure() {
  const text = await typeInto('TextInput', 'Default input');
  const choice = await typeInto('Autocomplete', 'Fruit');
  return {
    'characters lost in a page of fields (goal: none)': text.lost,
    'slowest key until it shows': text.slowest,
    'characters lost in a field with a list (goal: none)': choice.lost,
    'slowest key there': choice.slowest,
  };
}
