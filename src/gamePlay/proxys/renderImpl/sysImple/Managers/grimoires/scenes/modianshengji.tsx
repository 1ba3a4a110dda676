/*
 * Adds to the common raise sheet the box that opens the choice of copies, their count and the
 * refund line, which GrimoiresUpLevelPanel fills through their `var` names.
 */
import { ItemBox, RaiseSheet, Row } from '#kit';

export default (
  <RaiseSheet title="魔典升级" label="升级">
    <Row var="boxCopies" gap={16} height={92} justify="center">
      <label width={150} tone="soft" textAlign="right" text="同名魔典" />
      <ItemBox var="boxCopy" side={84} />
      <label var="labCopies" width={150} size="name" bold />
    </Row>
    <label var="labBack" height={30} size="second" tone="gain" textAlign="center" />
  </RaiseSheet>
);
