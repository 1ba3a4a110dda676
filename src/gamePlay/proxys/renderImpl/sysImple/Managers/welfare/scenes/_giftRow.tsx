import type { Common, SceneElement } from '#kit';
import { Claimed, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

interface GiftRowProps extends Common {
  as: (props: Common) => SceneElement;
  /** Names of the gifts, and of the words that stand there once they are taken. */
  list: string;
  taken?: string;
}

/** Gifts, with room for what they are for above them and for a button at the right. */
export const GiftRow = ({ as: Cell, children, list, taken, ...props }: GiftRowProps) => (
  <Cell width={678} height={144} {...props}>
    <picture skin="row" {...whole} />
    <list name={list} cell={rewardCell} columns={4} gapX={10} x={20} bottom={8} width={390} height={88} />
    {children}
    {taken && <Claimed name={taken} right={24} bottom={36} />}
  </Cell>
);
