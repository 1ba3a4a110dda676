/*
 * Lays out a forge page for awakening a piece: tabs for four slots, a card that leads from the
 * present piece to what it can become, with the gains and the rate, then the cost and the buttons.
 * The materials are chosen in a box on the same page, which has its own list and close button.
 */
import { Actions, Button, Cost, ForgePage, ItemBox, lineCell, pickCell, Row, SubTabs, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * boxBag stands last so that it is drawn over the rest, and it takes the mouse so that clicks
 * don't reach what it covers. It starts hidden and has to be shown by whoever uses the page.
 */
export default (
  <ForgePage>
    <SubTabs
      var="tabSlot"
      gap={7}
      items={['兵刃', '衣甲', '靴履', '头冠'].map((label, i) => ({ label, hint: `imgTip${i}` }))}
    />
    <picture skin="card" width={678} height={130}>
      <ItemBox var="icnNow" side={88} x={30} y={20} />
      <picture skin="btn-arrow" x={132} y={44} width={40} height={40} />
      <list
        var="listAwake"
        cell={rewardCell}
        x={186}
        y={20}
        width={96}
        height={90}
        gapX={14}
        scroll="horizontal"
        rows={1}
        selectEnabled
      />
      <list var="listGain" cell={lineCell()} x={306} y={24} width={350} height={30} columns={2} />
      <label x={306} y={74} width={230} height={28} size="second" tone="soft" text="自带铭印／词条的机会" />
      <label var="labRate" x={540} y={74} width={116} height={28} size="second" bold tone="notice" />
    </picture>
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
