import { EndlessRankBox } from '#classes';
import { Climber, PlacedDialog, place, whole } from '#kit';

const row = (
  <EndlessRankBox width={560} height={84} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(16, 12, 60, 60)} />
    <label name="labRank" {...place(8, 22, 76, 40)} size="head" bold textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <label name="labName" {...place(178, 12, 220, 34)} size="name" bold />
    <label name="labLev" {...place(178, 46, 90, 28)} size="second" tone="soft" />
    <label name="labCP" {...place(270, 46, 170, 28)} size="second" tone="soft" />
    <label name="labFloor" right={22} y={24} width={120} height={36} size="name" bold textAlign="right" />
  </EndlessRankBox>
);

/** Who came furthest. */
export default (
  <PlacedDialog width={680} height={1100} title="无尽排行">
    <Climber var="box2" x={66} y={112} />
    <Climber var="box1" x={250} y={90} />
    <Climber var="box3" x={434} y={122} />
    <list var="listRank" x={60} top={350} bottom={184} width={560} scroll="vertical" gapY={8} cell={row} />
    <picture skin="row-selected" x={60} bottom={74} width={560} height={96}>
      <label var="labMyRank" {...place(10, 30, 92, 36)} size="name" bold tone="gain" textAlign="center" />
      <picture var="imgMyHead" {...place(112, 14, 68, 68)} />
      <label var="labMyName" {...place(202, 30, 300, 36)} size="name" bold />
    </picture>
  </PlacedDialog>
);
