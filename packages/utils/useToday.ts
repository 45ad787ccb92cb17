import { format } from 'date-fns/format';
import { useState } from 'react';

/** The day on which the page was opened, "23-12-2026". */
export const useToday = () => useState(() => format(new Date(), 'dd-MM-yyyy'))[0];
