/*
 * Lays out a result dialog in which two tabs share one area: the guild's box and the player's box
 * have the same place, and the player's starts hidden. Both begin with the same rank banner and
 * stack their headings and lists below it in a column. The cells above are sized so that their
 * columns and gaps fit the width of the lists that use them.
 */
import { Button, PlacedDialog, place, SubTabs, whole } from '#kit';

/**
 * Two columns of 270 with a gap of 20 fill the 560 of a list exactly; two rows of 40 with a gap of
 * 4 need 84 of its 90.
 */
const fact = (
  <box width={270} height={40}>
    <label name="label" {...place(0, 4, 150, 32)} tone="soft" />
    <label name="value" {...place(150, 2, 120, 36)} size="name" bold />
  </box>
);

/** A number with its name below. */
const feat = (
  <box width={180} height={84}>
    <picture skin="card" {...whole} />
    <label name="value" {...place(0, 6, 180, 42)} size="head" bold tone="notice" textAlign="center" />
    <label name="label" {...place(0, 48, 180, 28)} size="second" tone="soft" textAlign="center" />
  </box>
);

/**
 * Four columns of 135 with gaps of 4 take 552 of 560. The list is two rows high and scrolls for
 * more.
 */
const fort = (
  <box width={135} height={40}>
    <label name="name" {...whole} width={135} height={40} textAlign="center" />
  </box>
);

/**
 * Two rows of 88 with a gap of 8 make exactly the list's height of 184. That list doesn't scroll,
 * so there is room for four entries.
 */
const best = (
  <box width={270} height={88}>
    <picture skin="row" {...whole} />
    <label name="name" {...place(14, 8, 130, 32)} bold tone="notice" />
    <label name="who" {...place(14, 44, 240, 30)} size="second" />
    <label name="label" {...place(146, 10, 62, 28)} size="second" tone="soft" textAlign="right" />
    <label name="value" {...place(210, 8, 50, 32)} bold textAlign="right" />
  </box>
);

/**
 * The banner stands in both boxes of one dialog, so the vars of its rank and its button are passed
 * in to keep them apart.
 */
const rank = (label: string, look: string) => (
  <box width={570} height={90} mouseThrough>
    <picture skin="row-selected" {...whole} />
    <label {...place(24, 26, 120, 40)} size="name" bold text="最终名次" />
    <label var={label} {...place(150, 10, 190, 72)} size="big" bold tone="notice" />
    <Button var={look} kind="mist" small {...place(396, 9, 160, 72)} label="看排行" />
  </box>
);

/**
 * It has no place of its own, as the column around it sets that. Its height of 34 counts there:
 * the guild's box uses 510 for its six parts and 50 for gaps, 560 of 640.
 */
const head = (text: string) => <label height={34} size="name" bold text={text} />;

/** How a race ended. */
export default (
  <PlacedDialog width={700} height={870} title="收兵">
    <label var="saijiLab" {...place(65, 86, 570, 34)} size="second" tone="soft" textAlign="center" />
    <SubTabs var="tabXianMengJieGuo" x={65} y={126} width={570} items={['宗门', '个人']} />
    <box var="xianMengBox" flow="column" gap={10} {...place(65, 200, 570, 640)} mouseThrough>
      {rank('xianMengRankLab', 'xianMengLookRank')}
      <list var="xianMengZhanJiList" cell={feat} columns={3} gapX={15} rows={1} width={570} height={84} />
      {head('守住的据点')}
      <list var="xianMengShiLiList" cell={fort} columns={4} gapX={4} scroll="vertical" width={560} height={84} />
      {head('阵前之首')}
      <list var="xianMengZhanChuXiongList" cell={best} columns={2} gapX={16} gapY={8} width={560} height={184} />
    </box>
    <box var="geRenBox" flow="column" gap={14} {...place(65, 200, 570, 640)} mouseThrough visible={false}>
      {rank('geRenRankLab', 'geRenLookRank')}
      {head('积分')}
      <list var="geRenDetailList" cell={fact} columns={2} gapX={20} gapY={4} width={560} height={90} />
      {head('战绩')}
      <list var="geRenZhanJiList" cell={fact} columns={2} gapX={20} gapY={4} width={560} height={90} />
    </box>
  </PlacedDialog>
);
