import { FancyMegaphoneIcon } from '../illustrations/FancyMegaphoneIcon';
import { FancyTikoSadIcon } from '../illustrations/FancyTikoSadIcon';
import { FancyWarningIcon } from '../illustrations/FancyWarningIcon';
import { AlertBlueGrayIcon } from './AlertBlueGrayIcon';
import { ArrowLeftIcon } from './ArrowLeftIcon';
import { ArrowLongLeftIcon } from './ArrowLongLeftIcon';
import { BannerAddIcon } from './BannerAddIcon';
import { ContactInfoIcon } from './ContactInfoIcon';
import { ControlIcon } from './ControlIcon';
import { CopyToClipholderIcon } from './CopyToClipholderIcon';
import { CrossIcon } from './CrossIcon';
import { EyeHiddenIcon } from './EyeHiddenIcon';
import { EyeVisibleIcon } from './EyeVisibleIcon';
import { HomeIcon } from './HomeIcon';
import { PaperPlaneIcon } from './PaperPlaneIcon';
import { PersonalInfoIcon } from './PersonalInfoIcon';
import { ReceiveCryptoIcon } from './ReceiveCryptoIcon';
import { SelectChevronDownTavoIcon } from './SelectChevronDownTavoIcon';
import { TaxInfoIcon } from './TaxInfoIcon';
import { TinyCheckboxIcon } from './TinyCheckboxIcon';
import { TradeIcon } from './TradeIcon';

// The icons and illustrations of the earlier design by family, each family in its order.

export const tinyIcons = { SelectChevronDownTavoIcon, TinyCheckboxIcon };

export const icons20 = { CopyToClipholderIcon };

export const smallIcons = {
  AlertBlueGrayIcon,
  ArrowLeftIcon,
  ControlIcon,
  CrossIcon,
  EyeHiddenIcon,
  EyeVisibleIcon,
  HomeIcon,
  PaperPlaneIcon,
  ReceiveCryptoIcon,
  TradeIcon,
};

export const mediumIcons = { PersonalInfoIcon, BannerAddIcon, ContactInfoIcon, TaxInfoIcon, ArrowLongLeftIcon };

export const fancyIllustrations = { FancyMegaphoneIcon, FancyWarningIcon, FancyTikoSadIcon };
