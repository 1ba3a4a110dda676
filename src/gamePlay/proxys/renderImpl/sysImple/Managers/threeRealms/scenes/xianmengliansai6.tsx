import { Button, PlacedDialog, place, SubTabs, whole } from '#kit';

const fact = (
  <box width={270} height={40}>
    <label name="label" {...place(0, 4, 150, 32)} tone="soft" />
    <label name="value" {...place(150, 2, 120, 36)} size="name" bold />
  </box>
);

const fort = (
  <box width={135} height={40}>
    <label name="name" {...whole} width={135} height={40} textAlign="center" />
  </box>
);

const best = (
  <box width={270} height={88}>
    <picture skin="row" {...whole} />
    <label name="name" {...place(14, 8, 130, 32)} bold tone="notice" />
    <label name="who" {...place(14, 44, 240, 30)} size="second" />
    <label name="label" {...place(146, 10, 62, 28)} size="second" tone="soft" textAlign="right" />
    <label name="value" {...place(210, 8, 50, 32)} bold textAlign="right" />
  </box>
);

const rank = (label: string, look: string) => (
  <box width={570} height={90} mouseThrough>
    <label {...place(0, 24, 130, 40)} size="name" tone="soft" text="最终名次" />
    <label var={label} {...place(130, 8, 190, 72)} size="big" bold tone="notice" />
    <Button var={look} kind="mist" small {...place(410, 8, 160, 72)} label="看排行" />
  </box>
);

const head = (text: string) => <label height={34} size="name" bold text={text} />;

/** How a race ended. */
export default (
  <PlacedDialog width={700} height={900} title="收兵">
    <label var="saijiLab" {...place(65, 86, 570, 34)} size="second" tone="soft" textAlign="center" />
    <SubTabs var="tabXianMengJieGuo" x={65} y={126} width={570} items={['宗门', '个人']} />
    <box var="xianMengBox" flow="column" gap={10} {...place(65, 200, 570, 640)} mouseThrough>
      {rank('xianMengRankLab', 'xianMengLookRank')}
      <list var="xianMengZhanJiList" cell={fact} columns={2} gapX={20} gapY={0} rows={2} width={560} height={80} />
      {head('守住的据点')}
      <list var="xianMengShiLiList" cell={fort} columns={4} gapX={4} scroll="vertical" width={560} height={160} />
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
