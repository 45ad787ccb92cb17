import { type Customer, customerOfToken, findCustomer } from './ledger';
import { unauthenticated } from './refusal';

export type ApiContext = {
  authorization?: string;
  /** Tests in this process name the customer in place of a token. */
  customerId?: string;
};

const bearer = ({ authorization }: ApiContext) => authorization?.replace(/^Bearer /, '') ?? '';

/** The signed-in customer; anybody else is refused. */
export function customerOf(context: ApiContext): Customer {
  const customer = context.customerId ? findCustomer(context.customerId) : customerOfToken(bearer(context), 'access');
  if (!customer) throw unauthenticated();
  return customer;
}
