/*
 * Lays out the try-on dialog: the model on a card, then name, description and attributes. The
 * panel looks for the `RoleBox` inside `boxModel`, so it has to stay there.
 */
import { AttrCell, RoleBox } from '#classes';
import { Actions, Button, Dialog } from '#kit';

/**
 * Two columns of 230 and a gap of 10 fill the 470 of the list; two rows take 72 of its 74.
 */
const attr = (
  <AttrCell width={230} height={34}>
    <label name="labName" x={0} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={114} centerY={0} width={110} bold tone="gain" />
  </AttrCell>
);

export default (
  <Dialog title="试穿">
    <picture skin="card-dark" width={470} height={340}>
      <box var="boxModel" x={235} y={310} width={10} height={10} scaleX={1.3} scaleY={1.3}>
        <RoleBox />
      </box>
    </picture>
    <label var="labName" width={470} size="head" bold textAlign="center" />
    <richText var="htmlDesc" width={470} height={84} size="second" wrap textAlign="center" />
    <list var="listAttr" width={470} height={74} columns={2} gapX={10} gapY={4} cell={attr} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
