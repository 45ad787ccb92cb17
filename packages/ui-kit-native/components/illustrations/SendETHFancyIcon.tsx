import { EtherFacets } from './pieces/moneySigns';
import { LeavingPlane, PlaneBadge } from './pieces/PaperPlanes';
import { scene } from './scene';

export const SendETHFancyIcon = scene(
  { disc: [97, 95] },
  <>
    <LeavingPlane />
    <PlaneBadge color="#ABADB7" at="translate(77.6 49.6)">
      <EtherFacets at="scale(.76)" color="#ABADB7" />
    </PlaneBadge>
  </>,
);
