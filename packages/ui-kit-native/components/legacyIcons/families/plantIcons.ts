import { PlantAutumnIcon } from '../PlantAutumnIcon';
import { PlantSpringIcon } from '../PlantSpringIcon';

export const plantIcons = { PlantAutumnIcon, PlantSpringIcon };
