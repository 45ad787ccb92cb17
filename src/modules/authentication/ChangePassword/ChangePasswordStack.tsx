import { useState } from 'react';
import { createStack } from '@/services/navigation/createStack';
import type { ChangePasswordStackParams } from '../routes';
import { CurrentPassword } from './CurrentPassword';
import { NewPassword } from './NewPassword';
import { CurrentPasswordContext } from './useCurrentPassword';

const Stack = createStack<ChangePasswordStackParams>({ CurrentPassword, NewPassword });

export function ChangePasswordStack() {
  return (
    <CurrentPasswordContext.Provider value={useState('')}>
      <Stack />
    </CurrentPasswordContext.Provider>
  );
}
