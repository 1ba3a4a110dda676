import { JuLongBaoZangBox } from '#classes';
import { Button, Caption, Cost, ItemBox, LotteryStage, Odds, place, whole } from '#kit';

const Milestone = ({ number }: { number: number }) => (
  <JuLongBaoZangBox var={`box${number}`} {...place(14 + (number - 1) * 131, 126, 126, 92)}>
    <picture name="bg" skin="badge" {...place(33, 0, 60, 44)}>
      <label name="bgNum" {...whole} size="name" bold color="#FFFFFF" textAlign="center" />
    </picture>
    <label name="num" {...place(25, 46, 76, 48)} size="note" outline="dark" textAlign="center" wrap />
  </JuLongBaoZangBox>
);

const Amount = ({ name, label, x }: { name: string; label: string; x: number }) => (
  <box {...place(x, 640, 120, 150)}>
    <picture skin="cell-empty-dark" {...place(0, 0, 120, 120)} />
    <ItemBox var={name} side={112} x={4} y={4} />
    <Caption {...place(-10, 122, 140, 30)} text={label} />
  </box>
);

const Door = ({ name, picture, label, x }: { name: string; picture: string; label: string; x: number }) => (
  <Button var={name} skin="btn-round" x={x} y={250} width={76} height={76}>
    <picture skin={picture as 'nav-bag'} {...place(13, 11, 50, 50)} />
    <Caption {...place(-12, 70, 100, 28)} size="second" text={label} />
  </Button>
);

/** The dragon on its hoard: recharges wake it, and jade makes it generous. */
export default (
  <LotteryStage
    art="ui/dragon/dragonPool.webp"
    artAt={place(0, -60, 678, 1206)}
    foot="#08272B"
    living={
      <>
        <box var="boxPool" {...place(89, 260, 500, 370)} mouseEnabled />
        <Amount name="imgMin" label="至少吐还" x={164} />
        <Amount name="imgMax" label="至多吐还" x={394} />
      </>
    }
  >
    <label {...place(24, 78, 120, 30)} size="second" tone="soft" outline="dark" text="累计充值" />
    <label var="buildRechargeNum" {...place(118, 76, 110, 32)} size="name" bold outline="dark" />
    <label {...place(500, 78, 60, 30)} size="second" tone="soft" outline="dark" textAlign="right" text="轮次" />
    <label var="versionNum" {...place(566, 76, 90, 32)} size="name" bold outline="dark" />
    <label var="progressBg" bgColor="#08272B" {...place(24, 143, 630, 10)} text="" />
    <label var="progressBar" bgColor="#FFD16D" ground="paper" {...place(24, 143, 10, 10)} text="" />
    {[1, 2, 3, 4, 5].map((number) => (
      <Milestone number={number} />
    ))}
    <Door name="btnRecord" x={16} picture="ui/shenbing/book_3.png" label="记录" />
    <Door name="btnGift" x={586} picture="nav-bag" label="礼包" />
    <box left={0} right={0} bottom={0} height={176} mouseThrough>
      <Cost var="boxCost" x={264} y={10} />
      <Button var="btnSummon" {...place(189, 54, 300, 80)} label="取宝" />
      <Odds x={530} y={68} />
      <label
        var="lastCountNum"
        {...place(139, 138, 400, 30)}
        size="second"
        tone="soft"
        outline="dark"
        textAlign="center"
      />
    </box>
  </LotteryStage>
);
