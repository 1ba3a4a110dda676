/*
 * Lays out a dialog with a scrolling list of packs, each row with a name, a line for its
 * requirement, its items and a price button.
 */
import { QQGiftBox } from '#classes';
import { GiftItem, PlacedDialog, PriceButton, whole } from '#kit';

/**
 * As wide as the list that holds it, 560, so both widths have to change together.
 */
const gift = (
  <QQGiftBox width={560} height={144}>
    <picture skin="row" {...whole} />
    <label name="labName" x={10} y={14} width={136} height={32} size="name" bold />
    <richText name="labReqDesc" x={150} y={16} width={360} height={32} />
    <list name="listItem" x={20} y={52} width={350} height={78} columns={4} gapX={10} cell={<GiftItem />} />
    <PriceButton name="btnOper" small right={18} y={56} width={150} label="" />
  </QQGiftBox>
);

/** Packs that only this host sells. */
export default (
  <PlacedDialog width={680} height={620} title="专属礼包">
    <list var="listGift" x={60} top={104} bottom={80} width={560} scroll="vertical" gapY={12} cell={gift} />
  </PlacedDialog>
);
