import { Actions, Button, Card, Cost, ForgePage, lineCell, pickCell, Row, SubTabs, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <ForgePage>
    <SubTabs var="tabSlot" gap={7} items={['兵刃', '衣甲', '靴履', '头冠']} />
    <Row gap={20} height={122}>
      <list
        var="listAwake"
        cell={rewardCell}
        width={190}
        height={88}
        gapX={14}
        scroll="horizontal"
        rows={1}
        selectEnabled
      />
      <Card grow height={122} pad={[10, 24]} gap={8}>
        <list var="listGain" cell={lineCell()} width={420} height={30} columns={2} />
        <Row height={28} gap={10}>
          <label width={210} size="second" tone="soft" text="自带铭印／词条的机会" />
          <label var="labRate" grow size="second" bold tone="notice" />
        </Row>
      </Card>
    </Row>
    <Row justify="center" height={44}>
      <Cost var="boxCost" width={220} />
    </Row>
    <Actions>
      <Button var="btnBag" kind="neutral" label="换材料" />
      <Button var="btnComb" label="觉醒" />
    </Actions>
    <box free var="boxBag" {...whole} visible={false} mouseEnabled>
      <picture skin="card" {...whole} />
      <label left={24} top={16} width={400} height={32} size="name" bold text="选三件放进炉里，穿着的先卸下" />
      <list
        var="listMaterial"
        cell={pickCell}
        left={24}
        right={24}
        top={60}
        bottom={100}
        columns={6}
        gapX={6}
        gapY={8}
        scroll="vertical"
        selectEnabled
      />
      <Button var="btnMask" centerX={0} bottom={12} label="关闭" />
    </box>
  </ForgePage>
);
