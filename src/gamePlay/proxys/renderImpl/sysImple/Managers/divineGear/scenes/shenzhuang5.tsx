import { Button, Cost, ItemBox, ResultPairs, Row, SmallSheet, SubTabs } from '#kit';

/** What came is kept only if the player wants it. */
export default (
  <SmallSheet title="神装重铸" height={640}>
    <box height={84}>
      <ItemBox var="icnThing" side={84} x={0} y={0} />
      <label var="labThing" x={104} y={18} width={280} height={48} size="title" brush />
      <SubTabs var="tabRoll" x={400} y={6} width={278} items={['重铸', '技能']} />
    </box>
    <ResultPairs heads={['现在', '新的']} empty="还没有词条，铸一次便有" />
    <label var="labClosed" height={30} tone="soft" textAlign="center" />
    <box height={44}>
      <Row live centerX={0} y={0} gap={20}>
        <Cost named var="cost0" width={180} />
        <Cost named var="cost1" width={180} />
      </Row>
    </box>
    <box height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnRoll" kind="neutral" label="重铸" />
        <Button var="btnSave" label="留下新的" />
      </Row>
    </box>
  </SmallSheet>
);
