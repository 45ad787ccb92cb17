/*
 * Draws the shared TikoPortrait and then TikoGlasses, so the glasses lie on top.
 */
import { TikoGlasses } from './pieces/TikoGlasses';
import { TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

export const FancyTikoNerdyIcon = scene(
  { id: 'tiko/nerdy', isOnWhite: true },
  <>
    <TikoPortrait />
    <TikoGlasses />
  </>,
);
