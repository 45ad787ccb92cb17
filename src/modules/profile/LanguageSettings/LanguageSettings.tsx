import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { ListItem } from '@kit/ListItem';
import { Radio, RadioButtonSize } from '@kit/Radio';
import { useLocaleStateQuery, useUpdateLocaleStateProtectedMutation } from '@/graphql/generated/locale';
import { languageNames } from '@/i18n/languageNames';
import { SettingsPage } from '../components/SettingsPage';

const languages = Object.keys(languageNames) as (keyof typeof languageNames)[];

export function LanguageSettings() {
  const { formatMessage } = useIntl();
  const { data } = useLocaleStateQuery();
  const [updateLocale] = useUpdateLocaleStateProtectedMutation();
  const current = data?.Locale.locale?.toLowerCase() ?? 'en';
  const title = languageNames[current as keyof typeof languageNames] ?? languageNames.en;
  return (
    <SettingsPage title={formatMessage(title)} topSpacing={12}>
      <View role="radiogroup" style={{ gap: 4 }}>
        {languages.map((locale) => {
          const name = formatMessage(languageNames[locale]);
          return (
            <ListItem
              key={locale}
              compact
              title={name}
              titleRight={
                <Radio
                  size={RadioButtonSize.medium}
                  accessibilityLabel={name}
                  checked={locale === current}
                  onPress={() => updateLocale({ variables: { locale } })}
                />
              }
            />
          );
        })}
      </View>
    </SettingsPage>
  );
}
