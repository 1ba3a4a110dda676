import type { Common } from '#kit';
import { Overlay, Ribbon } from '#kit';

/** Something shines: a tap goes on. */
export const Gained = ({ title, children }: { title: string; children?: Common['children'] }) => (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <picture skin="band" left={0} right={0} centerY={0} height={520} />
    <picture skin="burst" centerX={0} centerY={20} />
    <Ribbon text={title} centerY={-250} />
    {children}
    <label
      centerX={0}
      centerY={220}
      width={400}
      height={30}
      size="second"
      outline="dark"
      textAlign="center"
      text="点击任意处继续"
    />
  </Overlay>
);
