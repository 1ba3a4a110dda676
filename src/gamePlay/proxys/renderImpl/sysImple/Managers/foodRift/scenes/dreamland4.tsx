/*
 * Shows a list of rewards under a ribbon, with one button below to confirm. The list repeats
 * `thing` for its entries and scrolls vertically when they need more than two rows.
 */
import { ItemGetBox } from '#classes';
import { Button, ItemBox, place, Ribbon } from '#kit';

/**
 * Its side fixes the grid: four cells and three gaps of 16 make the list's width of 584, two rows
 * and a gap of 14 its height of 282.
 */
const thing = (
  <ItemGetBox width={134} height={134}>
    <ItemBox name="ctn" side={134} />
  </ItemGetBox>
);

/** What a floor gives once all are awake. */
export default (
  <box width={750} height={660} ground="ink">
    <picture skin="band" left={0} right={0} top={70} height={430} />
    <picture skin="burst" centerX={0} y={50} width={470} height={470} alpha={0.5} />
    <Ribbon text="这一层都醒了" top={0} />
    <list
      centred
      var="listRwds"
      cell={thing}
      scroll="vertical"
      columns={4}
      gapX={16}
      gapY={14}
      x={83}
      y={150}
      width={584}
      height={282}
    />
    <Button var="btnConfirm" {...place(265, 540, 220, 80)} label="收下" />
  </box>
);
