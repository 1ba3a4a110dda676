/*
 * Lays out awakening as a RaiseSheet with one row added for the copies that it costs.
 */
import { ItemBox, RaiseSheet, Row } from '#kit';

export default (
  <RaiseSheet title="纹章觉醒" label="觉醒">
    <Row var="boxCopies" gap={16} height={92} justify="center">
      <label width={150} tone="soft" textAlign="right" text="同名纹章" />
      <ItemBox var="boxCopy" side={84} />
      <label var="labCopies" width={150} size="name" bold />
    </Row>
  </RaiseSheet>
);
