/*
 * Shows up to six heroes in a small framed box.
 */
import { CardGrid } from '#classes';
import { ItemBox, place, whole } from '#kit';

/**
 * The side of 120 fits the list exactly: 3 × 120 + 2 × 14 = 388 wide, 2 × 120 + 14 = 254 high.
 */
const hero = (
  <CardGrid width={120} height={120}>
    <ItemBox name="ctn" side={120} />
  </CardGrid>
);

/** The heroes that decide for which camp the player fights. */
export default (
  <box width={480} height={400} ground="ink">
    <picture skin="tip" {...whole} />
    <label var="labCamp" {...place(30, 24, 420, 40)} size="name" bold textAlign="center" text="替阵营出战的英雄" />
    <list var="listCards" cell={hero} columns={3} rows={2} gapX={14} gapY={14} {...place(46, 90, 388, 254)} />
  </box>
);
