import { ChapionRankBox } from '#classes';
import { FullList, FullPanel, place, RankedRow, RankRewardRow, Stakes, SubTabs, whole } from '#kit';

/** The ranking of a tournament, the player's own place with what it gets, and what all places get. */
export default (
  <FullPanel title="夺魁榜" coins={[]}>
    <SubTabs var="tabType" items={['排名', '奖励']} />
    <box grow mouseThrough>
      <box var="boxRank" flow="column" gap={12} {...whole} mouseThrough>
        <box height={28} mouseThrough>
          <label {...place(190, 0, 200, 28)} size="second" tone="soft" text="参赛者" />
          <label var="titleScore" {...place(476, 0, 180, 28)} size="second" tone="soft" textAlign="right" text="积分" />
        </box>
        <FullList var="listRank" cell={<RankedRow as={ChapionRankBox} />} gapY={8} />
        <picture var="boxOwn" skin="row-selected" width={678} height={166}>
          <label var="labMyRank" {...place(4, 26, 92, 44)} size="name" bold tone="gain" textAlign="center" />
          <picture var="imgHead" {...place(104, 14, 64, 64)} />
          <picture var="imgBorder" skin="avatar-frame" {...place(97, 7, 78, 78)} />
          <label var="labName" {...place(190, 14, 250, 34)} size="name" bold />
          <label var="labCP" {...place(190, 50, 250, 28)} size="second" tone="soft" />
          <label var="labScore" {...place(476, 28, 180, 34)} size="name" bold textAlign="right" />
          <label var="labGets" {...place(24, 106, 150, 30)} size="second" tone="soft" text="这一名可得" />
          <Stakes var="listRwdRank" side={64} count={5} x={190} y={90} />
        </picture>
      </box>
      <box var="boxRwd" flow="column" {...whole} mouseThrough visible={false}>
        <FullList var="listRwd" cell={<RankRewardRow />} gapY={8} />
      </box>
      <label
        var="imgNull"
        {...place(0, 240, 678, 40)}
        tone="soft"
        textAlign="center"
        text="榜上还没有名字"
        visible={false}
      />
      <picture var="imgRankNext" skin="arrow-down" centerX={0} bottom={180} visible={false} />
      <picture var="imgTipMore" skin="arrow-down" centerX={0} bottom={-14} visible={false} />
    </box>
  </FullPanel>
);
