import { MoneyBag } from './pieces/MoneyBag';
import { scene } from './scene';

export const FancyZeroDataTopUpIcon = scene({ id: 'zero-data-top-up', disc: [96, 96] }, <MoneyBag />);
