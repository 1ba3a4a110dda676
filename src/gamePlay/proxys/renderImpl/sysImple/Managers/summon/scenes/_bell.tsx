import type { Common } from '#kit';
import { place } from '#kit';

/** The broken bell on its chain: it swings around the chain's upper end. */
export const Bell = ({ name, ...props }: Common & { name: string }) => (
  <box var={name} {...place(85, -10, 580, 870)} anchorX={0.5} anchorY={0} {...props}>
    <picture skin="ui/zhaohuan/summonBell.webp" {...place(0, 0, 580, 870)} />
    <label {...place(254, 380, 72, 64)} size="big" brush tone="title" textAlign="center" text="太" />
    <label {...place(254, 440, 72, 64)} size="big" brush tone="title" textAlign="center" text="初" />
  </box>
);
