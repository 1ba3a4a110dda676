import type { Common } from '#kit';
import { Cost } from '#kit';

/** What a step costs: an item and game money. */
export const StepCosts = (props: Common) => (
  <box var="boxCost" width={678} height={40} {...props}>
    <Cost var="boxCost1" x={130} y={0} width={200} />
    <Cost var="boxCost2" x={370} y={0} width={200} />
  </box>
);
