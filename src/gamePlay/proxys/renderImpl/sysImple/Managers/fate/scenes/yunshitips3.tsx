import { FullList, Row, SmallSheet } from '#kit';
import { charmCell } from './_charmCell';

/** All charms. */
export default (
  <SmallSheet title="运势背包" height={940}>
    <Row height={34} pad={[0, 14]}>
      <label grow tone="soft" text="背包放满时，先吞噬或进阶一些" />
      <label var="labSize" width={140} size="name" bold textAlign="right" />
    </Row>
    <FullList var="listCharm" cell={charmCell} columns={5} gapX={26} gapY={14} empty="还没有运势" selectEnabled />
  </SmallSheet>
);
