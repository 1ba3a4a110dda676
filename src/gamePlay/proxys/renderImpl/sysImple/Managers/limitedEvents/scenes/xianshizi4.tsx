/*
 * Lays out the page where chests are opened: the chosen chest on top with the keys beside it,
 * three heroes to choose from below, and the buttons for one chest or ten at the bottom. Parts
 * with a `var` are those that the code behind the page can reach by that name. `textFree` and
 * `onceBox` lie in the same spot above `btnOnce`, so only one of them can be read at a time.
 * `treasureBox` is a point of one pixel at the middle of `imgChest`: 219 + 120 = 339 and 50 + 120
 * = 170.
 */
import { IconGridNameCellTreasure } from '#classes';
import { Button, Cost, EventPage, Ground, Help, ItemBox, Odds, RedDot, whole } from '#kit';

/**
 * Three cells of 200 with two gaps of 15 fill the 630 of the list, so a change of width here needs
 * one there. The selection frame is 132 wide against 112 for the item box and starts hidden.
 */
const hero = (
  <IconGridNameCellTreasure width={200} height={200} mouseEnabled>
    <picture
      name="selectBox"
      skin="cell-selected"
      x={34}
      y={-10}
      width={132}
      height={132}
      anchorX={0.5}
      anchorY={0.5}
      visible={false}
    />
    <ItemBox name="ctn" side={112} x={44} y={0} />
    <label name="name" x={0} y={122} width={200} height={32} size="name" bold ground="ink" textAlign="center" />
    <label
      name="heroName"
      x={4}
      y={152}
      width={192}
      height={48}
      size="note"
      tone="soft"
      ground="ink"
      textAlign="center"
      wrap
    />
  </IconGridNameCellTreasure>
);

/** A chest, and whom it may hold. */
export default (
  <EventPage>
    <box grow ground="ink" mouseThrough>
      <Ground art="ui/common/cave.webp" dim={0.4} />
      <box var="treasureBox" x={339} y={170} width={1} height={1} />
      <picture var="imgChest" skin="icon/large_chest_64910003.webp" x={219} y={50} width={240} height={240} />
      <box x={20} y={24} width={170} height={48}>
        <picture skin="pill" {...whole} />
        <picture var="imgIcon" skin="icon/key_209202.png" x={6} y={2} width={44} height={44} />
        <label var="labCnt" x={54} y={8} width={70} height={32} bold />
        <Button var="btnItemOutput" skin="btn-plus" right={-10} y={-12}>
          <picture var="imgAni" skin="red-dot" right={-4} top={-4} mouseEnabled visible={false} />
        </Button>
      </box>
      <Help var="btnTip" right={18} y={16} />
      <list var="listItems" x={24} y={326} width={630} height={200} columns={3} gapX={15} selectEnabled cell={hero} />
      <box left={0} right={0} bottom={18} height={220} mouseThrough>
        <picture skin="sign" x={109} y={0} width={460} height={52}>
          <label var="descript" left={20} right={20} y={10} height={32} textAlign="center" />
        </picture>
        <label
          var="textFree"
          x={32}
          y={72}
          width={290}
          height={32}
          bold
          tone="gain"
          textAlign="center"
          text="今日免费"
        />
        <Odds x={283} y={62} />
        <Cost var="onceBox" x={106} y={68} />
        <Cost var="tenBox" x={432} y={68} />
        <Button var="btnOnce" kind="neutral" x={32} y={118} width={290} label="开一箱">
          <RedDot var="freedot" />
        </Button>
        <Button var="btnRecovery" x={356} y={118} width={290} label="开十箱" />
      </box>
    </box>
  </EventPage>
);
