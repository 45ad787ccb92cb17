import { useState } from 'react';
import { createStack } from '@/services/navigation/createStack';
import type { ChangePasswordStackParams } from '../routes';
import { CurrentPassword } from './CurrentPassword';
import { NewPassword } from './NewPassword';
import { CurrentPasswordContext } from './useCurrentPassword';

const Stack = createStack<ChangePasswordStackParams>();

export function ChangePasswordStack() {
  return (
    <CurrentPasswordContext.Provider value={useState('')}>
      <Stack.Navigator>
        <Stack.Screen name="CurrentPassword" component={CurrentPassword} />
        <Stack.Screen name="NewPassword" component={NewPassword} />
      </Stack.Navigator>
    </CurrentPasswordContext.Provider>
  );
}
