/*
 * Lays out a plain box, not a dialog, with a title, a line on the formation and a grid of foes.
 * `boxZhenfa` is a label here, so it takes text.
 */
import { FoeCell } from '#classes';
import { ItemBox, place, whole } from '#kit';

/**
 * Two rows and their gap make 254, the list's height.
 */
const foe = (
  <FoeCell width={120} height={120}>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={120} />
  </FoeCell>
);

/** Six who stand together, in two rows. */
export default (
  <box width={480} height={420} ground="ink">
    <picture var="imgBg" skin="tip" {...whole} />
    <label var="labTitle" {...place(30, 22, 420, 40)} size="name" bold textAlign="center" text="敌方阵容" />
    <label var="boxZhenfa" {...place(30, 62, 420, 28)} size="second" tone="notice" textAlign="center" />
    <list var="listCard" cell={foe} columns={3} rows={2} gapX={14} gapY={14} {...place(46, 104, 388, 254)} />
  </box>
);
