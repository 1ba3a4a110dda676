import { StageRwdCell } from '#classes';
import { Actions, Button, FullPanel, GoalList, GoalRow, Row } from '#kit';

/** What stages that are cleared bring on top. */
export default (
  <FullPanel title="关卡礼" coins={[]}>
    <Row justify="center" gap={8} height={40}>
      <label tone="soft" text="已通关" />
      <label var="labProg" width={60} size="head" bold tone="notice" textAlign="center" />
      <label tone="soft" text="关" />
    </Row>
    <GoalList var="listRwds" cell={<GoalRow as={StageRwdCell} />} />
    <picture var="imgTipNext" free skin="arrow-down" centerX={0} bottom={92} />
    <Actions>
      <Button var="btnGet" label="全部领取" dot="imgTipGet" />
    </Actions>
  </FullPanel>
);
