import type { Common, SceneElement } from '#kit';
import { Button, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

interface GiftProps {
  as: (props: Common) => SceneElement;
  /** What is counted, and how far the player is. */
  children: Common['children'];
  /** Names of its parts. */
  items: string;
  dot: string;
}

/** So much of something, and what it brings. */
export const Gift = ({ as: Cell, children, dot, items }: GiftProps): SceneElement => (
  <Cell width={528} height={128}>
    <picture skin="row" {...whole} />
    {children}
    <list name={items} {...place(156, 14, 212, 100)} columns={2} gapX={10} cell={itemCell} />
    <Button name="btnGet" kind="gold" small x={370} y={28} width={146} label="领取">
      <RedDot name={dot} />
    </Button>
  </Cell>
);
