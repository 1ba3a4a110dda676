import { place, whole } from '#kit';
import { supremes } from './_supreme';

/** The new supremes. */
export default (
  <box width={678} height={860} ground="ink">
    <picture skin="ui/arena/summit.webp" {...whole} />
    <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} />
    <label
      {...place(0, 30, 678, 60)}
      size="ribbon"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
      text="新一届阵营至尊"
    />
    {supremes(110)}
  </box>
);
