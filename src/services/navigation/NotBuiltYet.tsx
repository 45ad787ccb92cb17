import { FormattedMessage } from 'react-intl';
import { Page } from '@kit/Page';
import { Typography } from '@kit/Typography';

/** Stands in for a feature that isn't there yet. */
export const NotBuiltYet = () => (
  <Page justifyContent="center" windowHorizontalInset>
    <Typography.Body textAlign="center">
      <FormattedMessage id="Zi9ho1" defaultMessage="This part of the app is on its way." />
    </Typography.Body>
  </Page>
);
