import type { Common } from './controls';
import type { SceneElement } from './element';
import { place, whole } from './place';

const [WIDTH, HEIGHT] = [678, 226];
const SEAL = 68;
const MIDDLE = (HEIGHT - SEAL) / 2;
/** The card leaves this much to the next one. */
const GAP = 14;
const line = { x: 30, width: 10 } as const;

interface TierProps {
  /** Runtime class: a `TierBox`. */
  as: (props: Common) => SceneElement;
  /** Of a thing, 132 x 180. */
  cell: SceneElement;
}

/** A tier of things on the line that leads to the next one: a cell for lists of `Tier`s. */
export const TierRow = ({ as: Cell, cell }: TierProps): SceneElement => (
  <Cell width={WIDTH} height={HEIGHT}>
    <label name="upDi" bgColor="#D5C9A6" {...line} y={0} height={MIDDLE} />
    <label name="up" bgColor="#2CB48B" {...line} y={0} height={MIDDLE} />
    <label name="downDi" bgColor="#D5C9A6" {...line} y={MIDDLE + SEAL} height={MIDDLE} />
    <label name="down" bgColor="#2CB48B" {...line} y={MIDDLE + SEAL} height={MIDDLE} />
    <picture skin="ring-white" {...place(1, MIDDLE, SEAL, SEAL)} />
    <label name="labCeng" {...place(1, MIDDLE, SEAL, SEAL)} size="head" bold tone="soft" textAlign="center" />
    <picture name="imgOpen" skin="btn-round" {...place(1, MIDDLE, SEAL, SEAL)} />
    <label
      name="labCeng2"
      {...place(1, MIDDLE, SEAL, SEAL)}
      size="head"
      bold
      ground="ink"
      tone="gilt"
      textAlign="center"
    />
    <label
      name="labNum"
      {...place(-8, MIDDLE + SEAL + 2, 86, 26)}
      size="note"
      bold
      textAlign="center"
      bgColor="#F7F0D6"
    />
    <picture skin="card" {...place(86, 0, WIDTH - 86, HEIGHT - GAP)} />
    <list name="list" cell={cell} {...place(100, 14, 564, 180)} columns={4} gapX={12} />
    <box name="boxLock" {...place(86, 76, WIDTH - 86, 56)} ground="ink" mouseEnabled>
      <picture skin="plate" {...whole} />
      <picture skin="lock" {...place(104, 10, 36, 36)} />
      <label name="labLock" {...place(150, 0, 400, 56)} bold />
    </box>
  </Cell>
);
