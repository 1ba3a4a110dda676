import { ChapionRankBox } from '#classes';
import { place, RankedRow, RankingPanel } from '#kit';

/** How all of a camp stand. */
export default (
  <RankingPanel title="同族榜">
    <box grow mouseThrough>
      <list
        var="listRank"
        cell={<RankedRow as={ChapionRankBox} />}
        scroll="vertical"
        gapY={8}
        left={0}
        right={0}
        top={0}
        bottom={112}
      />
      <picture var="myRank" skin="row-selected" left={0} right={0} bottom={0} height={100}>
        <label var="labMyRank" {...place(4, 28, 92, 44)} size="head" bold textAlign="center" />
        <picture var="imgMyHead" {...place(104, 18, 64, 64)} />
        <picture var="imgMyPortBorder" skin="avatar-frame" {...place(97, 11, 78, 78)} />
        <label var="labMyName" {...place(190, 16, 280, 34)} size="name" bold />
        <label var="labMyCP" {...place(190, 54, 250, 28)} size="second" tone="soft" />
        <label var="labMyScore" {...place(500, 32, 156, 34)} size="name" bold textAlign="right" />
      </picture>
    </box>
  </RankingPanel>
);
