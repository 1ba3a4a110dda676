import { FRiftRankCell, FRiftTop3Cell } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';

/** Who has come furthest down. */
export default (
  <RankingPanel title="神域排行" as={FRiftTop3Cell}>
    <FullList
      var="listRoles"
      cell={<RankedRow as={FRiftRankCell} isBrief score="labFloor" />}
      gapY={8}
      empty="三名之后，虚位以待"
      ink="tea"
    />
    <picture skin="row-selected" width={678} height={100}>
      <label var="labMyRank" x={6} width={92} centerY={0} height={56} size="head" bold tone="gain" textAlign="center" />
      <picture var="imgMyPort" x={106} y={15} width={70} height={70} />
      <picture var="imgMyBorder" skin="avatar-frame" x={99} y={8} width={84} height={84} />
      <label var="labMyName" x={196} width={290} centerY={0} height={34} size="name" bold />
      <label
        var="labMyFloor"
        right={22}
        centerY={0}
        width={180}
        height={34}
        size="name"
        bold
        tone="notice"
        textAlign="right"
      />
    </picture>
  </RankingPanel>
);
