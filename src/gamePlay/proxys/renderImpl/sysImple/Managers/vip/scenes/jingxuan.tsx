/*
 * Lays out the pack of the day in a large card, with a scrolling list of the others below. btnBuy
 * and labBought have the same place, since DailyPickManager shows one or the other. Two cells of
 * 332 and a gap of 14 fill the width of 678.
 */
import { DayPackCell } from '#classes';
import { Banner, GiftItem, Page, PriceButton, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * DayPackCell finds the name and the goods by these node names. Four items of 60 with three gaps
 * of 8 take 264 of the list's 296.
 */
const day = (
  <DayPackCell width={332} height={108}>
    <picture skin="card" {...place(0, 0, 332, 108)} />
    <label name="labName" {...place(18, 6, 296, 30)} size="body" bold />
    <list name="listGift" {...place(18, 38, 296, 60)} columns={4} rows={1} gapX={8} cell={<GiftItem side={60} />} />
  </DayPackCell>
);

/** The pack of the day, and those of the days to come. */
export default (
  <Page>
    <Banner art="blossoms_5010" title="每日精选" words="一天一样，错过的等下一周。" />
    <picture skin="card" width={678} height={340}>
      <label var="labName" {...place(30, 24, 618, 44)} size="title" brush textAlign="center" />
      <label var="labDesc" {...place(30, 76, 618, 32)} size="second" tone="soft" textAlign="center" />
      <list var="listItems" cell={rewardCell} columns={4} gapX={18} centred {...place(30, 126, 618, 100)} />
      <PriceButton var="btnBuy" {...place(189, 242, 300, 80)} label="" />
      <label var="labBought" visible={false} {...place(189, 242, 300, 80)} size="head" tone="off" textAlign="center" />
    </picture>
    <label height={32} tone="soft" text="往后几天" />
    <list var="listNext" cell={day} columns={2} gapX={14} gapY={10} grow scroll="vertical" />
  </Page>
);
