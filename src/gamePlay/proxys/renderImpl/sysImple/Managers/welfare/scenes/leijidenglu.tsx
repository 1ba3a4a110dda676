import { AddLoginBox, EditorImg } from '#classes';
import { Banner, Button, Card, FullList, Page, PriceButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const day = (
  <AddLoginBox width={134} height={172}>
    <picture skin="card" {...whole} />
    <picture name="selectBox" skin="cell-selected" {...whole} visible={false} />
    <picture name="imgligt" skin="burst" x={7} y={15} width={120} height={120} visible={false} />
    <EditorImg name="imgIcon" x={25} y={33} width={84} height={84} />
    <label name="labDay" left={0} right={0} y={8} height={28} size="second" tone="soft" textAlign="center" />
    <label name="name" left={4} right={4} y={132} height={30} size="second" bold textAlign="center" />
    <picture name="imgGot" skin="check-on" right={6} top={6} width={40} height={40} visible={false} />
  </AddLoginBox>
);

/** Seven days of gifts, and the offer of today. */
export default (
  <Page gap={14}>
    <Banner art="lanterns" title="七日登录" words="来七次，泽上就有人留你的座。" />
    <FullList var="listDays" cell={day} columns={4} gapX={46} gapY={12} selectEnabled />
    <Card height={206}>
      <box free {...whole}>
        <EditorImg var="imgCard" x={18} y={24} width={126} height={126} />
        <label var="labGift" x={164} y={18} width={480} height={36} size="name" bold />
        <list var="listGift" cell={rewardCell} columns={3} gapX={10} x={164} y={68} width={290} height={100} />
        <Button var="btnGet" kind="gold" small x={492} y={82} label="领取" />
      </box>
    </Card>
    <picture var="boxOffer" skin="card-dark" width={678} height={230} ground="ink">
      <EditorImg var="imgCard1" x={18} y={40} width={126} height={126} />
      <label x={164} y={18} width={120} height={36} size="name" bold tone="title" text="今日特惠" />
      <EditorImg var="imgOffer" x={286} y={14} width={44} height={44} />
      <label var="labOffer" x={338} y={20} width={180} height={32} size="second" tone="soft" />
      <label
        var="labTime"
        right={24}
        y={20}
        width={130}
        height={32}
        size="second"
        bold
        tone="notice"
        textAlign="right"
      />
      <list var="listOffer" cell={rewardCell} columns={3} gapX={10} x={164} y={76} width={290} height={100} />
      <PriceButton var="btnBuy" small x={492} y={92} label="" />
    </picture>
  </Page>
);
