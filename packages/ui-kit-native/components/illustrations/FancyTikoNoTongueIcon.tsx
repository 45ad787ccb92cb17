import { shutMouth, TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

export const FancyTikoNoTongueIcon = scene(
  { id: 'tiko/no-tongue', isOnWhite: true },
  <TikoPortrait mouth={shutMouth} />,
);
