import { after, afterEach, before, beforeEach } from 'node:test';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { launchBrowser, newPhone, openApp } from './browser';

/** Each test of a journey's file begins on a phone of its own, on the app's first screen. */
export function onNewPhones(start: (page: Page) => void, args?: string[]) {
  let browser: Browser;
  let phone: BrowserContext;
  before(async () => {
    browser = await launchBrowser(args);
  });
  beforeEach(async () => {
    phone = await newPhone(browser);
    start(await openApp(phone));
  });
  afterEach(() => phone.close());
  after(() => browser.close());
}
