/*
 * Places the shared SparklingCard drawing in a scene with a disc.
 */
import { SparklingCard } from './pieces/SparklingCard';
import { scene } from './scene';

export const FancyOrderCardIcon = scene({ id: 'sparkle-card', disc: [96, 96] }, <SparklingCard />);
