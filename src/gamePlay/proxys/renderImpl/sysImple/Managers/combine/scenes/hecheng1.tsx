/*
 * Lays out a forge page with tabs for four slots, a row of mergers to choose from, the steps, the
 * gold, and buttons for one merger or all. The tabs name their dots by position, imgTip0 to
 * imgTip3.
 */
import { EquipComBox } from '#classes';
import { Actions, Amount, Button, Caption, ForgePage, ItemBox, RedDot, Row, StepRow, SubTabs } from '#kit';

/**
 * The frame is 120 wide from -8, so it stands out 8 on both sides of the 104 item box.
 */
const cell = (
  <EquipComBox width={104} height={116} mouseEnabled>
    <ItemBox name="ctn" side={104} />
    <Caption name="stock" left={0} right={8} y={76} height={26} size="second" textAlign="right" />
    <picture name="selectBox" skin="cell-selected" x={-8} y={-8} width={120} height={120} visible={false} />
    <RedDot quiet name="tip" />
  </EquipComBox>
);

export default (
  <ForgePage>
    <SubTabs
      var="tabSlot"
      gap={7}
      items={['兵刃', '衣甲', '靴履', '头冠'].map((label, i) => ({ label, dot: `imgTip${i}` }))}
    />
    <list var="listMerge" cell={cell} width={678} height={116} gapX={20} scroll="horizontal" rows={1} selectEnabled />
    <StepRow />
    <Row justify="center" height={36}>
      <Amount var="labGold" icon="coin-gold" size="body" />
    </Row>
    <Actions>
      <Button var="btnAll" kind="neutral" label="全部合成" />
      <Button var="btnCom" label="合成" />
    </Actions>
  </ForgePage>
);
