import { act } from '@testing-library/react-native';

/** Lets answers come, and what they start. Counts turns instead of time: a busy machine needs more of it for the same. */
export async function settle() {
  for (let turn = 0; turn < 10; turn++) await act(() => new Promise((resolve) => setTimeout(resolve, 1)));
}
