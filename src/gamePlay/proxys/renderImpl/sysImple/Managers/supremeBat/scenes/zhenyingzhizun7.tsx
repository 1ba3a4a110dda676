import { place, whole } from '#kit';
import { supremes } from './_supreme';

/** The new supremes. */
export default (
  <box width={678} height={860} ground="ink">
    <picture skin="tip" {...whole} />
    <label {...place(0, 30, 678, 60)} size="title" brush tone="title" textAlign="center" text="新一届阵营至尊" />
    {supremes(110)}
  </box>
);
