import { GemChooseBox, GemComBox } from '#classes';
import { Actions, Button, Cost, FullList, ItemBox, Row, SmallSheet, SubTabs } from '#kit';

const choice = (i: number) => (
  <GemChooseBox name={`choice${i}`} x={18 + i * 216} y={52} width={208} height={176}>
    <ItemBox name="ctn" side={92} x={58} y={0} />
    <Button name="btnLess" skin="btn-minus" x={0} y={100} repeats="counts" />
    <label name="labCount" x={72} y={120} width={64} height={32} size="name" bold textAlign="center" />
    <Button name="btnMore" skin="btn-plus" x={136} y={100} repeats="counts" />
  </GemChooseBox>
);

const cell = (
  <GemComBox height={240}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="labName" x={24} y={14} width={340} height={32} size="name" bold />
    <label name="labLeft" right={24} y={16} width={240} height={28} size="second" tone="notice" textAlign="right" />
    {[0, 1, 2].map(choice)}
  </GemComBox>
);

export default (
  <SmallSheet grows title="一键合成" height={1060}>
    <box var="boxTabs" height={72}>
      <SubTabs
        var="tabSlot"
        gap={7}
        items={['武器', '衣服', '鞋子', '帽子'].map((label, i) => ({ label, hint: `imgTip${i}` }))}
      />
    </box>
    <FullList var="listRow" cell={cell} gapY={12} empty="没有可以合成的宝石" />
    <Row justify="center" height={44}>
      <Cost var="boxCost" width={220} />
    </Row>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="合成" />
    </Actions>
  </SmallSheet>
);
