import type { Common } from './controls';
import type { SceneElement } from './element';
import { place, whole } from './place';

const WIDTH = 678;
const HEIGHT = 226;
const SEAL = 68;
const FOOT = 80;
/** The card leaves this much to the next one. */
const GAP = 14;
const line = { x: 30, width: 10 } as const;

interface TierProps {
  /** Runtime class: a `TierBox`. */
  as: (props: Common) => SceneElement;
  /** Of a thing, 132 x 180. */
  cell: SceneElement;
  /** What stands below them, 72 high. */
  foot?: Common['children'];
}

/** A tier of things on the line that leads to the next one: a cell for lists of `TierEntry`. */
export function TierRow({ as: Cell, cell, foot }: TierProps): SceneElement {
  const height = HEIGHT + (foot ? FOOT : 0);
  const middle = (height - SEAL) / 2;
  return (
    <Cell width={WIDTH} height={height}>
      <label name="upDi" bgColor="#D5C9A6" {...line} y={0} height={middle} />
      <label name="up" bgColor="#2CB48B" {...line} y={0} height={middle} />
      <label name="downDi" bgColor="#D5C9A6" {...line} y={middle + SEAL} height={middle} />
      <label name="down" bgColor="#2CB48B" {...line} y={middle + SEAL} height={middle} />
      <picture skin="ring-white" {...place(1, middle, SEAL, SEAL)} />
      <label
        name="labCeng"
        {...place(1, middle, SEAL, SEAL)}
        size="head"
        bold
        ground="ink"
        tone="soft"
        textAlign="center"
      />
      <picture name="imgOpen" skin="btn-round" {...place(1, middle, SEAL, SEAL)} />
      <label
        name="labCeng2"
        {...place(1, middle, SEAL, SEAL)}
        size="head"
        bold
        ground="ink"
        tone="gilt"
        textAlign="center"
      />
      <label
        name="labNum"
        {...place(-8, middle + SEAL + 2, 86, 26)}
        size="note"
        bold
        textAlign="center"
        bgColor="#F7F0D6"
      />
      <picture skin="card" {...place(86, 0, WIDTH - 86, height - GAP)} />
      <list name="list" cell={cell} {...place(100, 14, 564, 180)} columns={4} gapX={12} />
      {foot && (
        <box flow="row" gap={12} {...place(110, HEIGHT - GAP - 8, 544, 72)}>
          {foot}
        </box>
      )}
      <box name="boxLock" {...place(92, 158, WIDTH - 98, 40)} ground="ink" mouseEnabled>
        <label bgColor="#101425" {...whole} alpha={0.88} text="" />
        <picture skin="lock" {...place(112, 4, 32, 32)} />
        <label name="labLock" {...place(154, 0, 400, 40)} bold />
      </box>
    </Cell>
  );
}

/** Room that the way at the left of a step needs. */
export const WAY = 56;
const LAMP = 34;

interface StepWayProps {
  /** Of the row, and to the next one. */
  height: number;
  gap?: number;
}

/** The way from step to step at the left of their rows: `showStep` of #game lights its lamps. */
export function stepWay({ height, gap = 10 }: StepWayProps): readonly SceneElement[] {
  const lamp = place(8, (height - LAMP) / 2, LAMP, LAMP);
  return [
    <label bgColor="#D5C49C" {...place(23, 0, 4, height + gap)} text="" />,
    <picture name="lampAhead" skin="lamp-off" {...lamp} />,
    <picture name="lampNext" skin="lamp-hot" {...lamp} visible={false} />,
    <picture name="lampDone" skin="lamp-new" {...lamp} visible={false} />,
  ];
}

/** Says which step is the present one, and which comes next. */
export const StepWord = (props: Common): SceneElement => (
  <label
    name="labStep"
    width={90}
    height={30}
    size="second"
    bold
    textAlign={props.x === undefined ? 'right' : 'left'}
    {...props}
  />
);
