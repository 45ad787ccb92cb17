/*
 * Places the shared PriceAlert drawing in a scene, without a badge.
 */
import { PriceAlert } from './pieces/PriceAlert';
import { scene } from './scene';

export const FancyPriceAlertIcon = scene({ id: 'price-alert', disc: [97.5, 95] }, <PriceAlert />);
