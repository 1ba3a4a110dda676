/*
 * Lays out the dialog for choosing heroes: the places to fill on top, the heroes to choose from in
 * a list below, then a description and the button that confirms. The marks in the cells start
 * hidden, so the code behind must show them.
 */
import { CardConvertBagBox, CardConvertItemBox } from '#classes';
import { Actions, Button, Dialog, FullList, ItemBox, whole } from '#kit';

/**
 * Two places of 100 with a gap of 20 fill the list's width of 220 exactly.
 */
const seat = (
  <CardConvertItemBox width={100} height={100} mouseEnabled>
    <picture skin="cell-empty" {...whole} />
    <ItemBox name="ctn" side={100} />
    <picture name="imgAdd" skin="btn-plus" centerX={0} centerY={0} width={50} height={50} visible={false} />
    <picture name="imgHere" skin="cell-selected" x={-6} y={-6} width={112} height={112} visible={false} />
  </CardConvertItemBox>
);

/**
 * The mark reaches 6 past the icon on each side: 126 + 12 = 138.
 */
const hero = (
  <CardConvertBagBox width={126} height={158} mouseEnabled>
    <ItemBox name="ctn" side={126} />
    <picture name="imgConvert" skin="cell-selected" x={-6} y={-6} width={138} height={138} visible={false}>
      <picture skin="check-on" centerX={0} centerY={0} />
    </picture>
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </CardConvertBagBox>
);

/** Heroes that can be given. */
export default (
  <Dialog title="选择英雄">
    <box height={112}>
      <list var="listItem" centerX={0} y={6} width={220} height={100} columns={2} gapX={20} cell={seat} />
    </box>
    <box flow="column" width={430} height={480}>
      <FullList var="listCard" cell={hero} columns={3} selectEnabled />
    </box>
    <richText var="htmlDesc" width={470} height={84} size="second" wrap textAlign="center" />
    <Actions>
      <Button var="btnSure" label="确定" />
    </Actions>
  </Dialog>
);
