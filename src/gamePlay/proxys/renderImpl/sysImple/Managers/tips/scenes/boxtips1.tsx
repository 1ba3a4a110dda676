/*
 * Lays out a heading over two like sections, each with a title and a list of items in four
 * columns.
 */
import { Section, Tip } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * The number ends up in the names: `part(2)` yields `box2`, `labTitle2` and `list2`.
 */
const part = (number: 1 | 2) => (
  <Section var={`box${number}`} pad={[10, 36]} gap={12}>
    <label var={`labTitle${number}`} size="name" bold tone="gilt" textAlign="center" />
    <list var={`list${number}`} cell={itemCell} columns={4} height={100} gapX={30} gapY={14} />
  </Section>
);

/** What may come out of a chest. */
export default (
  <Tip>
    <Section pad={[24, 36, 4, 36]}>
      <label size="title" brush textAlign="center" text="宝箱奖励" />
    </Section>
    {part(1)}
    {part(2)}
  </Tip>
);
