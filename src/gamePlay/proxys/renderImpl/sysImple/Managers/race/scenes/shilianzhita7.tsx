/*
 * Lays out the ranking dialog: two pages under tabs, and a bar for the player's own place that
 * stays visible on both. The pages cover the same area, so the prizes start hidden and the panel
 * switches between them. Lists repeat the cells row and gift, and get their data from the panel.
 */
import { RaceTowerRankCell } from '#classes';
import { ItemBox, PlacedDialog, place, RankTierRow, SubTabs, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * boxRank and labRank overlap because a place shows either a medal or a number. The frame is 78
 * wide around a head of 64, so it starts 7 further left and higher: 98 becomes 91, and 10 becomes
 * 3.
 */
const row = (
  <RaceTowerRankCell width={560} height={84} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="boxRank" {...place(16, 12, 60, 60)} />
    <label name="labRank" {...place(8, 22, 76, 40)} size="head" bold textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <picture name="border" skin="avatar-frame" {...place(91, 3, 78, 78)} />
    <label name="labName" {...place(184, 24, 200, 36)} size="name" bold />
    <label name="labCP" right={22} y={24} width={150} height={36} size="name" bold textAlign="right" />
  </RaceTowerRankCell>
);

/**
 * The panel hands over objects with a ctn field, which reaches the item by that name. Three cells
 * of 60 with two gaps of 4 make the 188 of listMyRwd.
 */
const gift = (
  <box width={60} height={60}>
    <ItemBox name="ctn" side={60} />
  </box>
);

/** The ranking of camp towers, and what its places get. */
export default (
  <PlacedDialog width={680} height={820} title="阵营塔排行">
    <SubTabs var="tabType" x={206} y={84} width={270} items={['排行', '奖励']} />
    <box var="boxRank" x={60} top={170} bottom={204} width={560}>
      <list var="listRank" {...whole} scroll="vertical" gapY={8} cell={row} />
    </box>
    <box var="boxRwd" x={60} top={170} bottom={204} width={560} visible={false}>
      <list var="listRwd" {...whole} scroll="vertical" gapY={8} cell={<RankTierRow cell={itemCell} width={560} />} />
    </box>
    <picture skin="row-selected" x={60} bottom={88} width={560} height={104}>
      <label var="labMyRank" {...place(8, 34, 96, 36)} bold tone="gain" textAlign="center" />
      <picture var="imgMyHead" {...place(112, 18, 68, 68)} />
      <picture var="imgBorder" skin="avatar-frame" {...place(105, 11, 82, 82)} />
      <label var="labMyName" {...place(200, 18, 190, 34)} size="name" bold />
      <label var="labMyCP" {...place(200, 54, 190, 32)} bold tone="notice" />
      <list var="listMyRwd" cell={gift} columns={3} rows={1} gapX={4} {...place(356, 22, 188, 60)} />
    </picture>
    <label
      x={60}
      bottom={48}
      width={560}
      height={28}
      size="second"
      tone="soft"
      textAlign="center"
      text="每周一按名次发放"
    />
  </PlacedDialog>
);
