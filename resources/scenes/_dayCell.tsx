import type { Common, SceneElement } from '#kit';
import { ItemBox, RedDot, whole } from '#kit';

interface DayCellProps extends Common {
  as: (props: Common) => SceneElement;
  /** Words across the gift, by their names: one shows at a time. */
  states: Readonly<Record<string, string>>;
}

const head = { left: 6, right: 6, top: 6, height: 32 };
const words = { y: 7, height: 30, size: 'second', bold: true, color: '#FFFFFF' } as const;

/** One of many days, with its gift: five stand in a row. */
export const DayCell = ({ as: Cell, states, ...props }: DayCellProps) => (
  <Cell width={126} height={150} mouseEnabled {...props}>
    <picture skin="card" {...whole} />
    <label bgColor="#304C6C" {...head} text="" />
    <label name="imgMask" bgColor="#FFD16D" {...head} text="" visible={false} />
    <label name="dayText" x={14} width={98} {...words} textAlign="center" text="第　 天" />
    <label name="day" x={38} width={50} {...words} textAlign="center" text="01" />
    <ItemBox name="ctn" side={96} centerX={0} y={44} />
    {Object.entries(states).map(([name, text]) => (
      <box name={name} left={6} right={6} y={74} height={34} ground="ink" mouseThrough visible={false}>
        <label bgColor="#101425" alpha={0.8} {...whole} text="" />
        <label {...whole} size="second" bold textAlign="center" text={text} />
      </box>
    ))}
    <RedDot name="tip" />
  </Cell>
);
