import { View } from 'react-native';
import { Checkbox, CheckBoxSize } from '@kit/Checkbox';
import { openUrl } from '@kit/openUrl';
import { Typography } from '@kit/Typography';

type CheckboxWithLinkProps = {
  text: string;
  linkText: string;
  docUrl: string;
  checked: boolean;
  onAccept: (isAccepted: boolean) => void;
};

/** The consent to a document, which the link opens. */
export const CheckboxWithLink = ({ text, linkText, docUrl, checked, onAccept }: CheckboxWithLinkProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
    <Checkbox
      size={CheckBoxSize.xlarge}
      checked={checked}
      accessibilityLabel={`${text} ${linkText}`}
      onPress={() => onAccept(!checked)}
    />
    <View style={{ flex: 1 }}>
      <Typography.SmallBody lineHeight={20}>
        {text}{' '}
        <Typography.SmallBody
          role="link"
          foreground="primaryGreen"
          fontWeight="bold"
          textDecorationLine="underline"
          onPress={() => openUrl(docUrl)}
        >
          {linkText}
        </Typography.SmallBody>
      </Typography.SmallBody>
    </View>
  </View>
);
