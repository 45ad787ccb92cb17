import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';
import { startOfMinute } from 'date-fns/startOfMinute';
import { sub } from 'date-fns/sub';
import { PortfolioBinning } from '@corvane/constants/api';
import type { WealthTimePeriodFilterOption } from '@corvane/constants/assets';

const lengths: Record<WealthTimePeriodFilterOption, Parameters<typeof sub>[1]> = {
  day: { days: 1 },
  week: { weeks: 1 },
  month: { months: 1 },
  year: { years: 1 },
  all: { years: 10 },
};

const binnings: Record<WealthTimePeriodFilterOption, PortfolioBinning> = {
  day: PortfolioBinning.PORTFOLIO_BINNING_HOURLY,
  week: PortfolioBinning.PORTFOLIO_BINNING_HOURLY,
  month: PortfolioBinning.PORTFOLIO_BINNING_DAILY,
  year: PortfolioBinning.PORTFOLIO_BINNING_WEEKLY,
  all: PortfolioBinning.PORTFOLIO_BINNING_WEEKLY,
};

/** The window that ends now, to the nearest five minutes. */
export function calculatePortfolioPeriodInput(period: WealthTimePeriodFilterOption) {
  const to = roundToNearestMinutes(startOfMinute(new Date()), { nearestTo: 5 });
  return { from: sub(to, lengths[period]).toISOString(), to: to.toISOString() };
}

export const calculatePortfolioBinning = (period: WealthTimePeriodFilterOption) => binnings[period];
