// What the app expects under the addresses of the web client, the academy and the card details.
import { createServer, type ServerResponse } from 'node:http';
import { page, picture, posts } from './academy';
import { flag } from './flags';

/** Stands in for the banking partner's script that shows a card's secret numbers. */
const cardPlugin = `window.StrigaUXPlugin = {
  create: () => ({
    requestConsent: async () => ({ challengeId: 'card-consent' }),
    render: (kind, { targetId }) => {
      const texts = { card: '4929 1234 5678 4821', cvv: '307', pin: '5184' };
      document.getElementById(targetId).textContent = texts[kind] ?? '';
    },
  }),
};`;

type Page = { type: string; body: string } | undefined;
const found = (type: string, body: string | undefined): Page => (body === undefined ? undefined : { type, body });

const routes: [RegExp, (name: string) => Page][] = [
  [/^\/countryFlags\/([A-Z]{2})\.png$/i, (code) => found('image/svg+xml', flag(code.toUpperCase()))],
  [/^\/academy\/index\.json()$/, () => found('application/json', JSON.stringify(posts))],
  [/^\/academy\/posts\/(\w+)\.html$/, (id) => found('text/html; charset=utf-8', page(id))],
  [/^\/site\/pictures\/(\w+)\.svg$/, (id) => found('image/svg+xml', picture(id))],
  [/^\/cards\/plugin\.js()$/, () => found('text/javascript', cardPlugin)],
  [/^\/kyc()$/, () => found('text/html; charset=utf-8', '<h1>Identity check</h1><p>All done, you can go back.</p>')],
];

const answer = (url: string, response: ServerResponse) => {
  const path = url.split('?')[0] ?? '';
  for (const [pattern, find] of routes) {
    const match = pattern.exec(path);
    const page = match && find(match[1] ?? '');
    if (page) return response.setHeader('content-type', page.type).end(page.body);
  }
  return response.writeHead(404).end('Not found');
};

export const webServer = createServer((request, response) => {
  response.setHeader('access-control-allow-origin', '*');
  answer(request.url ?? '/', response);
});
