/*
 * Lays out the flipping screen: the great prize and its chooser above, twelve cards in the middle,
 * odds, cost and the next-round button below. It holds only the starting state, in which each card
 * lies face down and the next-round button is hidden.
 */
import { FlipCard, FlipTable } from '#classes';
import { Button, Cost, Help, ItemBox, LotteryStage, Odds, place, whole } from '#kit';

/**
 * Card and surrounding box share this size, so both must change together. The ring around a card
 * starts at -6 and is 12 larger each way, 152 by 196, which leaves 6 showing on every side.
 */
const WIDE = 140;
const HIGH = 184;

/**
 * The number makes the var unique, from card0 to card11. Prize, front and ring begin hidden. The
 * prize sits centred: 18 + 104 + 18 is 140, and 40 + 104 + 40 is 184.
 */
const Card = ({ number }: { number: number }) => (
  <FlipCard var={`card${number}`} x={0} y={0} width={WIDE} height={HIGH} anchorX={0.5} anchorY={0.5} mouseEnabled>
    <picture name="back" skin="ui/flip/cardBack.png" {...whole} />
    <picture name="front" skin="card-parchment" {...whole} visible={false} />
    <ItemBox name="ctn" side={104} x={18} y={40} visible={false} />
    <picture name="best" skin="cell-selected" {...place(-6, -6, WIDE + 12, HIGH + 12)} visible={false} />
  </FlipCard>
);

/** The table with twelve cards, and the great prize that lies among them. */
export default (
  <LotteryStage grows art="ui/flip/flipTable.webp" artAt={place(0, 0, 678, 1300)} foot="#0B3A36">
    <Help var="btnIntro" {...place(596, 4, 72, 72)} />
    <picture skin="card-dark" {...place(24, 84, 630, 160)} />
    <label var="labRound" {...place(180, 100, 300, 40)} size="head" bold tone="gilt" />
    <label var="labBig" {...place(180, 144, 300, 32)} size="name" />
    <label {...place(180, 180, 300, 50)} size="second" tone="soft" wrap text="它就在这十二张里，翻到之后开下一轮。" />
    <box var="boxBig" {...place(46, 104, 116, 116)} mouseEnabled>
      <picture skin="cell-empty-dark" {...whole} />
      <picture var="imgAdd" skin="btn-plus" {...place(28, 28, 60, 60)} />
      <ItemBox var="iconBig" side={112} x={2} y={2} />
    </box>
    <Button var="btnChoose" kind="mist" small x={488} y={126} label="选大奖" />
    <FlipTable left={20} right={20} top={252} bottom={112} mouseThrough>
      {Array.from({ length: 12 }, (_, i) => (
        <box x={0} y={0} width={WIDE} height={HIGH} mouseThrough>
          <Card number={i} />
        </box>
      ))}
    </FlipTable>
    <box left={0} right={0} bottom={0} height={116} mouseThrough>
      <Odds x={28} y={32} />
      <label {...place(80, 40, 190, 36)} tone="soft" outline="dark" textAlign="right" text="翻一张" />
      <Cost var="boxCost" x={286} y={36} />
      <Button var="btnNext" {...place(478, 18, 180, 80)} label="开下一轮" visible={false} />
    </box>
  </LotteryStage>
);
