/*
 * Places the shared TikoGreeting drawing in a scene without a disc.
 */
import { TikoGreeting } from './pieces/TikoGreeting';
import { scene } from './scene';

export const FancyHelloIcon = scene({ id: 'tiko/hello' }, <TikoGreeting />);
