import { AdaptList, CoinIcon, LuckyBagCell, LuckyWelfareBagBox } from '#classes';
import { Button, ItemBox, ModeFoot, ModePlace, place, RedDot, RoundButton, whole } from '#kit';

const bag = (
  <LuckyBagCell width={78} height={170} mouseEnabled>
    <picture name="bag" skin="ui/luckyBag/bagTied.webp" {...place(3, 0, 72, 96)} />
    <ItemBox name="icon" side={64} x={7} y={100} mouseEnabled={false} />
  </LuckyBagCell>
);

/** Bags on a pole, in the middle whatever their number is. */
const row = (
  <LuckyWelfareBagBox width={690} height={268} ground="ink">
    <picture skin="plate" {...place(0, 12, 170, 48)} />
    <label name="labFloor" {...place(0, 12, 170, 48)} size="name" bold textAlign="center" />
    <label {...place(190, 20, 100, 32)} size="second" outline="dark" text="解开一只" />
    <picture name="imgCostIcon" {...place(284, 18, 36, 36)}>
      <CoinIcon />
    </picture>
    <label name="labNum" {...place(324, 20, 60, 32)} bold outline="dark" />
    <Button name="btnGetPrize" kind="gold" small x={536} y={0} label="领下" />
    <picture skin="ui/luckyBag/bagPole.webp" {...place(0, 76, 690, 18)} />
    <AdaptList name="listGoods" centerX={0} y={90} width={78} height={170} columns={8} rows={1} gapX={6} cell={bag} />
  </LuckyWelfareBagBox>
);

/** Rows of bags below the eaves. */
export default (
  <ModePlace title="垂檐福袋" picture="ui/luckyBag/bagEaves.webp" help="btnTips">
    <box var="boxCost" {...place(30, 126, 214, 48)}>
      <picture skin="pill" {...whole} />
      <picture var="imgIcon" {...place(4, 4, 40, 40)}>
        <CoinIcon />
      </picture>
      <label var="htmlCost" {...place(52, 9, 100, 30)} bold />
      <Button var="btnAddItem" skin="btn-plus" {...place(164, -12, 72, 72)} scaleX={0.7} scaleY={0.7}>
        <RedDot var="imgTipAdd" />
      </Button>
    </box>
    <label var="labTime" {...place(262, 134, 226, 32)} outline="dark" textAlign="center" />
    <box {...place(506, 126, 214, 48)}>
      <picture skin="pill" {...whole} />
      <picture var="imgItemIcon" {...place(4, 4, 40, 40)}>
        <CoinIcon />
      </picture>
      <label var="labNum" {...place(52, 9, 150, 30)} bold />
    </box>
    <list var="listItems" x={30} width={690} top={206} bottom={238} gapY={10} scroll="vertical" cell={row} />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={222} visible={false} />
    <picture skin="sign" left={36} right={36} bottom={166} height={52}>
      <picture var="imgIconPoint" {...place(36, 8, 36, 36)}>
        <CoinIcon />
      </picture>
      <label {...place(80, 11, 104, 30)} text="全泽已解" />
      <label var="labPoint" {...place(182, 9, 130, 34)} size="name" bold tone="notice" />
      <label var="labRecharge" {...place(390, 11, 254, 30)} textAlign="right" />
    </picture>
    <ModeFoot>
      <RoundButton var="btnLookRwd" picture="chest" label="看奖励" x={52} y={26} />
      <RoundButton var="btnLookLog" picture="ui/shenbing/book_3.png" label="记录" x={239} y={26} />
      <RoundButton var="btnSvrPoint" picture="icon/seal_676121.png" label="全泽福袋" x={427} y={26} dot="imgTip" />
      <RoundButton var="btnShop" picture="nav-shop" label="福缘铺" x={614} y={26} dot="img_shopDot" />
    </ModeFoot>
  </ModePlace>
);
