import { TextInput } from 'react-native';

/** Unseen: the phone's password manager keeps the password beside it under this name. */
export const NameForPassword = ({ name }: { name: string }) => (
  <TextInput
    value={name}
    readOnly
    aria-hidden
    tabIndex={-1}
    textContentType="username"
    autoComplete="username"
    style={{ position: 'absolute', width: 1, height: 1, opacity: 0 }}
  />
);
