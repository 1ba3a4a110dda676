/*
 * Lays out one dialog with two faces that lie over each other. The charge face has the hero
 * picture, the star plate, the lines of text, the gifts and the price button; the daily face has
 * the parchment, the day cells and the claim button. Both begin at about y 100, so one set must be
 * hidden while the other shows, which is why nearly every part carries a var name. The tabs for
 * the two faces hang below the scroll, with a red dot laid over them.
 */
import { ChargeLineCell, EditorImg, GiftListCell, ModelBox, StarRow, ViewSwitcher } from '#classes';
import { Button, PriceButton, RedDot, SubTabs, TitlePlate, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { Day } from './_day';

/** The opening of the scroll. */
const WIDTH = 700;
/**
 * The root is 84 taller than this, which leaves room for the tabs at y 968. The background starts
 * at 12 and is 12 shorter, so it still ends at 968.
 */
const HEIGHT = 968;
/** Width of what lies in it. */
const ROOM = 548;
/** How far in it begins. */
const EDGE = 76;

/**
 * Three of these fill listDesc: 3 × 30 plus two gaps of 4 make 98 of its 100.
 */
const line = (
  <ChargeLineCell width={ROOM} height={30}>
    <box name="ground" {...whole}>
      <ViewSwitcher />
      <box name="1" {...whole} />
      <label name="2" bgColor="#F1E2B4" {...whole} text="" />
    </box>
    <label name="labLine" {...whole} textAlign="center" />
  </ChargeLineCell>
);

/**
 * As high as listRwds itself, so one row of gifts fills it; a row with more gifts than fit scrolls
 * sideways inside the cell.
 */
const gifts = (
  <GiftListCell width={ROOM} height={112}>
    <list name="rwds" width={ROOM} height={112} centerX={0} scroll="horizontal" gapX={24} cell={rewardCell} />
  </GiftListCell>
);

/** First what comes, then what it costs. */
export default (
  <box width={WIDTH} height={HEIGHT + 84}>
    <picture skin="dialog" x={0} y={12} width={WIDTH} height={HEIGHT - 12} />
    <TitlePlate centerX={0} top={0} text="首充好礼" />
    <box var="bg" x={EDGE} y={100} width={ROOM} height={420} ground="ink">
      <picture skin="card-dark" {...whole} />
      <picture skin="burst" x={170} y={0} width={400} height={400} alpha={0.7} />
    </box>
    <EditorImg var="imgRes" x={316} y={96} width={300} height={420} />
    <box var="starBox" x={EDGE + 26} y={128} width={230} height={150} ground="ink">
      <ViewSwitcher />
      {['4', '5', '6'].map((star, i) => (
        <box name={star} width={230} height={150}>
          <label width={230} height={90} size="ribbon" brush tone="title" text={`${'四五六'[i]}星`} />
          <label y={88} width={230} height={40} size="head" bold tone="gilt" text="英雄来投" />
        </box>
      ))}
    </box>
    <StarRow var="listStar" x={EDGE + 26} y={262} height={40} />
    <box var="smallModel" x={EDGE + 218} y={508} width={10} height={10}>
      <ModelBox />
    </box>
    <Button var="btnPreview" kind="mist" small x={EDGE + 26} y={438} width={150} label="看招式" />
    <list var="listDesc" x={EDGE} y={536} width={ROOM} height={100} gapY={4} cell={line} />
    <list var="listRwds" x={EDGE} y={656} width={ROOM} height={112} cell={gifts} />
    <PriceButton var="btnCharge" centerX={0} y={790} width={296} label="" />
    <picture var="secondBg" skin="card-parchment" x={EDGE} y={100} width={ROOM} height={70}>
      <label {...whole} size="name" bold textAlign="center" text="充过一次，天天来领" />
    </picture>
    <list
      var="secondListRwds"
      x={EDGE}
      y={184}
      width={ROOM}
      height={374}
      columns={3}
      gapX={14}
      gapY={14}
      cell={<Day width={173} side={76} />}
    />
    <Day var="itemBox" x={EDGE} y={580} width={ROOM} />
    <Button var="btnGet" kind="gold" centerX={0} y={810} label="领取" />
    <Button var="btnClose" skin="btn-close" right={20} y={20} />
    <SubTabs var="tabRewardType" centerX={0} y={HEIGHT} width={268} items={['首充', '登录礼']} />
    <RedDot var="rwdTip" right={212} top={HEIGHT - 4} />
  </box>
);
