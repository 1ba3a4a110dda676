/*
 * Lays out a ranking dialog: boxes for three winners at the top, a scrolling list of rows under
 * them, and a bar with the player's own place at the bottom. Rows and winners' boxes are both
 * RankRowCells whose filled parts have the same names. Parts that repeat in cells carry `name`,
 * those that stand once in the dialog carry `var`.
 */
import { RankRowCell } from '#classes';
import { PlacedDialog } from '#kit';

/**
 * The medal and the number share a spot, both centred at x 46 (16 + 30 and 8 + 38), so one has to
 * be empty while the other shows.
 */
const row = (
  <RankRowCell width={560} height={84}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgRank" x={16} y={12} width={60} height={60} />
    <label name="labRank" x={8} y={22} width={76} height={40} size="head" bold textAlign="center" />
    <picture name="imgHead" x={98} y={10} width={64} height={64} />
    <picture name="imgBorder" skin="avatar-frame" x={91} y={3} width={78} height={78} />
    <label name="labName" x={184} y={24} width={210} height={36} size="name" bold />
    <label name="labValue" right={22} y={24} width={150} height={36} size="name" bold textAlign="right" />
  </RankRowCell>
);

/** One of the first three, higher the better. */
const winner = (name: string, x: number, y: number) => (
  <RankRowCell var={name} x={x} y={y} width={180} height={220}>
    <picture name="imgHead" x={43} y={10} width={94} height={94} />
    <picture name="imgBorder" skin="avatar-frame" x={33} y={0} width={114} height={114} />
    <picture name="imgRank" x={62} y={94} width={56} height={56} />
    <label name="labRank" width={10} height={10} text="" />
    <label name="labName" left={0} right={0} y={152} height={32} size="name" bold textAlign="center" />
    <label name="labValue" left={0} right={0} y={184} height={32} bold tone="notice" textAlign="center" />
  </RankRowCell>
);

/**
 * A smaller y stands higher, so box0 leads at 90, before box1 at 112 and box2 at 122. The lowest
 * box ends at 342, just above the list at 350.
 */
export default (
  <PlacedDialog width={680} height={1120} title="排行榜">
    {winner('box1', 66, 112)}
    {winner('box0', 250, 90)}
    {winner('box2', 434, 122)}
    <list var="listRank" x={60} top={350} bottom={184} width={560} scroll="vertical" gapY={8} cell={row} />
    <picture skin="row-selected" x={60} bottom={74} width={560} height={96}>
      <label var="labRank" x={10} y={30} width={92} height={36} size="name" bold tone="gain" textAlign="center" />
      <picture var="imgHead" x={112} y={14} width={68} height={68} />
      <picture var="imgBorder" skin="avatar-frame" x={105} y={7} width={82} height={82} />
      <label var="labMyName" x={202} y={30} width={200} height={36} size="name" bold />
      <label var="labVal" right={22} y={30} width={160} height={36} size="name" bold tone="notice" textAlign="right" />
    </picture>
  </PlacedDialog>
);
