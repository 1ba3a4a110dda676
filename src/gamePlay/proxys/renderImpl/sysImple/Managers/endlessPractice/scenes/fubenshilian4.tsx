import { EndlessRankBox, PracticeTowerTop } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

const row = (
  <EndlessRankBox width={560} height={84} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(16, 12, 60, 60)} />
    <label name="labRank" {...place(8, 22, 76, 40)} size="head" brush textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <label name="labName" {...place(178, 12, 220, 34)} size="name" bold />
    <label name="labLev" {...place(178, 46, 90, 28)} size="second" tone="soft" />
    <label name="labFloor" right={22} y={24} width={120} height={36} size="name" bold textAlign="right" />
  </EndlessRankBox>
);

/** One of the first three, higher the better. */
const winner = (name: string, x: number, y: number) => (
  <PracticeTowerTop var={name} x={x} y={y} width={180} height={220}>
    <picture skin="cell-empty" {...place(52, 19, 76, 76)} />
    <picture name="imgHead" {...place(43, 10, 94, 94)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(33, 0, 114, 114)} />
    <picture name="imgRank" {...place(62, 94, 56, 56)} />
    <label name="labName" left={0} right={0} y={152} height={32} size="name" bold textAlign="center" />
    <label name="labFloor" left={0} right={0} y={184} height={32} bold tone="notice" textAlign="center" />
  </PracticeTowerTop>
);

/** Who came furthest. */
export default (
  <PlacedDialog width={680} height={1100} title="无尽排行">
    {winner('box2', 66, 112)}
    {winner('box1', 250, 90)}
    {winner('box3', 434, 122)}
    <list var="listRank" x={60} top={350} bottom={184} width={560} scroll="vertical" gapY={8} cell={row} />
    <picture skin="row-selected" x={60} bottom={74} width={560} height={96}>
      <label var="labMyRank" {...place(10, 30, 92, 36)} size="name" bold tone="gain" textAlign="center" />
      <picture var="imgMyHead" {...place(112, 14, 68, 68)} />
      <label var="labMyName" {...place(202, 30, 300, 36)} size="name" bold />
    </picture>
  </PlacedDialog>
);
