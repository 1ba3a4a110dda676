/*
 * Lays out the panel after a defeat: the stage and the power of both sides at the top, three large
 * ways to get advice, a row of hints, and buttons to leave or to try again. The button for the
 * report stands outside `Defeat`, in the corner of the screen. `btnDone` and `btnAgain` are 260
 * wide and 154 off the centre, which leaves 48 between them.
 */
import { EditorImg, HintCell } from '#classes';
import { Button, Overlay, place, RedDot } from '#kit';
import { Advice, Defeat } from '#scenes/_result';

/**
 * Four hints fit the row, as 4 × 130 + 3 × 20 = 580 of 678; from the fifth on it has to scroll.
 * Fewer stand in the middle, as the list is `centred`.
 */
const hint = (
  <HintCell width={130} height={116} mouseEnabled>
    <EditorImg name="icon" x={26} y={0} width={78} height={78} />
    <label name="labName" left={0} right={0} y={84} height={30} size="second" textAlign="center" />
    <RedDot name="imgTip" quiet right={22} top={0} />
  </HintCell>
);

/** A defeat, and what to do about it. */
export default (
  <Overlay ground="ink">
    <Defeat sheet={610}>
      <label var="labInsName" {...place(0, 4, 300, 36)} size="name" bold />
      <box var="boxPowers" {...place(238, 4, 440, 36)}>
        <label var="labMyPower" {...place(0, 0, 190, 36)} size="name" bold textAlign="right" />
        <label {...place(190, 0, 50, 36)} tone="soft" textAlign="center" text="对" />
        <label var="labFoePower" {...place(240, 0, 200, 36)} size="name" bold />
      </box>
      <label var="labHint" {...place(0, 46, 678, 32)} tone="soft" text="换个站法，或先把英雄养壮些" />
      <Advice name="btnHero" skin="nav-hero" at={0} top={94} label="养成英雄" />
      <Advice name="btnFormat" skin="entry-lineup" at={1} top={94} label="调整阵容" />
      <Advice name="btnStrong" skin="entry-strong" at={2} top={94} label="变强建议" />
      <list var="listHints" {...place(0, 284, 678, 116)} cell={hint} gapX={20} scroll="horizontal" centred />
      <Button var="btnDone" kind="neutral" label="返回" centerX={-154} bottom={12} width={260} />
      <Button var="btnAgain" label="再战一次" centerX={154} bottom={12} width={260} />
    </Defeat>
    <Button var="btnStatistics" kind="mist" small label="战报" right={20} top={24} />
  </Overlay>
);
