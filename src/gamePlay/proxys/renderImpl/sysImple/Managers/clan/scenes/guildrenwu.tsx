/*
 * Lays out the guild's daily tasks: a card with the activity level, its progress and the
 * attributes it gives, above the list of tasks. ClanTaskManager fills the panel and ClanTaskCell
 * the rows.
 */
import { ClanTaskCell, EditorImg } from '#classes';
import { Button, Card, FullList, FullPanel, Progress, Row } from '#kit';

/**
 * `btnAct` and `finish` take the same place on the right, and the cell shows one or the other. The
 * label beside the bar holds the count, such as 2/5.
 */
const task = (
  <ClanTaskCell width={678} height={116}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture skin="btn-round" x={16} y={14} width={88} height={88} />
    <EditorImg name="icon" x={30} y={28} width={60} height={60} />
    <label name="labDesc" x={122} y={16} width={370} height={34} size="name" bold />
    <label x={122} y={62} width={48} height={30} size="second" tone="soft" text="活跃" />
    <label name="val" x={170} y={60} width={66} height={34} size="name" bold tone="notice" />
    <label name="labDone" x={240} y={62} width={60} height={30} size="second" tone="soft" />
    <Progress name="barTime" x={306} y={66} width={186} height={20} />
    <Button name="btnAct" kind="mist" small x={506} y={22} label="前往" />
    <label name="finish" x={506} y={42} width={150} height={32} tone="off" textAlign="center" text="已完成" />
  </ClanTaskCell>
);

/**
 * `imgTipRwd` is the dot on the reward button, which the manager binds to its tip.
 */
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
