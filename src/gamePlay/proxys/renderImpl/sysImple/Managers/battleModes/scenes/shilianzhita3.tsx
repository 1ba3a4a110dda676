/*
 * Lays out a ranking: three places of honour, a scrolling list, and the player's own row fixed at
 * the foot. box1 stands in the middle and highest, with box2 to its left and box3 to its right.
 * The list ends 184 above the bottom and the own row reaches up to 170 (74 + 96), so a higher row
 * needs a larger bottom for the list. labMyRank, labNoRank and boxMyRank overlap, so just one of
 * them can be read at a time.
 */
import { PracticeTowerRankItem } from '#classes';
import { Button, Climber, PlacedDialog, place, whole } from '#kit';

/**
 * imgRank and labRank share the left end, so a number shown together with its picture lies on top
 * of it. The frame reaches 7 beyond the head on each side (78 around 64), and the two have to move
 * together.
 */
const row = (
  <PracticeTowerRankItem width={560} height={84} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(16, 12, 60, 60)} />
    <label name="labRank" {...place(8, 22, 76, 40)} size="head" bold textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(91, 3, 78, 78)} />
    <label name="labName" {...place(184, 24, 200, 36)} size="name" bold />
    <label name="labFloor" right={22} y={12} width={140} height={32} size="name" bold textAlign="right" />
    <label name="labTime" right={22} y={44} width={140} height={28} size="second" tone="soft" textAlign="right" />
  </PracticeTowerRankItem>
);

/** The best climbers of a tower. */
export default (
  <PlacedDialog width={680} height={1120} title="登塔排行" titleVar="labTitle">
    <Climber var="box2" x={66} y={112} />
    <Climber var="box1" x={250} y={90} />
    <Climber var="box3" x={434} y={122} />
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
