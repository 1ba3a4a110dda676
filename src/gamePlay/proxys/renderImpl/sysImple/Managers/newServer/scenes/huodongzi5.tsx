/*
 * Lays out an event page: pouches around a large floating one that holds the bonus item, and a
 * foot with the items of the pack and its button. Nodes with a `var` are filled from outside, such
 * as the button, whose label starts empty; the other texts and places are fixed here.
 */
import { YYTweenComp } from '#classes';
import { EventPlace, Foot, ItemBox, PriceButton, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * Left, top, width, number of the pouch picture, and icon. All else follows from the width: at 170
 * the box is 181.9 high, and its icon is 57.8 wide, 57.8 from the left and 85 from the top.
 */
const wrapped = [
  [40, 620, 170, 1, 'coin_701001-8'],
  [556, 628, 156, 2, 'jades_1'],
  [150, 706, 130, 4, 'bead_1'],
  [486, 716, 124, 3, 'ticket_1'],
] as const;

/** One privilege of the day, with a gift on top. */
export default (
  <EventPlace
    art="ui/beast/sugarFair.webp"
    from={0}
    high={1334}
    sheet={880}
    low
    living={
      <box {...whole} mouseThrough>
        <picture skin="ui/tide/hoursGlow.webp" {...place(95, 240, 560, 560)} alpha={0.9} />
        {wrapped.map(([x, y, wide, dye, gift]) => (
          <box {...place(x, y, wide, wide * 1.07)}>
            <picture skin={`ui/tide/hoursPouch${dye}.png`} {...whole} />
            <picture skin={`icon/${gift}.png`} {...place(wide * 0.34, wide * 0.5, wide * 0.34, wide * 0.34)} />
          </box>
        ))}
        <box {...place(205, 380, 340, 364)}>
          <YYTweenComp _offsetY={-8} _duration={1600} />
          <picture skin="ui/tide/hoursPouch0.png" {...whole} />
          <ItemBox var="boxBouns" side={124} {...place(108, 164, 124, 124)} />
        </box>
        <box var="boxEff" {...place(375, 610, 1, 1)} />
        <picture skin="plate" {...place(255, 760, 240, 48)}>
          <label {...whole} bold textAlign="center" text="再领一份添头" />
        </picture>
      </box>
    }
  >
    <Foot>
      <label {...place(36, 906, 678, 36)} size="name" bold textAlign="center" text="精选礼包" />
      <list var="listItems" cell={rewardCell} columns={5} gapX={14} {...place(60, 956, 630, 100)} />
      <PriceButton var="btnDone" {...place(215, 1100, 320, 80)} label="" />
    </Foot>
  </EventPlace>
);
