import { ViewSwitcher, YBPayRankListBox, YBPayRankTopBox } from '#classes';
import { Button, EventPage, FullList, Help, whole } from '#kit';

const top = (
  <YBPayRankTopBox width={218} height={190}>
    <picture skin="card" {...whole} />
    <picture name="imgRank" width={1} height={1} visible={false} />
    <box name="imgRankBox" x={73} y={20} width={72} height={72}>
      <ViewSwitcher />
      <picture name="1st" skin="rank-1" width={72} height={72} />
      <picture name="2nd" skin="rank-2" width={72} height={72} />
      <picture name="3rd" skin="rank-3" width={72} height={72} />
    </box>
    <label name="labName" x={8} y={112} width={202} height={34} size="name" bold textAlign="center" />
    <label name="labFloor" x={8} y={146} width={202} height={30} size="second" tone="notice" textAlign="center" />
  </YBPayRankTopBox>
);

const row = (
  <YBPayRankListBox width={678} height={84} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="imgRank" x={20} y={14} width={56} height={56} />
    <label name="labRank" x={4} width={88} centerY={0} height={44} size="head" bold textAlign="center" />
    <picture name="imgHead" x={104} y={10} width={64} height={64} />
    <picture name="imgFrame" skin="avatar-frame" x={97} y={3} width={78} height={78} />
    <label name="name" x={190} centerY={0} width={260} height={34} size="name" bold />
    <label name="val" right={22} centerY={0} width={180} height={34} size="name" bold textAlign="right" />
  </YBPayRankListBox>
);

/** Who has spent most across servers. */
export default (
  <EventPage>
    <Help free var="btnIntro" right={10} top={10} />
    <list var="listTop" width={678} height={190} columns={3} gapX={12} cell={top} />
    <FullList var="listRank" cell={row} gapY={8} empty="还没有人上榜" ink="cat" />
    <picture skin="row-selected" width={678} height={96}>
      <label var="labRank" x={4} centerY={0} width={88} height={36} size="name" bold tone="gain" textAlign="center" />
      <picture var="imgHead" x={104} y={16} width={64} height={64} />
      <picture var="imgFrame" skin="avatar-frame" x={97} y={9} width={78} height={78} />
      <label var="labMyName" x={190} y={12} width={260} height={34} size="name" bold />
      <label var="labVal" x={190} y={50} width={260} height={32} size="name" bold tone="notice" />
      <Button var="btnRwd" kind="gold" small right={16} y={12} label="排名奖励" />
    </picture>
  </EventPage>
);
