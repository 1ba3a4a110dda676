/*
 * Lays out the dialog in which players pick a lot to put into the treasury; ClanTreasuryGivePanel
 * supplies the lots.
 */
import { ClanTreasuryGiveCell } from '#classes';
import { Actions, Button, Column, Dialog, FullList, ItemBox } from '#kit';

/**
 * ClanTreasuryGiveCell finds `ctn`, `labName`, `labGain` and `btnPut` by these names, so rename
 * them in both places.
 */
const lot = (
  <ClanTreasuryGiveCell width={500} height={112}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="ctn" side={84} x={16} y={14} />
    <label name="labName" x={116} y={22} width={230} height={32} bold />
    <label name="labGain" x={116} y={60} width={240} height={28} size="second" tone="soft" />
    <Button name="btnPut" kind="gold" small x={358} y={20} width={126} label="存入" />
  </ClanTreasuryGiveCell>
);

export default (
  <Dialog title="存入宝库">
    <Column width={500} height={560}>
      <FullList var="listGive" cell={lot} empty="背包里没有宝库要的东西" />
    </Column>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
