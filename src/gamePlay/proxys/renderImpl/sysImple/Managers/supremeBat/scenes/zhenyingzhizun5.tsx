import { ChapionRankBox } from '#classes';
import { FullPanel, place, RankedRow } from '#kit';

/** How all of a camp stand. */
export default (
  <FullPanel title="同族榜" coins={[]}>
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
        <label {...place(476, 32, 80, 34)} tone="soft" textAlign="right" text="胜场" />
        <label var="labMyScore" {...place(560, 32, 96, 34)} size="name" bold textAlign="right" />
      </picture>
    </box>
  </FullPanel>
);
