import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const SecuritySettingsIcon = themedIcon({
  Old: ({ color }) => (
    <Lines
      color={color}
      d="M10 14v-4a6 6 0 0 1 12 0v4M8.5 14h15A2.5 2.5 0 0 1 26 16.5v9a2.5 2.5 0 0 1-2.5 2.5h-15A2.5 2.5 0 0 1 6 25.5v-9A2.5 2.5 0 0 1 8.5 14zM17.6 19.6a1.6 1.6 0 1 1-3.2 0a1.6 1.6 0 1 1 3.2 0M16 21.2v2.8"
    />
  ),
  Current: ({ color }) => (
    <Lines
      color={color}
      d="M16 3l11 4v8.5c0 6.5-4.5 11.3-11 13.5-6.5-2.2-11-7-11-13.5V7zM13 14.2v-1.7a3 3 0 0 1 6 0v1.7M11.5 14.2h9v7h-9zM16 17.6v.1"
    />
  ),
});
