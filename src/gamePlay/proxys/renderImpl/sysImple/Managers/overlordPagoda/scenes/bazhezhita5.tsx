/*
 * Lays out a sheet of heroes in a selectable five-column grid, with a camp row and a hint above
 * and buttons to sell and to go to the shop below. The grid repeats one cell, and its text when
 * empty points to the shop.
 */
import { Button, FullList, place } from '#kit';
import { RunCamps, RunHero, RunSheet } from './_run';

/**
 * The label adds a dark strip for the price over y 80 to 108 of the shared hero cell.
 */
const hero = (
  <RunHero>
    <label
      name="labPrice"
      bgColor="#101425"
      ground="ink"
      {...place(6, 80, 100, 28)}
      size="second"
      bold
      tone="notice"
      textAlign="center"
    />
  </RunHero>
);

/** Heroes that were bought for the run. */
export default (
  <RunSheet>
    <RunCamps x={24} y={36} />
    <label var="labHint" {...place(24, 112, 702, 30)} size="second" tone="soft" textAlign="center" />
    <FullList
      var="listCard"
      cell={hero}
      columns={5}
      gapX={28}
      gapY={8}
      selectEnabled
      ink="tea"
      empty="英雄要到商店里招揽"
      {...place(38, 150, 674, 412)}
    />
    <picture var="imgArrow" skin="arrow-down" centerX={0} y={534} visible={false} />
    <Button var="btnSell" kind="neutral" {...place(120, 584, 220, 76)} label="出售" />
    <Button var="btnBuy" {...place(410, 584, 220, 76)} label="商店" />
  </RunSheet>
);
