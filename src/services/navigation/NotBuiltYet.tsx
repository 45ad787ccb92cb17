import { useNavigation } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { Typography } from '@kit/Typography';

/** Stands in for a feature that isn't there yet. */
export function NotBuiltYet() {
  const { canGoBack, getState, goBack } = useNavigation();
  const isInStack = getState()?.type === 'stack' && canGoBack();
  return (
    <Page.WithHeader onBackPress={isInStack ? goBack : undefined}>
      <Content flex={1} justifyContent="center" windowHorizontalInset>
        <Typography.Body textAlign="center">
          <FormattedMessage id="Zi9ho1" defaultMessage="This part of the app is on its way." />
        </Typography.Body>
      </Content>
    </Page.WithHeader>
  );
}
