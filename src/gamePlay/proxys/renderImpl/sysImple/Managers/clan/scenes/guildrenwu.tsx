import { ClanTaskCell } from '#classes';
import { Button, Card, FullList, FullPanel, Progress, Row } from '#kit';

const task = (
  <ClanTaskCell width={678} height={112}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="labDesc" x={28} y={16} width={330} height={32} bold />
    <label x={376} y={18} width={50} height={28} size="second" tone="soft" text="活跃" />
    <label name="val" x={426} y={16} width={70} height={32} size="name" bold tone="notice" />
    <Progress name="barTime" x={28} y={64} width={330} />
    <label name="labDone" x={376} y={62} width={110} height={28} size="second" tone="soft" />
    <Button name="btnAct" kind="mist" small x={506} y={20} label="前往" />
    <label name="finish" x={506} y={40} width={150} height={32} tone="off" textAlign="center" text="已完成" />
  </ClanTaskCell>
);

export default (
  <FullPanel title="宗门任务" coins={[]}>
    <Card>
      <Row gap={14}>
        <label width={90} tone="soft" text="活跃等级" />
        <label var="labLevel" grow size="name" bold />
        <Button var="btnRwd" kind="gold" small label="等级奖励" dot="imgTipRwd" />
      </Row>
      <Progress var="barPoints" text="labPoints" />
      <label var="labAttrs" size="second" tone="gain" />
    </Card>
    <FullList var="listTask" cell={task} />
  </FullPanel>
);
