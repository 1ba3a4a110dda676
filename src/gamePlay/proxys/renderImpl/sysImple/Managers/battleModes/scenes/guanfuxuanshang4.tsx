/*
 * Lays out what the player sees of a stage before fighting: its foes, the recommended power beside
 * their own, three star conditions and the rewards, above the button that starts it. boxRwd and
 * imgFinal lie over each other and imgFinal begins hidden, so showing the one means hiding the
 * other.
 */
import { FoeCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

/**
 * Six cells of 84 with five gaps of 6 take 534 of the list's 536, so a wider cell would no longer
 * fit the row.
 */
const foe = (
  <FoeCell width={84} height={84}>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={84} />
  </FoeCell>
);

/**
 * The empty star lies beneath the full one in the same place, so hiding star is enough to show a
 * condition as unmet. Three rows of 44 with two gaps of 6 fill the list's 144 exactly.
 */
const condition = (
  <box width={540} height={44}>
    <picture name="stard" skin="star-empty" {...place(8, 4, 36, 36)} />
    <picture name="star" skin="star" {...place(8, 4, 36, 36)} />
    <label name="desc" {...place(58, 6, 470, 32)} />
  </box>
);

/**
 * The mark comes after the icon so that it is drawn on top of it. Five of these with gaps of 12
 * make 548, the list's whole width.
 */
const gift = (
  <box width={100} height={100}>
    <ItemBox name="icon" side={100} />
    <picture name="state" skin="check-on" {...place(32, 32, 40, 40)} />
  </box>
);

/** A stage with three stars, before its battle. */
export default (
  <PlacedDialog width={680} height={790} titleVar="labStageName" titleWidth={320}>
    <label var="labChapterName" {...place(60, 82, 560, 30)} size="second" tone="soft" textAlign="center" />
    <list var="listCard" cell={foe} columns={6} rows={1} gapX={6} {...place(72, 122, 536, 84)} />
    <label {...place(84, 222, 110, 30)} tone="soft" text="推荐战力" />
    <label var="labRecCp" {...place(194, 220, 120, 34)} size="name" bold tone="notice" />
    <label {...place(360, 222, 110, 30)} tone="soft" text="我方战力" />
    <label var="labMyCp" {...place(470, 220, 140, 34)} size="name" bold />
    <picture skin="card" {...place(56, 268, 568, 176)}>
      <list var="listCon" cell={condition} rows={3} gapY={6} {...place(14, 16, 540, 144)} />
    </picture>
    <box var="boxRwd" {...place(56, 460, 568, 180)}>
      <label var="labFirst" {...place(0, 0, 568, 32)} size="name" bold textAlign="center" text="首通奖励" />
      <list centred var="listRwd" cell={gift} columns={5} rows={1} gapX={12} {...place(12, 48, 548, 100)} />
    </box>
    <box var="imgFinal" {...place(56, 480, 568, 140)} visible={false}>
      <label {...place(0, 30, 568, 60)} size="big" brush tone="notice" textAlign="center" text="三星圆满" />
    </box>
    <Button var="btnCha" centerX={0} y={652} width={260} label="挑战" />
  </PlacedDialog>
);
