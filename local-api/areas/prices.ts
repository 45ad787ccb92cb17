import { randomUUID } from 'node:crypto';
import type { CurrencyPair } from '@corvane/constants/api';
import type { UpdateSavingsPlanInput } from '@/graphql/generated/inputs';
import { clock } from '../clock';
import { type Area, signedIn } from '../context';
import type { Customer, PriceAlert } from '../ledger';
import { DAY, priceAt, quoteOf } from '../quotes';
import { refusal } from '../refusal';

const QUOTE_INTERVAL = 5000;

const quote = (pair: CurrencyPair) => ({ id: randomUUID(), pair, quotedAt: clock.iso(), ...quoteOf(pair) });

async function* quotes(pair: CurrencyPair) {
  for (;;) {
    yield quote(pair);
    await new Promise((resolve) => setTimeout(resolve, QUOTE_INTERVAL).unref());
  }
}

/** Length and number of points of each price chart. */
const presets = { DAY: [DAY, 96], WEEK: [7 * DAY, 168], MONTH: [30 * DAY, 180], YEAR: [365 * DAY, 365] } as const;

const config = {
  USER_PRICE_ALERT_MAX_COUNT: 10,
  USER_PRICE_ALERT_LOWER_BOUNDARY: 100,
  USER_PRICE_ALERT_UPPER_BOUNDARY: 1_000_000,
};

const enabledAlerts = (customer: Customer, currency?: string) =>
  customer.priceAlerts.filter((alert) => alert.status === 'enabled' && (!currency || alert.currency === currency));

const MINIMUM_PLAN_CENTS = 2000;
const checkPlan = ({ amount, nextExecutionTimestamp }: UpdateSavingsPlanInput) => {
  const cents = amount ?? MINIMUM_PLAN_CENTS;
  if (!Number.isInteger(cents) || cents < MINIMUM_PLAN_CENTS || cents > 1e8)
    throw refusal('SAVINGS_PLAN.INVALID_AMOUNT', 'The amount must be at least 20 euros.');
  if ((nextExecutionTimestamp ?? Infinity) < clock.now() - DAY)
    throw refusal('SAVINGS_PLAN.INVALID_DATE', 'The start date lies in the past.');
};
const planOf = (customer: Customer, id: string) => {
  const plan = customer.savingsPlans.find((candidate) => candidate.id === id);
  if (!plan) throw refusal('SAVINGS_PLAN.NOT_FOUND', 'This savings plan was not found.');
  return plan;
};

export const prices = {
  Query: {
    getLastQuote: (_root, { pair }) => quote(pair),
    getHistoricalPricesData: (_root, { input }) => {
      const [length, count] = presets[input.preset];
      return Array.from({ length: count + 1 }, (_, index) => {
        const t = clock.now() - length + (index * length) / count;
        return { t, p: Number(priceAt(input.currency, t).toFixed(2)) };
      });
    },
    getUserPriceAlerts: signedIn((customer, { input }) =>
      customer.priceAlerts.filter(
        ({ status, currency }) =>
          (!input.status || status === input.status) && (!input.currency || currency === input.currency),
      ),
    ),
    getPriceAlertsConfig: () => config,
    savingsPlans: signedIn(({ id, savingsPlans }) =>
      savingsPlans.length
        ? savingsPlans.map((plan) => ({ ...plan, sourceCurrency: 'EUR', owner: id, isActive: plan.isEnable }))
        : null,
    ),
  },
  Mutation: {
    addUserPriceAlert: signedIn((customer, { input }) => {
      const { currency, value } = input;
      if (currency !== 'BTC' && currency !== 'ETH')
        throw refusal('PRICE_ALERTS.INVALID_CURRENCY', 'There are no alerts for this currency.');
      if (!(value >= config.USER_PRICE_ALERT_LOWER_BOUNDARY && value <= config.USER_PRICE_ALERT_UPPER_BOUNDARY))
        throw refusal('PRICE_ALERTS.INVALID_VALUE', 'This value is out of range.');
      if (enabledAlerts(customer, currency).length >= config.USER_PRICE_ALERT_MAX_COUNT)
        throw refusal('PRICE_ALERTS.TOO_MANY', 'You have reached the maximum of price alerts.');
      const alert: PriceAlert = {
        id: randomUUID(),
        currency,
        value,
        triggerType: value > priceAt(currency) ? 'above' : 'below',
        status: 'enabled',
        createdAt: clock.iso(),
      };
      customer.priceAlerts = [alert, ...customer.priceAlerts];
      return { ...alert, userId: customer.id };
    }),
    removeUserPriceAlert: signedIn((customer, { input }) => {
      customer.priceAlerts = customer.priceAlerts.filter(({ id }) => !input.ids.includes(id));
      return true;
    }),
    createSavingsPlan: signedIn((customer, { input }) => {
      checkPlan(input);
      if (customer.savingsPlans.some((plan) => plan.destinationCurrency === input.destinationCurrency))
        throw refusal('SAVINGS_PLAN.ALREADY_EXISTS', 'You already have a savings plan for this currency.');
      const plan = {
        ...input,
        id: randomUUID(),
        isEnable: input.isEnable ?? true,
        lastExecutionTimestamp: null,
        lastError: null,
      };
      customer.savingsPlans = [...customer.savingsPlans, plan];
      return plan;
    }),
    updateSavingsPlan: signedIn((customer, args) => {
      const plan = planOf(customer, args.savingsPlanId);
      checkPlan(args.input);
      const changes = Object.entries(args.input).filter(([, value]) => value !== null);
      return Object.assign(plan, Object.fromEntries(changes), { lastError: null });
    }),
    deleteSavingsPlan: signedIn((customer, { savingsPlanId }) => {
      const plan = planOf(customer, savingsPlanId);
      customer.savingsPlans = customer.savingsPlans.filter((candidate) => candidate !== plan);
      return plan;
    }),
  },
  Subscription: {
    quoteChanged: {
      subscribe: (_root, { pair }) => quotes(pair ?? 'BTCEUR'),
      resolve: (update: unknown) => update,
    },
  },
} satisfies Area;
