/*
 * Lays out the dialog where an offering is picked, with a hidden check mark on each cell.
 */
import { SAChaosCell } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';

const offering = (
  <SAChaosCell width={142} height={150} mouseEnabled>
    <ItemBox name="ctn" side={104} x={19} y={0} />
    <label name="labNum" x={0} y={110} width={142} height={32} bold textAlign="center" />
    <picture name="chosen" skin="check-on" x={86} y={66} width={44} height={44} visible={false} />
  </SAChaosCell>
);

/**
 * 3 x 142 + 2 x 22 = 470 and 2 x 150 + 14 = 314: six offerings fit.
 */
export default (
  <Dialog title="选供品">
    <list var="listItem" cell={offering} width={470} height={314} columns={3} gapX={22} gapY={14} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
