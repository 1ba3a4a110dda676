import { StageRwdCell } from '#classes';
import { Actions, Button, FullList, FullPanel, ListRow, Row } from '#kit';
import itemCell from '#scenes/itemCell';

const state = { width: 110, height: 72, size: 'name', bold: true, textAlign: 'center', visible: false } as const;

const milestone = (
  <ListRow
    as={StageRwdCell}
    picture={<list name="listItems" cell={itemCell} columns={3} gapX={8} width={316} />}
    title="labTitle"
    action={
      <box width={110} height={72}>
        <label name="labGot" {...state} tone="off" text="已领取" />
        <label name="labOpen" {...state} tone="gain" text="可领取" />
        <label name="labRest" {...state} tone="soft" />
      </box>
    }
  />
);

/** What stages that are cleared bring on top. */
export default (
  <FullPanel title="关卡礼" coins={[]}>
    <Row justify="center" gap={8} height={40}>
      <label tone="soft" text="已通关" />
      <label var="labProg" width={60} size="head" bold tone="notice" textAlign="center" />
      <label tone="soft" text="关" />
    </Row>
    <FullList var="listRwds" cell={milestone} />
    <picture var="imgTipNext" free skin="arrow-down" centerX={0} bottom={92} />
    <Actions>
      <Button var="btnGet" label="全部领取" dot="imgTipGet" />
    </Actions>
  </FullPanel>
);
