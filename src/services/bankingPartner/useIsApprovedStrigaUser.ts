import { useExtractStrigaUserFromContext } from './StrigaOnboardingContext';

export const useIsApprovedStrigaUser = () => useExtractStrigaUserFromContext().data?.strigaUser?.status === 'APPROVED';
