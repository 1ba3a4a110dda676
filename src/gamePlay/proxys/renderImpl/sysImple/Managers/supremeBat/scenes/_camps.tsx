/*
 * Draws a camp's sign as six pictures stacked in one box, named '0' to '5' by their place in
 * signs, beside a ViewSwitcher.
 */
import { ViewSwitcher } from '#classes';
import { place } from '#kit';

const signs = ['camp-0', 'camp-1', 'camp-2', 'camp-3', 'camp-4', 'camp-5'] as const;

/** The sign of a camp, by its number. */
export const CampSign = ({ x, y, side }: { x: number; y: number; side: number }) => (
  <box var="campBox" {...place(x, y, side, side)} mouseEnabled>
    <ViewSwitcher />
    {signs.map((skin, i) => (
      <picture name={`${i}`} skin={skin} width={side} height={side} />
    ))}
  </box>
);
