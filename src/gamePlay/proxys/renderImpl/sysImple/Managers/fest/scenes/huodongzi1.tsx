/*
 * Lays out the page of packs as one list, with an arrow at its lower edge that starts hidden. The
 * list is found by its var, and RMBGiftCell stands behind a row.
 */
import { RMBGiftCell } from '#classes';
import { EventPage, FullList, PriceButton, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Parts are reached by name, as the button "done" is in the tests. The prizes end at x = 480,
 * clear of the button at 506.
 */
const pack = (
  <RMBGiftCell width={678} height={148}>
    <picture skin="row" {...whole} />
    <richText name="name" {...place(22, 14, 280, 34)} size="name" />
    <box name="labGroup" {...place(420, 14, 238, 30)}>
      <label name="labLimit" {...place(0, 0, 150, 28)} size="second" tone="soft" textAlign="right" />
      <label name="labCurrent" {...place(158, 0, 80, 28)} size="second" bold />
    </box>
    <list name="rwds" {...place(20, 50, 460, 86)} columns={5} gapX={8} scaleX={0.86} scaleY={0.86} cell={itemCell} />
    <PriceButton name="done" small x={506} y={56} width={150} label="" />
    <RedDot name="tip" right={16} top={50} />
  </RMBGiftCell>
);

/** Paid packs of the festival. */
export default (
  <EventPage>
    <FullList var="listRwds" cell={pack} gapY={12} empty="礼包都已买下" />
    <picture free var="imgArrow" skin="arrow-down" centerX={0} bottom={0} visible={false} />
  </EventPage>
);
