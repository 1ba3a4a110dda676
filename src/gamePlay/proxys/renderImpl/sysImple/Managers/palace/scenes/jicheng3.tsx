/*
 * Lays out a dialog with a line of text above a four-column list of heroes, where an empty list
 * says that none fits.
 */
import { PalaceCell } from '#classes';
import { Dialog, FullList, ItemBox } from '#kit';

/**
 * The picture takes 108 of the 142 in height, which leaves 34 for the name below.
 */
const hero = (
  <PalaceCell width={108} height={142} mouseEnabled>
    <ItemBox name="ctn" side={108} />
    <picture name="lock" skin="lock" left={4} top={34} width={30} height={30} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </PalaceCell>
);

/** Heroes to choose one from. */
export default (
  <Dialog title="选择英雄">
    <label var="labDesc" width={470} tone="soft" textAlign="center" />
    <box flow="column" width={470} height={656}>
      <FullList var="listCard" cell={hero} columns={4} selectEnabled empty="没有符合条件的英雄" />
    </box>
  </Dialog>
);
