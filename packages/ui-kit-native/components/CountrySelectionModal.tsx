import { Modal, View } from 'react-native';
import { CountrySearch } from './CountrySelectionModal/CountrySearch';
import { getStatusBarHeight } from './Page/getStatusBarHeight';
import { ThemeProvider } from './theme/ThemeProvider';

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
  <Modal transparent statusBarTranslucent visible={modalIsOpen} animationType="slide" onRequestClose={closeModal}>
    <ThemeProvider>
      <View
        style={{
          flex: 1,
          marginTop: getStatusBarHeight(),
          borderTopLeftRadius: 16,
          borderTopRightRadius: 16,
          overflow: 'hidden',
          backgroundColor: '#ffffff',
        }}
      >
        <CountrySearch {...choice} onClose={closeModal} />
      </View>
    </ThemeProvider>
  </Modal>
);
