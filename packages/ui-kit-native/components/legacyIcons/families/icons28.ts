import { StarIcon } from '../StarIcon';

export const icons28 = { StarIcon };
