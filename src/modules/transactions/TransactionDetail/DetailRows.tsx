import { TransactionDetailField } from '@/components/TransactionDetailField';

type DetailRow = { label: string; value?: string | null; copiedMessage?: string };

type DetailRowsProps = {
  rows: DetailRow[];
  /** Something else follows, so the last row is closed by a line too. */
  hasMore?: boolean;
};

/** Labelled values one below the other; those that aren't known have no row. */
export const DetailRows = ({ rows, hasMore = false }: DetailRowsProps) =>
  rows
    .filter(({ value }) => value)
    .map(({ label, value, copiedMessage }, index, shown) => (
      <TransactionDetailField
        key={label}
        label={label}
        shouldCopy={copiedMessage !== undefined}
        intlMessage={copiedMessage}
        isLastItem={!hasMore && index === shown.length - 1}
      >
        {value}
      </TransactionDetailField>
    ));
