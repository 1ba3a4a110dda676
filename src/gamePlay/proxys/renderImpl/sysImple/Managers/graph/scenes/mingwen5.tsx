/*
 * Lays out the confirmation before resolving, with a text above a sideways list of the yield
 * between two arrows. Four icons fit exactly: 4 * 88 + 3 * 8 = 376. The left arrow is the right
 * one mirrored.
 */
import { IconBox } from '#classes';
import { Actions, Button, Dialog, ItemBox, Row } from '#kit';
import { arrow } from './_parts';

const cell = (
  <IconBox width={88} height={88}>
    <ItemBox name="ctn" side={88} />
  </IconBox>
);

export default (
  <Dialog title="分解">
    <richText var="labTip" size="name" wrap height={68} textAlign="center" />
    <Row gap={5}>
      <picture var="imgPrev" {...arrow} scaleX={-1} />
      <list centred var="listItems" cell={cell} scroll="horizontal" width={376} height={88} gapX={8} />
      <picture var="imgNext" {...arrow} />
    </Row>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSell" label="分解" />
    </Actions>
  </Dialog>
);
