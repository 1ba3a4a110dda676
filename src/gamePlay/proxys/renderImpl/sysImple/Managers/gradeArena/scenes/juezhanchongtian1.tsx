import { Button, Card, Dialog, Fact, place, SubTabs, whole } from '#kit';

/** What the player has done in a season, or in all of them. */
export default (
  <Dialog title="战绩">
    <SubTabs var="tabRstType" items={['历来', '赛季']} />
    <box height={56} width={470} mouseThrough>
      <box var="boxSeason" {...whole} mouseThrough>
        <Button var="btnPreSeason" skin="btn-arrow" {...place(70, 2, 52, 52)} scaleX={-1} />
        <label var="labSeason" {...place(135, 8, 200, 40)} size="name" bold textAlign="center" />
        <Button var="btnNextSeason" skin="btn-arrow" {...place(348, 2, 52, 52)} />
      </box>
    </box>
    <Card>
      <Fact label="段位" value="labLev" />
      <Fact label="积分" value="labPoints" />
      <Fact label="名次" value="labRank" />
      <Fact label="最高段位" value="labTopLev" />
      <Fact label="最高积分" value="labTopPoints" />
      <Fact label="胜场" value="labWinT" />
      <Fact label="胜率" value="labWinRate" />
      <Fact label="最长连胜" value="labComboWin" />
      <Fact label="最高伤害" value="labTopDmg" />
    </Card>
    <picture skin="card" width={470} height={146}>
      <label {...place(18, 10, 200, 28)} size="second" tone="soft" text="最强对手" />
      <label var="labNull" {...whole} tone="off" textAlign="center" text="还没有交过手" />
      <box var="boxBestFoe" {...whole}>
        <picture var="imgFoePort" {...place(25, 53, 64, 64)} />
        <picture var="imgFoePortBorder" skin="avatar-frame" {...place(18, 46, 78, 78)} />
        <label var="labFoeName" {...place(112, 46, 170, 34)} bold />
        <label var="labFoeLev" {...place(112, 84, 120, 30)} size="second" tone="soft" />
        <label var="labFoeCP" {...place(272, 38, 186, 30)} size="second" textAlign="right" />
        <label var="lab2" {...place(272, 70, 186, 30)} size="second" textAlign="right" />
        <label var="lab3" {...place(272, 102, 186, 30)} size="second" textAlign="right" />
      </box>
    </picture>
  </Dialog>
);
