import type { ApolloClient } from '@apollo/client';
import { initialModals, MODALS_STATE } from '@/services/clientState/modals';
import { useBottomSheetActionsContext } from './useBottomSheetActionsModal';
import { useGenericModalContext } from './useGenericModal';

/** Closes every app-wide modal and sheet, and forgets what it showed. */
export function closeModals(client: ApolloClient) {
  client.writeQuery({ query: MODALS_STATE, data: initialModals });
  useBottomSheetActionsContext.setState(useBottomSheetActionsContext.getInitialState(), true);
  useGenericModalContext.setState(useGenericModalContext.getInitialState(), true);
}
