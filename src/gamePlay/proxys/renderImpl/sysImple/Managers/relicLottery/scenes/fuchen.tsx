/*
 * Lays out the bench: the prize in the middle, the track of gifts at the left, buttons for tasks
 * and gifts at the right, and the count of draws left above the draw buttons. The cells' names
 * must match the nodes that RelicSkinLotteryRwdBox looks up, such as imgUpBg and imgUpProg. The
 * box boxSkip covers everything, stands last and starts hidden; it takes the taps while it is
 * shown.
 */
import { EditorImg, RelicSkinLotteryRwdBox } from '#classes';
import { Caption, DrawButtons, Help, ItemBox, LotteryStage, place, RedDot, RoundButton, WinStrip, whole } from '#kit';

/**
 * The height of a gift's cell, halved at 56 for the bars above and below its middle. The list has
 * no gap between cells, so the lower half of one meets the upper half of the next in an unbroken
 * track. Its 672 show six gifts at once.
 */
const HIGH = 112;
/**
 * At x 52 a width of 8 puts the bar's middle at 56, the middle of the 112 wide cell.
 */
const BAR = 8;

/** A gift on the track that runs down the side. */
const gift = (
  <RelicSkinLotteryRwdBox width={112} height={HIGH} ground="ink">
    <label name="imgUpBg" bgColor="#3A2B22" {...place(52, 0, BAR, HIGH / 2)} text="" />
    <label name="imgUpProg" bgColor="#FFD16D" {...place(52, 0, BAR, HIGH / 2)} text="" />
    <label name="imgDownBg" bgColor="#3A2B22" {...place(52, HIGH / 2, BAR, HIGH / 2)} text="" />
    <label name="imgDownProg" bgColor="#FFD16D" {...place(52, HIGH / 2, BAR, HIGH / 2)} text="" />
    <box name="ctn" {...place(18, 6, 76, 76)} mouseEnabled mouseThrough={false}>
      <ItemBox name="icon" side={76} />
    </box>
    <picture name="imgAv" skin="pill-lit" {...place(28, 82, 56, 26)} />
    <Caption name="labPro" {...place(16, 80, 80, 28)} size="note" />
    <picture name="act" skin="check-on" {...place(38, 26, 36, 36)} visible={false} />
    <RedDot name="imgdot" right={8} top={0} />
  </RelicSkinLotteryRwdBox>
);

/** The bench where old relics are dusted. */
export default (
  <LotteryStage
    art="ui/lottery/dustBench.webp"
    artAt={place(0, 0, 678, 1206)}
    foot="#241A1E"
    living={
      <>
        <picture skin="burst" {...place(109, 300, 460, 460)} alpha={0.5} />
        <EditorImg var="imgPrize" {...place(189, 368, 300, 300)} />
        <box var="boxEff" {...place(239, 418, 200, 200)} mouseThrough />
        <ItemBox var="iconPrize" side={84} x={494} y={698} />
        <picture skin="plate" {...place(199, 716, 280, 48)} />
        <label var="labPrize" {...place(199, 716, 280, 48)} size="title" brush outline="dark" textAlign="center" />
      </>
    }
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <WinStrip dark />
    <list var="listProg" ground="ink" {...place(16, 176, 112, 672)} gapY={0} scroll="vertical" cell={gift} />
    <RoundButton var="btnTask" x={574} y={182} picture="ui/shenbing/book_3.png" label="课业" dot="imgTipTask" />
    <RoundButton var="btnGift" x={574} y={302} picture="nav-bag" label="礼包" />
    <box left={0} right={0} bottom={0} height={206} mouseThrough>
      <picture skin="sign" {...place(129, 0, 420, 52)}>
        <label {...place(30, 11, 96, 30)} bold textAlign="right" text="再拂" />
        <label var="labLeft" {...place(130, 6, 56, 40)} size="head" bold tone="notice" textAlign="center" />
        <label var="labSure" {...place(190, 11, 210, 30)} bold text="次，必露新貌" />
      </picture>
      <DrawButtons x={24} y={66} words={['拂一次', '拂十次']} />
    </box>
    <box var="boxSkip" {...whole} mouseEnabled mouseThrough={false} visible={false} />
  </LotteryStage>
);
