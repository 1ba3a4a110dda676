import { PlacedDialog, RankRewardRow } from '#kit';

/** What the places of an event's ranking get. */
export default (
  <PlacedDialog width={730} height={1080} title="排名奖励">
    <label var="labIntro" x={60} y={84} width={610} height={28} size="second" tone="soft" textAlign="center" />
    <list
      var="listRwd"
      x={60}
      top={122}
      bottom={170}
      width={610}
      scroll="vertical"
      gapY={10}
      cell={<RankRewardRow width={610} />}
    />
    <picture skin="row-selected" x={60} bottom={76} width={610} height={80}>
      <label x={24} centerY={0} width={110} height={32} tone="soft" text="我的名次" />
      <label var="labRank" x={140} centerY={0} width={180} height={36} size="name" bold tone="gain" />
      <label
        var="labVal"
        right={24}
        centerY={0}
        width={220}
        height={36}
        size="name"
        bold
        tone="notice"
        textAlign="right"
      />
    </picture>
  </PlacedDialog>
);
