import type { ApolloCache } from '@apollo/client';

type Answer = { data?: { strigaUser?: object | null } | null };

/** An option for the mutations that answer with the partner's record: what they bring is merged into the known one. */
export const updateCacheTradegy = {
  update: (cache: ApolloCache, { data }: Answer) => {
    const news = data?.strigaUser;
    if (news) cache.modify({ fields: { strigaUser: (known: object | null) => ({ ...known, ...news }) } });
  },
};
