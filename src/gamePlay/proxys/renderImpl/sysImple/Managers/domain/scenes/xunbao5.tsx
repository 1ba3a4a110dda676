/*
 * Lays out the map of one area with a cell at each point of veinSpots. The cells are children of
 * the map picture, so they move along when it is dragged or shifted, while the title, shelter box,
 * foot and hints lie outside boxMap and stay put. The map is 2000 high, taller than the design of
 * the valley screen. Hints and the foot come last, so they cover the cells.
 */
import { veinSpots } from '#art/backdrop/veins';
import { DomainCell, EditorImg } from '#classes';
import { Button, Caption, ItemBox, ModeFoot, Overlay, place, RoundButton, TitlePlate, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * One place on the map, either held or free. The info box and the noHost caption use the same
 * strip at 156, so they are meant to take turns. The sign with the cell's name lies outside info
 * and stays for both.
 */
const Cell = ({ index }: { index: number }) => {
  // The index must have a point in veinSpots; the map below runs over that same array, which
  // guarantees it.
  const [x, y] = veinSpots[index];
  // Half the size is taken off so that the cell is centred on its point: a spot at 400, 900 puts
  // the corner at 250, 790. The var counts from box0. The reward list is drawn at half scale, so
  // its 220 by 88 becomes 110 by 44, as high as the sign beside it, and it ignores the mouse so
  // that taps reach the cell.
  return (
    <DomainCell var={`box${index}`} {...place(x - 150, y - 110, 300, 220)} ground="ink" mouseEnabled>
      <box name="info" {...place(0, 0, 300, 220)} mouseThrough>
        <picture name="imgIcon" {...place(10, 18, 78, 78)} />
        <picture name="head" skin="avatar-frame" {...place(0, 8, 98, 98)} />
        <Caption name="name" {...place(30, 156, 240, 32)} />
        <Caption name="time" {...place(75, 188, 150, 30)} size="second" tone="notice" />
        <picture name="state" skin="icon/bell_685140.png" {...place(250, 44, 44, 44)} />
      </box>
      <Caption name="noHost" {...place(75, 156, 150, 34)} tone="gain" text="无人占据" />
      <picture skin="sign" {...place(60, 110, 180, 44)} />
      <label name="domainName" {...place(60, 110, 180, 44)} bold textAlign="center" />
      <list
        name="listRwd"
        cell={rewardCell}
        scroll="horizontal"
        rows={1}
        gapX={6}
        {...place(244, 110, 220, 88)}
        scaleX={0.5}
        scaleY={0.5}
        mouseEnabled={false}
      />
    </DomainCell>
  );
};

/**
 * Placed from the bottom, so that a hint keeps its distance to the foot on taller screens. The two
 * hints stack: the lower one reaches from 156 to 256 and the upper starts at 266, which leaves 10
 * between them; the close button at 380 clears both. A higher hint would need these numbers moved
 * too.
 */
const Hint = ({ name, text, x, bottom }: { name: string; text: string; x: number; bottom: number }) => (
  <picture var={name} skin="tip" x={x} bottom={bottom} width={330} height={100} ground="ink">
    <label {...place(20, 10, 290, 80)} size="second" wrap text={text} />
  </picture>
);

/** The map of an area, from the mountain to the foot of its vein. */
export default (
  <Overlay ground="ink" decoration="无" mouseThrough={false}>
    <box var="boxMap" {...whole}>
      <picture var="imgMap" skin="ui/common/veinLand3.webp" {...place(0, 0, 750, 2000)} mouseEnabled>
        {veinSpots.map((_, index) => (
          <Cell index={index} />
        ))}
      </picture>
    </box>
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <TitlePlate var="labName" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Button var="btnIntrp" skin="btn-help" x={660} y={20} />
    <box var="boxTip" {...place(14, 112, 330, 124)} mouseEnabled>
      <picture skin="pill" {...place(0, 34, 330, 56)} />
      <ItemBox var="imgIcon" side={106} x={0} y={8} mouseEnabled={false} />
      <Caption var="labCnt" {...place(58, 84, 50, 28)} size="second" textAlign="right" />
      <label var="labState" {...place(116, 6, 120, 28)} size="second" bold tone="notice" outline="dark" />
      <richText var="htmlProtect" {...place(116, 46, 210, 32)} size="second" mouseEnabled={false} />
    </box>
    <ModeFoot>
      <RoundButton var="btnEarn" picture="entry-welfare" label="收成" x={22} y={24} />
      <RoundButton
        var="btnReport"
        picture="icon/scroll_66718000.png"
        label="地头见闻"
        dot="imgTipRecord"
        x={136}
        y={24}
      />
      <RoundButton var="btnFloor" picture="icon/boots_667180.png" label="换片地" x={250} y={24} />
      <label {...place(368, 46, 110, 34)} tone="soft" text="免费挑战" />
      <label var="labFree" {...place(482, 44, 54, 38)} size="name" bold tone="notice" />
      <richText var="htmlTime" {...place(368, 90, 250, 32)} size="second" />
      <picture var="imgArrow" skin="btn-help" {...place(540, 38, 46, 46)} mouseEnabled />
      <EditorImg var="imgCostItem" {...place(622, 34, 54, 54)} mouseEnabled />
      <label var="labCostItem" {...place(620, 90, 60, 34)} bold textAlign="center" />
      <picture var="imgArrow1" skin="btn-help" {...place(686, 38, 46, 46)} mouseEnabled />
    </ModeFoot>
    <Hint name="boxRecover" text="免费挑战每小时恢复一次，攒满就不再涨。" x={300} bottom={156} />
    <Hint name="boxTipItem" text="免费挑战用完时，借田帖顶一次。" x={400} bottom={266} />
    <Button var="btnArrowClose" skin="btn-close" right={10} bottom={380} />
  </Overlay>
);
