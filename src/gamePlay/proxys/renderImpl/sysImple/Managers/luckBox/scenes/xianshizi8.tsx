import { GrowWithParent, LuckBoxCell } from '#classes';
import { Beside, Button, Help, ItemBox, Page, PriceButton, Progress, place, RedDot, Scenery, SHEET, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const treasure = (
  <LuckBoxCell width={122} height={152} ground="ink">
    <picture name="_icon" skin="cell-empty-dark" {...place(11, 4, 100, 100)} />
    <box name="_kuang" {...place(11, 4, 100, 100)} />
    <picture name="got" skin="check-on" {...place(43, 36, 36, 36)} visible={false} />
    <label name="name" {...place(0, 112, 122, 30)} size="note" outline="dark" textAlign="center" />
  </LuckBoxCell>
);

const step = (index: number) => {
  const x = 230 + 170 * index;
  return [
    <ItemBox var={`itemIcon${index}`} side={80} x={x - 40} y={96} />,
    <label var={`labTimes${index}`} {...place(x - 70, 184, 140, 30)} bold textAlign="center" />,
    <Button var={`btnRwd${index}`} kind="gold" small x={x - 60} y={176} width={120} label="领取">
      <RedDot var={`imgTip${index}`} />
    </Button>,
  ];
};

/** A box a day, on a bench in the attic. */
export default (
  <Page gap={0}>
    <box grow ground="ink" mouseThrough>
      <label bgColor="#241A1E" {...whole} />
      <panel {...whole} mouseThrough>
        <box {...place(0, 0, 678, SHEET)} anchorX={0.5} mouseThrough>
          <GrowWithParent design={SHEET} />
          <Scenery skin="ui/lottery/dustBench.webp" {...place(0, 0, 678, 1206)} />
          <box var="manghePos" {...place(339, 640, 1, 1)} mouseThrough />
          <box var="boxChest" {...place(184, 400, 310, 254)} mouseEnabled mouseThrough={false} />
        </box>
      </panel>
      <label {...place(24, 6, 250, 60)} size="title" brush tone="title" outline="dark" text="送宝童子" />
      <picture skin="pill" {...place(282, 15, 230, 44)}>
        <picture skin="icon/hourglass_3.png" {...place(10, 6, 32, 32)} />
        <label var="labTime" {...place(52, 7, 166, 30)} bold />
      </picture>
      <Help var="btnTip" {...place(602, 4, 72, 72)} />
      <picture skin="card-dark" {...place(20, 80, 638, 176)} />
      <label {...place(36, 104, 120, 30)} size="second" tone="soft" text="累计开匣" />
      <Progress var="proRwd" {...place(60, 146, 560, 20)} />
      {[0, 1, 2].map(step)}
      <richText var="htmllabel" {...place(89, 270, 500, 34)} outline="dark" textAlign="center" />
      <Beside y={740}>
        <list var="itemArray" {...place(34, 700, 610, 152)} columns={5} gapX={0} cell={treasure} />
        <box var="boxPrevRwdDB" {...place(189, 850, 300, 104)} visible={false}>
          <picture skin="card-dark" {...whole} />
          <label {...place(14, 36, 120, 32)} bold tone="gilt" text="匣底还有" />
          <list var="listPrevRwd" {...place(140, 2, 150, 100)} scroll="horizontal" gapX={6} cell={itemCell} />
        </box>
      </Beside>
      <box left={0} right={0} bottom={0} height={100} mouseThrough>
        <PriceButton var="btnBuy" kind="neutral" x={24} y={10} width={260} label="" />
        <label {...place(288, 18, 102, 28)} size="note" tone="soft" textAlign="center" text="今日已取" />
        <label var="labTimes" {...place(288, 46, 102, 34)} bold textAlign="center" />
        <Button var="btnGet" x={394} y={10} width={260} label="" dot="imgTip" />
      </box>
      <box var="imgMask" {...whole} mouseEnabled mouseThrough={false} visible={false}>
        <label bgColor="#101425" {...whole} alpha={0.7} />
      </box>
      <Beside y={760}>
        <box var="boxEff" {...place(339, 760, 1, 1)} mouseThrough />
      </Beside>
      <picture var="imgPreviewBG" skin="card" {...place(200, 260, 300, 132)} visible={false}>
        <list var="listPrivew" {...place(16, 16, 268, 100)} scroll="horizontal" gapX={0} cell={itemCell} />
      </picture>
    </box>
  </Page>
);
