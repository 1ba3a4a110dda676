/*
 * Lays out the dialog in which a guild member chooses what to ask for: three pools, each with a
 * title, a note and a list that scrolls sideways, above the two buttons. The pools share one cell
 * and differ in the names by which code reaches their lists and notes.
 */
import { IconBox } from '#classes';
import { Actions, Button, Dialog, ItemBox, Row, Space } from '#kit';

/**
 * The frame for the chosen item is 100 wide around a cell of 88, hence the offset of -6 on each
 * side. The item ignores the mouse, so taps reach the cell.
 */
const item = (
  <IconBox width={88} height={88}>
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={100} height={100} visible={false} />
    <ItemBox name="ctn" side={88} mouseEnabled={false} />
  </IconBox>
);

const Pool = ({ title, list, note }: { title: string; list: string; note: string }) => (
  <box flow="column" gap={8} width={470}>
    <Row>
      <label bold text={title} />
      <Space />
      <label var={note} width={280} size="second" tone="off" textAlign="right" />
    </Row>
    <list var={list} cell={item} width={470} rows={1} gapX={16} scroll="horizontal" selectEnabled />
  </box>
);

export default (
  <Dialog title="求援">
    <label width={470} textAlign="center" text="每天求一次，同门当天帮你凑齐" />
    <Pool title="材料" list="listBase" note="labBase" />
    <Pool title="英雄碎片" list="listHero" note="labHero" />
    <Pool title="灵宠碎片" list="listPet" note="labPet" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="再想想" />
      <Button var="btnSure" label="求援" />
    </Actions>
  </Dialog>
);
