import { createContext, useContext } from 'react';

/** In memory only, between the two steps: route parameters can end up in reports. */
export const CurrentPasswordContext = createContext<[string, (password: string) => void]>(['', () => {}]);

export const useCurrentPassword = () => useContext(CurrentPasswordContext);
