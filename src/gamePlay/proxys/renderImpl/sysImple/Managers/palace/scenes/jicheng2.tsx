/*
 * Lays out a dialog with a sideways list of what a transfer returns, an arrow at either end of it
 * and buttons to cancel or go on. It holds layout only: texts and entries come from whoever fills
 * the parts named by `var`.
 */
import { IconBox, ListNullShow } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';

/** Four fit in. */
const SIDE = 100;

/**
 * Four cells and three gaps take 4 × 100 + 3 × 12 = 436 of the list's 437.
 */
const item = (
  <IconBox width={SIDE} height={SIDE}>
    <ItemBox name="ctn" side={SIDE} />
  </IconBox>
);

/**
 * Anchored in the middle, so that a quarter turn leaves it in place.
 */
const arrow = { skin: 'arrow-up', width: 28, height: 28, anchorX: 0.5, anchorY: 0.5, y: 36, visible: false } as const;
const before = <picture var="imgPre" x={-16} rotation={-90} {...arrow} />;
const after = <picture var="imgNext" x={458} rotation={90} {...arrow} />;

/** What comes back of the heroes that a transfer uses up. */
export default (
  <Dialog title="转移返还">
    <Button free var="btnClose" skin="btn-close" right={20} top={-4} />
    <richText var="htmlDesc" width={470} height={34} textAlign="center" />
    <box width={470} height={SIDE}>
      <ListNullShow
        var="listItem"
        cell={item}
        rows={1}
        gapX={12}
        scroll="horizontal"
        x={17}
        y={0}
        width={437}
        height={SIDE}
        _showLessMin={before}
        _showMoreMax={after}
      />
      {before}
      {after}
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="转移" />
    </Actions>
  </Dialog>
);
