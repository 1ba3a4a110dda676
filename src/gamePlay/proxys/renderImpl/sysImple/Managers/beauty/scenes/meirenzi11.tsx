/*
 * Lays out the dialog for giving presents, with a grid of gifts, a count, and buttons to choose
 * automatically or to send.
 */
import { BeautyGiftCell } from '#classes';
import { Actions, Button, Dialog, FullList, ItemBox, place } from '#kit';

/**
 * The item box takes no mouse, so a click lands on the cell and not on the item. Four in a row
 * take 4 * 104 + 3 * 16 = 464 of 470.
 */
const gift = (
  <BeautyGiftCell width={104} height={134} mouseEnabled>
    <ItemBox name="ctn" side={104} mouseEnabled={false} />
    <picture name="like" skin="mark-heart" {...place(-4, -4, 36, 36)} />
    <label name="labExp" {...place(0, 106, 104, 28)} size="second" bold tone="gain" textAlign="center" />
    <picture name="chosen" skin="cell-selected" {...place(-6, -6, 116, 116)} visible={false} />
  </BeautyGiftCell>
);

/** Gifts for a beauty, one cell each. */
export default (
  <Dialog title="送礼">
    <box flow="column" width={470} height={560}>
      <FullList
        var="listGift"
        cell={gift}
        columns={4}
        gapX={16}
        gapY={14}
        empty="还没有拿得出手的礼物"
        way={{ var: 'btnShop', label: '去情谊铺' }}
      />
    </box>
    <label var="labCount" height={32} size="name" bold textAlign="center" />
    <Actions>
      <Button var="btnAuto" kind="neutral" label="自动选择" />
      <Button var="btnSure" label="送出" />
    </Actions>
  </Dialog>
);
