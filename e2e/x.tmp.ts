import { openApp, openBrowser, openRoute } from './browser';
const pages =
  'Appbar Autocomplete Banner Button Card DateInput GridSystem Header Icons IconButtons InfoBox SelectableBox Label List TavoChart Paper PieChart Progress Select Slider Snackbar StackedAreaChart Swipeable Switches TextInput Typography'.split(
    ' ',
  );
(async () => {
  const { browser, context } = await openBrowser();
  const page = await openApp(context);
  const grow = () =>
    page.evaluate(() => {
      for (const element of document.querySelectorAll<HTMLElement>('#root *')) {
        if (element.dataset.grown) continue;
        const hasText = [...element.childNodes].some((node) => node.nodeType === 3) || element.tagName === 'INPUT';
        if (!hasText) continue;
        const style = getComputedStyle(element);
        const [size, line] = [parseFloat(style.fontSize), parseFloat(style.lineHeight)];
        element.dataset.grown = '1';
        element.style.fontSize = `${size * 1.4}px`;
        if (line) element.style.lineHeight = `${line * 1.4}px`;
      }
    });
  for (const name of pages) {
    await openRoute(page, `Unauthenticated/UserInterfaceLibrary/${name}`);
    await page.waitForTimeout(name.includes('Chart') ? 2500 : 900);
    await page.screenshot({ path: `/tmp/t-${name}-a.png` });
    await grow();
    await page.waitForTimeout(200);
    await page.screenshot({ path: `/tmp/t-${name}-b.png` });
  }
  await browser.close();
})();
