import { useModalsStateDataQuery } from '@/graphql/generated/modals';

/** The record of all modals; nothing in it is open before it is there. */
export const useModalsState = () => useModalsStateDataQuery().data?.Modals;
