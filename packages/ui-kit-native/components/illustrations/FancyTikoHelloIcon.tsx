/*
 * Shows the same greeting as FancyHelloIcon, with isOnWhite set.
 */
import { TikoGreeting } from './pieces/TikoGreeting';
import { scene } from './scene';

export const FancyTikoHelloIcon = scene({ id: 'tiko/hello', isOnWhite: true }, <TikoGreeting />);
