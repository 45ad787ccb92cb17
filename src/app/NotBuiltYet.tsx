import { useRoute } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { Page } from '@kit/Page';
import { Typography } from '@kit/Typography';

/** Stands in for a feature that isn't there yet. */
export function NotBuiltYet() {
  const { name } = useRoute();
  return (
    <Page justifyContent="center" windowHorizontalInset>
      <Typography.Header4 textAlign="center">{name}</Typography.Header4>
      <Typography.Body textAlign="center">
        <FormattedMessage id="Zi9ho1" defaultMessage="This part of the app is on its way." />
      </Typography.Body>
    </Page>
  );
}
