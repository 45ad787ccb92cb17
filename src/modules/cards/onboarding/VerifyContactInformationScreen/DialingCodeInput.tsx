import { useMemo, useState } from 'react';
import { useIntl } from 'react-intl';
import { type Countries, countries } from '@corvane/constants/countries';
import { countryDialingCodes, toPhoneCode } from '@corvane/constants/countryDialingCodes';
import { type Country, CountrySelectionModal } from '@kit/CountrySelectionModal';
import { PickerField } from '@kit/PickerField';
import { countryMessages } from '@/i18n/countryMessages';

type DialingCodeInputProps = { value: string; error?: string; onChange: (phoneCode: string) => void };

/** Shows a dialling code, and opens the list of countries to choose another. */
export function DialingCodeInput({ value, error, onChange }: DialingCodeInputProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<Country>();
  const options = useMemo(
    () =>
      countries.flatMap((country) => {
        const dialingCode = countryDialingCodes[country];
        if (!dialingCode) return [];
        const label = `${formatMessage(countryMessages[country])} (+${dialingCode})`;
        return [{ value: country, label, phoneCode: toPhoneCode(dialingCode) }];
      }),
    [formatMessage],
  );
  // Several countries can share a code: then only the customer knows which one is meant.
  const candidates = options.filter(({ phoneCode }) => phoneCode === value);
  const selected =
    candidates.length > 1 ? candidates.find((country) => country.value === chosen?.value) : candidates[0];
  return (
    <>
      <PickerField
        accessibilityLabel={formatMessage({ id: 'H36vgV', defaultMessage: 'Country code' })}
        value={value}
        error={Boolean(error)}
        shouldShowErrorText={false}
        textAlign="center"
        withoutValidationIcon
        onPress={() => setIsOpen(true)}
      />
      <CountrySelectionModal
        modalIsOpen={isOpen}
        closeModal={() => setIsOpen(false)}
        selectedCountriesList={options}
        preferredCountriesList={['DE']}
        selectedCountryValue={selected?.value}
        onCountrySelected={(country) => {
          setChosen(country);
          onChange(toPhoneCode(countryDialingCodes[country.value as Countries]));
        }}
        searchCountryPlaceholder={formatMessage({ id: 'vONi+O', defaultMessage: 'Country' })}
        cancelButtonText={formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
      />
    </>
  );
}
