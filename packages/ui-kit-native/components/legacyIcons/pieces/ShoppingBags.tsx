import { Lines } from '../Lines';

/** Two shopping bags, one behind the other, in 48 by 48 units. */
export const ShoppingBags = ({ color }: { color: string }) => (
  <>
    <Lines
      color={color}
      width={2}
      d="M5.5 18h21L29 45H3zM3.6 39h24.8M11 24v-8a5 5 0 0 1 10 0v8M26.5 9h15L45 37H32M31.5 31.5h12.8M26.5 13V8a5 5 0 0 1 10 0v5"
    />
    <Lines color={color} width={3.5} d="M11 24v.1M21 24v.1" />
  </>
);
