import { RecastBox } from '#classes';
import { Actions, Button, Cost, FullList, Row, SmallSheet, SubTabs } from '#kit';
import { gemPick } from './_gemPick';

export default (
  <SmallSheet title="重铸" height={480}>
    <Row gap={20} height={72} pad={[0, 16]}>
      <label width={100} height={32} size="name" bold text="变成" />
      <SubTabs var="tabKind" gap={10} items={['甲', '乙', '丙']} />
    </Row>
    <FullList var="listGem" cell={gemPick(RecastBox, 104)} columns={6} gapX={10} gapY={4} empty="没有能重铸的宝石" />
    <Row justify="center" height={44}>
      <Cost var="boxCost" width={220} />
    </Row>
    <Actions>
      <Button var="btnRecast" label="重铸" />
    </Actions>
  </SmallSheet>
);
