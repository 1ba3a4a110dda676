/*
 * Lays out a scrolling page whose rows each sell one thing. The upper half of a row holds its
 * heading, items, price and button; the lower half holds a bar with the tiers of further gifts on
 * it. The row and tier classes reach their parts by the node names, so a name changed here must
 * change there too.
 */
import { AllGiftBox, AllGiftTier, ViewSwitcher } from '#classes';
import { EventPage, FullList, GiftItem, ItemBox, PriceButton, whole } from '#kit';

/** As wide as the bar expects it. */
const TIER = 66;
/**
 * The marks start hidden. `claim` stands out 8 beyond the icon on each side, 66 + 2 * 8 = 82, and
 * takes the mouse itself.
 */
const tier = (
  <AllGiftTier width={TIER} height={92}>
    <ItemBox name="ctn" side={TIER} />
    <picture name="got" skin="check-on" x={15} y={15} width={36} height={36} visible={false} />
    <picture name="claim" skin="cell-selected" x={-8} y={-8} width={82} height={82} mouseEnabled visible={false}>
      <picture skin="red-dot" right={0} top={0} />
    </picture>
    <label name="num" left={0} right={0} bottom={0} height={24} size="note" bold textAlign="center" />
  </AllGiftTier>
);

/**
 * Bar and tiers both begin at 24. Five icons of 66 with four gaps of 33 take 462, about the bar's
 * 461. `tierBar` reckons with the same 66 and 461, so these sizes have to change together.
 */
const gift = (
  <AllGiftBox width={678} height={258}>
    <picture skin="card" {...whole} />
    <box name="tx" x={24} y={14} width={200} height={40}>
      <ViewSwitcher />
      {['柴米', '灯油', '绸缎'].map((name) => (
        <label name={name} width={200} height={40} size="head" brush text={name} />
      ))}
    </box>
    <label name="count" x={230} y={20} width={100} height={32} bold tone="notice" />
    <list name="rwd" x={24} y={62} width={450} height={78} columns={5} gapX={10} cell={<GiftItem />} />
    <label name="price" right={18} y={30} width={180} height={28} size="second" tone="soft" textAlign="center" />
    <PriceButton name="buy" small right={30} y={64} width={156} label="" />
    <picture name="way" skin="progress" x={57} y={182} width={400} height={16} />
    <progressBar name="proRwd" skin="progress-gold" x={24} y={182} width={461} height={16} value={0} />
    <list name="gift" x={24} y={154} width={478} height={92} columns={5} gapX={33} cell={tier} />
  </AllGiftBox>
);

/** Things for sale whose purchases bring further gifts. */
export default (
  <EventPage>
    <FullList var="listGift" cell={gift} gapY={12} />
  </EventPage>
);
