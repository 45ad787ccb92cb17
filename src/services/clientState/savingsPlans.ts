import { GetSavingsPlansDocument } from '@/graphql/generated/prices';

/** Asked again, from the network, after a plan was made, changed or deleted. */
export const SAVINGS_PLANS_QUERY = GetSavingsPlansDocument;
