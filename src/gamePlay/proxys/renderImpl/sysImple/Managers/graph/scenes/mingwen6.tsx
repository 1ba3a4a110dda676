/*
 * Lays out the inscription gallery: five tabs above a sideways list between arrows. The order of
 * the tabs must agree with _indexs in GraphCardPanel, which turns a tab's position into a kind. At
 * 376 wide the list shows two cells and 56 of a third, which hints that it scrolls.
 */
import { GraphBagGrid, TabNav } from '#classes';
import { Actions, Button, Dialog, Row } from '#kit';
import { arrow, carving } from './_parts';

/**
 * One string of label colours, shared by the five tabs.
 */
const COLOURS = '#5A5A5A,#5A5A5A,#EDEEF0';

const cell = (
  <GraphBagGrid width={140} height={140}>
    {carving(140)}
    <picture name="worn" skin="check-on" visible={false} />
  </GraphBagGrid>
);

/** A tab for each kind; the fourth and fifth have skills. */
export default (
  <Dialog title="铭文图鉴">
    <TabNav var="tabType" flow="row" selectedIndex={0}>
      {['锋', '山', '行', '鸣', '归'].map((label, i) => (
        <button name={`item${i}`} skin="subtab" width={92} label={label} labelColors={COLOURS} />
      ))}
    </TabNav>
    <Row gap={5}>
      <picture var="imgPrev" {...arrow} scaleX={-1} />
      <list var="listGraph" cell={cell} scroll="horizontal" width={376} height={140} gapX={20} selectEnabled />
      <picture var="imgNext" {...arrow} />
    </Row>
    <Actions>
      <Button var="btnSure" label="确定" />
    </Actions>
  </Dialog>
);
