import { EtherFacets } from './pieces/moneySigns';
import { ArrivingPlane, PlaneBadge } from './pieces/PaperPlanes';
import { scene } from './scene';

export const ReceiveETHFancyIcon = scene(
  { disc: [97, 95] },
  <>
    <ArrivingPlane />
    <PlaneBadge color="#ABADB7" at="translate(78.6 51.6)">
      <EtherFacets at="scale(.76)" color="#ABADB7" />
    </PlaneBadge>
  </>,
);
