import { flattenMessages } from './flattenMessages';
import { mergeObjects, messagesMap } from './messagesMap';

test('groups and lists become dotted keys', () => {
  expect(flattenMessages({ loading: 'x', items: ['a', 'b'] }, 'app')).toEqual({
    'app.loading': 'x',
    'app.items.0': 'a',
    'app.items.1': 'b',
  });
  expect(flattenMessages(undefined)).toEqual({});
});

test('an empty translation leaves the text below it, a blank one does not', () => {
  expect(mergeObjects({ a: 'A', b: 'B' }, { a: '', b: ' ', c: '' })).toEqual({ a: 'A', b: ' ' });
});

test('there is a table for each language, and only German has the German base', () => {
  expect(Object.keys(messagesMap)).toEqual(['en', 'de', 'es', 'fr', 'vi']);
  expect(messagesMap.de?.['app.loading']).not.toBe(messagesMap.en?.['app.loading']);
  expect(messagesMap.vi?.['app.loading']).toBe(messagesMap.en?.['app.loading']);
});
