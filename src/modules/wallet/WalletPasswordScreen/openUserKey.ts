import { hashPassword } from '@/services/vaultKeys/hashPassword';
import { decryptKey, WRONG_PASSWORD } from '@/services/vaultKeys/keyEncryption';

export const isWrongPassword = (error: unknown) => error instanceof Error && error.message === WRONG_PASSWORD;

/** The vault's main key, and the hashed password that opens it. Older vaults took the password without any blanks. */
export async function openUserKey(encryptedKey: string, typedPassword: string, clientSecret: string) {
  const open = async (password: string) => {
    const hashedPassword = hashPassword(password, clientSecret);
    return { hashedPassword, privateKey: await decryptKey(hashedPassword, encryptedKey) };
  };
  const password = typedPassword.trim();
  const withoutBlanks = password.replace(/\s/g, '');
  return open(password).catch((error) => {
    if (isWrongPassword(error) && withoutBlanks !== password) return open(withoutBlanks);
    throw error;
  });
}
