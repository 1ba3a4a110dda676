/*
 * Lays out the page from the inside out: a reward cell sits in the list of a tier, and tiers fill
 * the list between the head and the two buttons. The names given here are those by which code
 * reaches the nodes, so renaming one breaks its lookup.
 */
import { LuckGodListItem, LuckGodRewardItem } from '#classes';
import { Button, EventPage, FullList, Help, ItemBox, place, RedDot, whole } from '#kit';

/**
 * The lock, the tick and the glow start hidden, so a cell looks plain until code turns them on.
 * The glow covers exactly the square of the icon.
 */
const reward = (
  <LuckGodRewardItem width={128} height={136}>
    <ItemBox name="imgIcon" side={96} x={16} y={4} />
    <picture name="lock" skin="lock" {...place(84, 4, 30, 30)} visible={false} />
    <picture name="act" skin="check-on" {...place(46, 34, 36, 36)} visible={false} />
    <box name="effget" {...place(16, 4, 96, 96)} mouseThrough visible={false}>
      <picture skin="cell-selected" {...whole} />
      <RedDot />
    </box>
    <label name="labName" {...place(0, 104, 128, 28)} size="note" textAlign="center" />
  </LuckGodRewardItem>
);

/**
 * The filled strip comes after its ground at the same place and so lies on top of it.
 */
const track = (name: string, y: number) => [
  <label name={`${name}Bg`} bgColor="#D5C49C" {...place(66, y, 10, 80)} text="" />,
  <label name={`${name}Prog`} bgColor="#2CB48B" {...place(66, y, 10, 80)} text="" />,
];

/**
 * Two strips of 80 fill the height of 160, and without a gap between tiers they join into one
 * line. Four cells of 128 with three gaps of 2 need 518, the width of the list.
 */
const tier = (
  <LuckGodListItem width={678} height={160}>
    {track('imgUp', 0)}
    {track('imgDown', 80)}
    <picture skin="pill" {...place(16, 60, 110, 40)} />
    <picture name="imgAv" skin="pill-lit" {...place(16, 60, 110, 40)} />
    <label name="labPro" {...place(16, 64, 110, 32)} bold ground="ink" textAlign="center" />
    <picture skin="row" {...place(140, 4, 538, 152)} />
    <list name="listCost" {...place(150, 14, 518, 136)} columns={4} gapX={2} cell={reward} />
  </LuckGodListItem>
);

/** The fortune god gives back to those who spend. */
export default (
  <EventPage>
    <box height={72} ground="paper">
      <picture skin="card" {...whole} />
      <label {...place(24, 20, 150, 32)} bold text="已消耗鸣玉" />
      <picture skin="coin-jade" {...place(180, 18, 36, 36)} />
      <label var="labYb" {...place(224, 14, 160, 44)} size="head" bold tone="notice" />
      <Button var="btnSell" kind="mist" small x={440} y={0} label="充值" />
      <Help var="btnIntro" x={602} y={0} />
    </box>
    <FullList var="listItem" cell={tier} gapY={0} />
    <box height={90}>
      <Button var="btnReset" kind="neutral" x={24} y={4} width={300} label="重新祈福" />
      <Button var="btnGift" kind="gold" x={354} y={4} width={300} label="神话赏" dot="imgTip" />
    </box>
  </EventPage>
);
