import { Column } from '#kit';
import itemCell from '#scenes/itemCell';

interface Props {
  list: string;
  title: string;
  /** Fields of the marks at a list that can be scrolled. */
  left?: string;
  right?: string;
}

/** What a purchase gives, side by side. */
export const Rewards = ({ left, list, right, title }: Props) => (
  <Column width={495} align="center" gap={8}>
    <label size="name" bold textAlign="center" text={title} />
    <box width={495} height={100}>
      <list var={list} centerX={0} width={495} height={100} scroll="horizontal" gapX={14} cell={itemCell} />
      {left && <picture var={left} skin="btn-arrow" x={-34} y={26} width={40} height={48} scaleX={-1} anchorX={0.5} />}
      {right && <picture var={right} skin="btn-arrow" x={490} y={26} width={40} height={48} />}
    </box>
  </Column>
);
