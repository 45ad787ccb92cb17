import { View } from 'react-native';
import { OPEN_HEIGHT, Sheet } from './BottomSheetModal/Sheet';
import { CountrySearch } from './CountrySelectionModal/CountrySearch';
import { Colors } from './tokens/Colors';

/** `value` is the country's code, `label` its name. */
export type Country = { label: string; value: string };

export type CountryChoice = {
  selectedCountriesList: readonly Country[];
  /** Codes of the countries that come first, in this order. */
  preferredCountriesList?: readonly string[];
  onCountrySelected: (country: Country) => void;
  cancelButtonText: string;
  searchCountryPlaceholder: string;
};

type CountrySelectionModalProps = CountryChoice & {
  modalIsOpen: boolean;
  closeModal: () => void;
  /** The chosen country's name or code. */
  selectedCountryValue?: string;
};

/** A sheet of countries to search and choose from. */
export const CountrySelectionModal = ({ modalIsOpen, closeModal, ...choice }: CountrySelectionModalProps) => (
  <Sheet height={modalIsOpen ? OPEN_HEIGHT : null} onClosed={closeModal}>
    <View
      style={{
        flex: 1,
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        overflow: 'hidden',
        backgroundColor: Colors.get('whitestWhite'),
        boxShadow: `0px 0px 24px ${Colors.getWithAlpha('black', 0.12)}`,
      }}
    >
      <CountrySearch {...choice} onClose={closeModal} />
    </View>
  </Sheet>
);
