import { PracticeTowerRankItem, PracticeTowerTop } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';

const row = (
  <PracticeTowerRankItem width={560} height={84} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(16, 12, 60, 60)} />
    <label name="labRank" {...place(8, 22, 76, 40)} size="head" brush textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(91, 3, 78, 78)} />
    <label name="labName" {...place(184, 24, 200, 36)} size="name" bold />
    <label name="labFloor" right={22} y={12} width={140} height={32} size="name" bold textAlign="right" />
    <label name="labTime" right={22} y={44} width={140} height={28} size="second" tone="soft" textAlign="right" />
  </PracticeTowerRankItem>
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

/** The best climbers of a tower. */
export default (
  <PlacedDialog width={680} height={1120} title="登塔排行">
    {winner('box2', 66, 112)}
    {winner('box1', 250, 90)}
    {winner('box3', 434, 122)}
    <Button var="btnReward" skin="btn-round" {...place(556, 78, 64, 64)}>
      <picture skin="chest" {...place(12, 10, 40, 40)} />
    </Button>
    <list var="listRank" x={60} top={350} bottom={184} width={560} scroll="vertical" gapY={8} cell={row} />
    <picture skin="row-selected" x={60} bottom={74} width={560} height={96}>
      <label var="labMyRank" {...place(10, 30, 92, 36)} size="name" bold tone="gain" textAlign="center" />
      <label var="labNoRank" {...place(10, 32, 92, 32)} tone="soft" textAlign="center" />
      <picture var="boxMyRank" {...place(26, 18, 60, 60)} />
      <picture var="imgMyHead" {...place(112, 14, 68, 68)} />
      <picture var="imgMyBorder" skin="avatar-frame" {...place(105, 7, 82, 82)} />
      <label var="labMyName" {...place(202, 30, 200, 36)} size="name" bold />
      <label
        var="labMyFloor"
        right={22}
        y={18}
        width={160}
        height={32}
        size="name"
        bold
        tone="notice"
        textAlign="right"
      />
      <label var="labMyRound" right={22} y={50} width={160} height={28} size="second" tone="soft" textAlign="right" />
    </picture>
  </PlacedDialog>
);
