import { CountryRankCell } from '#classes';
import { FullList, PlacedDialog, place, RankRewardRow, SubTabs, whole } from '#kit';

const row = (
  <CountryRankCell width={590} height={100} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(20, 22, 56, 56)} />
    <label name="labRank" {...place(10, 28, 76, 44)} size="head" bold textAlign="center" />
    <picture name="imgHeadBg" skin="cell-empty" {...place(110, 12, 76, 76)} />
    <picture name="imgHead" {...place(114, 16, 68, 68)} />
    <picture name="border" skin="avatar-frame" {...place(106, 8, 84, 84)} />
    <picture name="imgCamp" {...place(196, 18, 64, 64)} />
    <label name="labName" {...place(260, 32, 190, 36)} bold />
    <label name="labPoint" {...place(450, 32, 120, 36)} size="name" bold tone="notice" textAlign="right" />
  </CountryRankCell>
);

/** Who has done most for the war, and what that brings. */
export default (
  <PlacedDialog width={710} height={1060} title="功劳簿">
    <SubTabs var="tabRank" x={60} y={92} width={590} items={['功劳', '个人奖励', '阵营奖励']} />
    <box x={60} top={170} bottom={80} width={590} mouseThrough>
      <box var="boxRank" flow="column" {...whole} mouseThrough>
        <FullList var="listRank" cell={row} gapY={10} empty="还没有人立功" ink="cat" />
      </box>
      <box var="boxRwd" flow="column" gap={10} {...whole} mouseThrough visible={false}>
        <label height={28} size="second" tone="soft" textAlign="center" text="赛季结束时按名次寄到邮箱" />
        <FullList var="listRwd" cell={<RankRewardRow width={590} />} gapY={10} />
      </box>
    </box>
  </PlacedDialog>
);
