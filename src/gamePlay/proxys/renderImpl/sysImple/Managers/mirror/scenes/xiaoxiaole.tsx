/*
 * Lays out the game itself: steps, goals and score at the top, the board in the middle and the log
 * at the foot. The board is a stack of three layers of the same size: the grounds, the tiles and
 * the effects. Only the tiles take the mouse; the other two let it through. Nine cells of 78
 * without gaps make the 702 of the board, so the size of a cell and of the box have to change
 * together.
 */
import { LineBox } from '#classes';
import { Button, Caption, Dusk, FullPicture, Overlay, Progress, place, whole } from '#kit';
import { ground, TileCell } from './_tile';

/** Below all tiles: none is hidden by its neighbour's ground while they change places. */
const field = (
  <box width={78} height={78}>
    {ground}
  </box>
);

/**
 * The frame of a chosen tile reaches 5 beyond the cell on each side: 88 around 78.
 */
const tile = (
  <TileCell>
    <picture name="selectBox" skin="cell-selected" {...place(-5, -5, 88, 88)} visible={false} />
  </TileCell>
);

/**
 * A goal looks like a cell of the board, with its ground included, as no list of grounds lies
 * below it. The number left and the check mark share the place under it, both centred on 39.
 */
const goal = (
  <TileCell below={ground}>
    <Caption name="labLeft" {...place(-16, 78, 110, 36)} size="name" />
    <picture name="done" skin="check-on" {...place(19, 76, 40, 40)} visible={false} />
  </TileCell>
);

/**
 * At a height of 26, the 150 of the log show five whole lines.
 */
const line = (
  <LineBox width={340} height={26}>
    <richText name="line" {...place(0, 0, 340, 24)} size="note" />
  </LineBox>
);

/**
 * The width of the bar, which the stars are placed by: the first at about 189, the second at 303,
 * the third at its very end. That is right for thresholds that stand as 1 to 1.6 to 2.4.
 */
const BAR = 454;
/** Where the thresholds stand on the bar. */
const stars = [BAR / 2.4, (BAR * 1.6) / 2.4, BAR];

/** The mirror game. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <Dusk />
    <FullPicture var="imgAdptBg" skin="ui/mirror/mirrorHall.webp" />
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <picture var="imgRoundNum" skin="title-label" {...place(215, 26, 320, 66)}>
      <label var="labRoundNum" {...whole} size="title" brush ground="paper" textAlign="center" />
    </picture>
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <box {...place(24, 124, 702, 288)}>
      <picture skin="card-dark" {...whole} />
      <label {...place(20, 26, 150, 32)} tone="soft" textAlign="center" text="剩余步数" />
      <label var="labStep" {...place(20, 60, 150, 120)} size="big" bold tone="notice" textAlign="center" />
      <list var="listGoal" cell={goal} columns={4} rows={1} gapX={46} {...place(214, 34, 460, 130)} />
      <label {...place(20, 194, 150, 28)} size="second" tone="soft" textAlign="center" text="得分" />
      <label var="labPt" {...place(20, 222, 150, 44)} size="head" bold textAlign="center" />
      <Progress var="barPt" skin="progress-gold" {...place(204, 210, BAR, 24)} />
      {stars.map((x, i) => (
        <box {...place(204 + x - 40, 198, 80, 76)}>
          <picture var={`imgStar${i + 1}`} skin="star" {...place(18, 0, 44, 44)} />
          <label var={`labGoal${i + 1}`} {...place(-10, 46, 100, 26)} size="note" textAlign="center" />
        </box>
      ))}
    </box>
    <box var="boxBoard" {...place(24, 452, 702, 702)} mouseThrough>
      <list var="listGround" cell={field} columns={9} rows={9} gapX={0} gapY={0} {...whole} mouseEnabled={false} />
      <list var="listMirror" cell={tile} columns={9} rows={9} gapX={0} gapY={0} {...whole} selectEnabled />
      <box var="boxEff" {...whole} mouseEnabled={false} mouseThrough />
    </box>
    <box var="boxSkeff" {...place(0, 640, 750, 200)} mouseThrough visible={false}>
      <picture skin="ribbon" {...place(65, 40, 620, 120)} />
      <label {...place(65, 40, 620, 112)} size="ribbon" brush textAlign="center" text="镜光大盛" />
    </box>
    <list var="listLog" cell={line} gapY={0} {...place(24, 1170, 340, 150)} />
  </Overlay>
);
