import { ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import type { Skin } from '#skins';

/** Shows one camp at a time. */
export const CampIcons = ({ side, ...props }: Common & { side: number }) => (
  <box width={side} height={side} {...props}>
    <ViewSwitcher />
    {[0, 1, 2, 3, 4, 5, 6].map((camp) => (
      <picture name={`${camp}`} skin={`camp-${camp}` as Skin} width={side} height={side} />
    ))}
  </box>
);
