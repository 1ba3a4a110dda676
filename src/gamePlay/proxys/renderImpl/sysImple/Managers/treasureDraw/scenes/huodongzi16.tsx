/*
 * Lays out the table of the draw: two tabs, a strip with five items and a gift button, the cards,
 * and a foot with the lantern count, the main button and the way to the log. `boxNone` lies over
 * the same spot as `listItemCard` and imitates its grid with eight faded backs, so both must be
 * moved together. Its steps are a card plus a gap: 140 + 16 = 156 across and 186 + 18 = 204 down,
 * which puts the back with i = 5 at x 35 + 156 = 191, y 204.
 */
import { IconBox, QixiLootCard } from '#classes';
import { Broad, Button, Caption, Help, ItemBox, LotteryStage, Odds, place, Shine, SubTabs, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * One cell of `listItemCard`. Four of them with three gaps fill its width, 4 × 140 + 3 × 16 = 608,
 * and two rows its height, 2 × 186 + 18 = 390. `face` comes after `back` and has its size, so it
 * covers it while visible. The item box sits in the middle: 20 + 100 + 20 = 140 and 43 + 100 + 43
 * = 186. The frame reaches 8 beyond each edge, half the gap between columns.
 */
const card = (
  <QixiLootCard width={140} height={186} anchorX={0.5} anchorY={0.5}>
    <picture name="back" skin="ui/fest/lotusCard.webp" {...whole} />
    <IconBox name="face" {...whole}>
      <picture skin="ui/fest/lotusOpen.webp" {...whole} />
      <ItemBox name="ctn" side={100} x={20} y={43} />
    </IconBox>
    <picture name="selectBox" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
  </QixiLootCard>
);

/** Lanterns on the water, and cards that they bring. */
export default (
  <LotteryStage grows art="ui/fest/lanternMere.webp" artAt={place(-36, 0, 750, 1060)} foot="#5A3A3A">
    <Help var="btnIntro" {...place(602, 2, 72, 72)} />
    <SubTabs
      var="tabType"
      x={199}
      y={84}
      width={280}
      items={[
        { label: '荷灯', dot: 'imgTipTab0' },
        { label: '描金荷灯', dot: 'imgTipTab3' },
      ]}
    />
    <box {...place(24, 170, 630, 150)} ground="ink">
      <picture skin="card-dark" {...whole} />
      <label {...place(20, 10, 420, 30)} bold tone="gilt" text="今夜水上的好东西" />
      <list
        var="listItemZS"
        cell={itemCell}
        columns={5}
        rows={1}
        gapX={8}
        {...place(20, 44, 532, 100)}
        scaleX={0.9}
        scaleY={0.9}
      />
      <Button var="btnGift" skin="btn-round" {...place(530, 26, 76, 76)}>
        <Shine />
        <picture skin="chest" {...place(13, 12, 50, 50)} />
        <Caption {...place(-22, 72, 120, 28)} size="second" text="奖励" />
      </Button>
    </box>
    <Broad most={1.08} share={0.5}>
      <list var="listItemCard" cell={card} columns={4} rows={2} gapX={16} gapY={18} {...place(35, 360, 608, 390)} />
      <box var="boxNone" {...place(0, 360, 678, 400)} ground="ink" mouseEnabled={false} visible={false}>
        {Array.from({ length: 8 }, (_, i) => (
          <picture
            skin="ui/fest/lotusCard.webp"
            {...place(35 + (i % 4) * 156, i < 4 ? 0 : 204, 140, 186)}
            alpha={0.55}
          />
        ))}
        <picture skin="sign" {...place(109, 168, 460, 60)}>
          <label {...whole} bold textAlign="center" text="手里没有灯，水面空着" />
        </picture>
      </box>
    </Broad>
    <box left={0} right={0} bottom={0} height={150} ground="ink" mouseThrough>
      <picture skin="shade-foot" {...whole} />
      <picture skin="pill" {...place(30, 64, 170, 48)}>
        <picture var="imgIcon" {...place(4, -4, 56, 56)} mouseEnabled hitArea={[-8, -8, 72, 72]} />
        <label var="labCnt" {...place(66, 8, 96, 32)} size="name" bold />
      </picture>
      <Odds x={59} y={4} />
      <Button var="btnSure" x={229} y={46} label="" />
      <Caption var="labReward" {...place(500, 52, 150, 72)} mouseEnabled text="翻牌记录" />
    </box>
  </LotteryStage>
);
