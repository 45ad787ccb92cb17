import type { Attestation } from './types';

export const attestation: Attestation = {
  initialize: async () => {},
  getToken: async () => 'development-attestation',
};
