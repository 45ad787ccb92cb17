import { ApolloClient, gql, InMemoryCache } from '@apollo/client';
import { waitFor } from '@testing-library/react-native';
import { createWebsocketLink, onReconnect } from './websocketLink';

/** Accepts every connection and notes what it hears on each. */
class WebSocketStandIn {
  static readonly OPEN = 1;
  static readonly CLOSING = 2;
  static heard: string[][] = [];
  readyState = WebSocketStandIn.OPEN;
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  private readonly messages: string[] = [];

  constructor() {
    WebSocketStandIn.heard.push(this.messages);
    setTimeout(() => this.onopen?.());
  }
  send(text: string) {
    const { type, payload } = JSON.parse(text);
    this.messages.push(payload?.Authorization ?? payload?.operationName ?? type);
    if (type === 'connection_init') this.onmessage?.({ data: JSON.stringify({ type: 'connection_ack' }) });
  }
  close() {
    this.readyState = WebSocketStandIn.CLOSING;
  }
}

const realWebSocket = globalThis.WebSocket;
beforeEach(() => Object.assign(globalThis, { WebSocket: WebSocketStandIn }));
afterEach(() => Object.assign(globalThis, { WebSocket: realWebSocket }));

test('subscriptions share a connection until the tokens are fresh', async () => {
  let Authorization = 'Bearer old';
  const link = createWebsocketLink('ws://localhost', async () => ({ Authorization }));
  const client = new ApolloClient({ cache: new InMemoryCache(), link, devtools: { enabled: false } });
  const subscribe = (name: string) =>
    client
      .subscribe({ query: gql(`subscription ${name} { news }`), context: { headers: { Authorization } } })
      .subscribe();
  const { heard } = WebSocketStandIn;
  const reconnected = jest.fn();
  const stopWaiting = onReconnect(reconnected);

  const subscriptions = [subscribe('prices')];
  await waitFor(() => expect(heard).toEqual([['Bearer old', 'prices']]));
  subscriptions.push(subscribe('cards'));
  await waitFor(() => expect(heard).toEqual([['Bearer old', 'prices', 'cards']]));

  expect(reconnected).not.toHaveBeenCalled();

  Authorization = 'Bearer fresh';
  subscriptions.push(subscribe('payment'));
  await waitFor(() => expect(heard[1]).toHaveLength(4));
  expect(heard[1]?.[0]).toBe('Bearer fresh');
  expect(heard[1]?.slice(1).sort()).toEqual(['cards', 'payment', 'prices']);
  expect(reconnected).toHaveBeenCalledTimes(1);
  stopWaiting();
  for (const subscription of subscriptions) subscription.unsubscribe();
});
