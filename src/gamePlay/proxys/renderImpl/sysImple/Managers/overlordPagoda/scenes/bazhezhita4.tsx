/*
 * Lays out the hero shop as a sheet with two pages, boxBuy and boxWish, which lie in the same
 * place; boxWish starts hidden, so a change of tabTask has to swap them. On the buying page the
 * wishes run along the top, the offers fill two rows of four, and the tier boxes stand below. An
 * offer's coin and price lie over btnBuy with their mouse input off, so that taps on them still
 * reach the button. labTip likewise lies over the strip of wishes and starts hidden, for when
 * there are none.
 */
import { OverLordOfferBox, OverLordShopBox } from '#classes';
import { Button, ItemBox, place, SubTabs, whole } from '#kit';
import { Coins, RunCamps, RunSheet } from './_run';
import { Wish } from './_wish';

/**
 * A wish in the strip above the offers, with a plus centred in it: (72 - 40) / 2 = 16. Six slots
 * take 6 × 72 plus 5 gaps of 10, or 482, so the most wishes allowed just fit the list's 484
 * without scrolling.
 */
const slot = (
  <OverLordShopBox width={72} height={72} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={72} />
    <picture name="add" skin="btn-plus" {...place(16, 16, 40, 40)} />
  </OverLordShopBox>
);

/** As wide as a quarter of the shelf. */
const offer = (
  <OverLordOfferBox width={168} height={192} ground="paper">
    <picture skin="card" {...whole} />
    <ItemBox name="ctn" side={92} {...place(38, 8, 92, 92)} mouseEnabled />
    <label name="labName" {...place(4, 102, 88, 28)} size="second" bold textAlign="right" />
    <label name="labStar" {...place(98, 104, 66, 26)} size="note" tone="notice" />
    <Button name="btnBuy" skin="btn-neutral-s" {...place(16, 132, 136, 54)} />
    <picture name="coin" skin="icon/token_206096.png" {...place(34, 142, 32, 32)} mouseEnabled={false} />
    <label name="labCost" {...place(64, 142, 76, 32)} size="name" bold textAlign="center" mouseEnabled={false} />
    <picture name="imgRise" skin="arrow-up" {...place(116, 72, 34, 34)} />
    <picture name="boxWished" skin="badge" {...place(14, 72, 62, 30)}>
      <label {...whole} size="note" bold ground="ink" textAlign="center" text="心愿" />
    </picture>
  </OverLordOfferBox>
);

/**
 * The order matters, as the index gives each box its var, check01 to check06, and its place. The
 * last starts at 5 × 102 = 510 and ends at 606, the full width of boxCheck, so a seventh would not
 * fit. The hero pool's tabStar repeats these labels in the same order.
 */
const tiers = ['5星', '6星', '8星', '11星', '凡蜕境', '化神境'];

/** Heroes for the run, and those that the player wishes for. */
export default (
  <RunSheet>
    <SubTabs var="tabTask" x={24} y={34} gap={8} items={['英雄购买', '心愿英雄']} />
    <Button var="btnHeroPool" kind="mist" small {...place(316, 34, 150, 60)} label="英雄池>>" />
    <box var="boxCost" {...place(494, 42, 160, 44)}>
      <Coins name="labCoins" x={0} y={0} />
    </box>
    <box var="boxBuy" {...place(0, 106, 750, 574)} mouseThrough>
      <label {...place(24, 20, 64, 32)} size="second" bold textAlign="center" text="心愿" />
      <picture var="imgL" skin="btn-arrow" {...place(96, 36, 32, 32)} scaleX={-1} anchorX={0.5} anchorY={0.5} />
      <list var="listCard" cell={slot} rows={1} gapX={10} scroll="horizontal" {...place(112, 0, 484, 72)} />
      <picture var="imgR" skin="btn-arrow" {...place(606, 36, 32, 32)} anchorX={0.5} anchorY={0.5} />
      <label
        var="labTip"
        {...place(112, 20, 502, 30)}
        size="second"
        tone="soft"
        textAlign="center"
        text="还没有心愿"
        visible={false}
      />
      <Button var="btnRefresh" small {...place(610, 0, 116, 72)} labelSize="second" label="刷新" />
      <list var="listShop" cell={offer} columns={4} gapX={10} gapY={8} {...place(24, 82, 702, 392)} />
      <label {...place(24, 490, 92, 28)} size="second" tone="soft" text="招揽范围" />
      <box var="boxCheck" {...place(120, 484, 606, 40)} mouseThrough>
        {tiers.map((tier, i) => (
          <checkBox
            var={`check0${i + 1}`}
            skin="subtab"
            {...place(i * 102, 0, 96, 40)}
            hitArea={[0, -16, 96, 72]}
            label={tier}
            labelSize="note"
            labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
          />
        ))}
      </box>
      <label
        {...place(24, 536, 702, 28)}
        size="note"
        tone="soft"
        textAlign="center"
        text="每次刷新，心愿英雄出现的概率更高！"
      />
    </box>
    <box var="boxWish" {...place(0, 106, 750, 574)} mouseThrough visible={false}>
      <RunCamps x={24} y={0} />
      <list
        var="listWish"
        cell={<Wish />}
        columns={5}
        gapX={28}
        gapY={8}
        scroll="vertical"
        {...place(38, 88, 674, 436)}
      />
      <label
        {...place(24, 532, 702, 30)}
        size="second"
        tone="soft"
        textAlign="center"
        text="注：最多选择六个心愿英雄"
      />
    </box>
  </RunSheet>
);
