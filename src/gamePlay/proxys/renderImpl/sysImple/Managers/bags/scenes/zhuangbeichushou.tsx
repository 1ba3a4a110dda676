/*
 * Lays out the dialog that sells gear by quality, with a choice and a count for each.
 */
import { Actions, Button, Choice, Column, Dialog, Row } from '#kit';

/**
 * The position of a name makes the `var` names of its row: index 2 gives `check2` and `labCount2`.
 * Another order would tie them to other qualities.
 */
const names = ['凡品', '良品', '珍品', '灵品'];

/** Which gear is sold at one go. */
export default (
  <Dialog title="自动出售">
    <label width={470} wrap textAlign="center" text="勾选的品质，一次卖掉。镶了宝石或刻了铭印的会留下。" />
    <Column width={360} gap={0}>
      {names.map((name, i) => (
        <Row height={72}>
          <Choice var={`check${i}`} label={name} width={200} />
          <label var={`labCount${i}`} grow tone="soft" textAlign="right" />
        </Row>
      ))}
    </Column>
    <Actions>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnSell" label="出售" />
    </Actions>
  </Dialog>
);
