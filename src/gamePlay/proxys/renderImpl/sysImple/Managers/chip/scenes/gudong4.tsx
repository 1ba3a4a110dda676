import { Button, Choice, Cost, FullPanel, ItemBox, ResultPairs, Row, wishCell } from '#kit';

export default (
  <FullPanel title="古玩重洗" coins={[]} help="btnTip" gap={14}>
    <picture skin="card-dark" ground="ink" width={678} height={180}>
      <picture skin="burst" centerX={0} centerY={0} width={260} height={260} alpha={0.25} />
      <ItemBox var="boxItem" side={130} x={40} y={25} />
      <label var="labName" x={200} y={40} width={430} height={50} size="title" brush />
      <label x={200} y={100} width={430} height={32} tone="soft" text="换个地方看，它又认了别家。" />
    </picture>
    <ResultPairs />
    <Row height={72} gap={14}>
      <Choice var="checkUseProp" label="指定" width={130} />
      <ItemBox var="icnProp" side={64} />
      <label var="labProp" width={260} height={32} bold />
    </Row>
    <list var="listWish" cell={wishCell} width={678} height={292} gapY={12} />
    <Row justify="center" gap={20} height={44}>
      <Cost var="boxCost1" width={200} />
      <Cost var="boxCost2" width={200} />
    </Row>
    <box height={80}>
      <Button var="btnRoll" kind="neutral" x={70} label="重洗" />
      <Button var="btnSave" x={388} label="留下新的" />
    </box>
  </FullPanel>
);
