import { CopyToClipholderIcon } from '../CopyToClipholderIcon';

export const icons20 = { CopyToClipholderIcon };
