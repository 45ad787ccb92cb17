import { Button } from '@kit/Button';
import { LinearLayout } from '@kit/LinearLayout';
import { TextInput } from '@kit/TextInput';
import { useIsRedesign } from '@kit/theme/RedesignContext';
import { useNotifications } from '@/services/notifications/useNotifications';
import { LibraryPage } from '../LibraryPage';

type Notifications = ReturnType<typeof useNotifications>;

const shortDescription = 'With description text';
const actions = [
  {
    key: 'info',
    operation: 'info',
    message: 'This is an info snackbar',
    description: shortDescription,
    background: { redesign: 'primaryBlack', earlier: 'secondaryAccent' },
  },
  {
    key: 'error',
    operation: 'error',
    message: 'This is an error snackbar',
    description: shortDescription,
    background: { redesign: 'error', earlier: 'warningRed' },
  },
  {
    key: 'warning',
    operation: 'warning',
    message: 'This is a warning snackbar',
    description: shortDescription,
    background: { redesign: 'warning', earlier: 'warningRed' },
  },
  {
    key: 'success',
    operation: 'success',
    message: 'This is a success snackbar',
    description: shortDescription,
    background: { redesign: 'success', earlier: 'successGreen' },
  },
  {
    key: 'successV2',
    operation: 'successV2',
    message: 'No icon and different green color',
    description: shortDescription,
    background: { redesign: 'darkGreen', earlier: 'successGreen' },
  },
  {
    key: 'long',
    operation: 'info',
    message: 'This is a very very very very long long long long info snackbar',
    description:
      'With a description that is also long to match! In fact this snackbar has several sentences of accompanying text that forces text to break onto multiple lines.',
    background: { redesign: 'primaryAccent', earlier: 'primaryAccent' },
  },
] as const;

const capitalize = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);

export function TestSnackbarButtons(notifications: Notifications) {
  const design = useIsRedesign() ? 'redesign' : 'earlier';
  return (
    <LinearLayout direction="column" gap={8}>
      {actions.flatMap(({ key, operation, message, description, background }) => {
        const show = notifications[operation];
        const look = { size: 'S', background: background[design] } as const;
        return [
          <Button key={key} {...look} onPress={() => show(message)}>
            {`${capitalize(key)} Snackbar`}
          </Button>,
          <Button key={`${key} described`} {...look} onPress={() => show(message, { description })}>
            {`${capitalize(key)} Snackbar w/ Description`}
          </Button>,
        ];
      })}
    </LinearLayout>
  );
}

export const SnackbarDemo = () => (
  <LibraryPage title="Snackbar">
    <LinearLayout direction="column" gap={16}>
      <TestSnackbarButtons {...useNotifications()} />
      <TextInput label="Text Input to test Android bottom snackbar with keyboard" />
    </LinearLayout>
  </LibraryPage>
);
