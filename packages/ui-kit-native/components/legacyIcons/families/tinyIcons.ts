import { SelectChevronDownTavoIcon } from '../SelectChevronDownTavoIcon';
import { TinyCheckboxIcon } from '../TinyCheckboxIcon';
import { TinyCheckIcon } from '../TinyCheckIcon';
import { TinyDownArrow } from '../TinyDownArrow';
import { TinyInterrogationIcon } from '../TinyInterrogationIcon';
import { TinyUpArrow } from '../TinyUpArrow';

export const tinyIcons = {
  SelectChevronDownTavoIcon,
  TinyCheckIcon,
  TinyCheckboxIcon,
  TinyDownArrow,
  TinyUpArrow,
  TinyInterrogationIcon,
};
