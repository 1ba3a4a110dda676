/*
 * Lays out a confirmation with a text and a grid of what is gained. The list holds four columns, 4
 * * 100 + 3 * 23 = 469 of 470, and shows two rows, 2 * 100 + 14 = 214, before it scrolls.
 */
import { IconBox } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';

const cell = (
  <IconBox width={100} height={100}>
    <ItemBox name="ctn" side={100} />
  </IconBox>
);

/** What taking things apart brings. */
export default (
  <Dialog title="分解">
    <label var="labDesc" size="name" wrap height={68} textAlign="center" />
    <list
      centred
      var="listItems"
      cell={cell}
      scroll="vertical"
      columns={4}
      width={470}
      height={214}
      gapX={23}
      gapY={14}
    />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="分解" />
    </Actions>
  </Dialog>
);
