import { MoneyBag } from './pieces/MoneyBag';
import { scene } from './scene';

export const FancyTopUpIcon = scene({ id: 'zero-data-top-up', disc: [96, 96] }, <MoneyBag />);
