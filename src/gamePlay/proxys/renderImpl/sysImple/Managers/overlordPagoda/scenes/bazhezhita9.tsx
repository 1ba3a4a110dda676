/*
 * Lays out a hall with a two-level menu on the left and the players who ask for help on the right.
 * Each group in the menu holds a list of its own for the entries below it. The lists are tied to
 * the top and bottom of the dialog, so their height follows from it: 1100 - 200 - 112 = 788. A box
 * with a text for an empty list lies over the right side, and the foot shows how many assists are
 * left today.
 */
import { OverLordAssistBox, OverLordAssistCell } from '#classes';
import { Button, Caption, PlacedDialog, place, RedDot, whole } from '#kit';

/** Words of a tab; the last ones stand on green. */
const TAB = '#5A5A5A,#5A5A5A,#EDEEF0';

/**
 * The touch area reaches from 8 above the button to 64, which is 72 high. That equals a row of 55
 * and its gap of 17, so neighbouring rows meet without a dead strip or an overlap.
 */
const floor = (
  <OverLordAssistCell width={170} height={55}>
    <button name="btnSub" skin="subtab" {...whole} hitArea={[0, -8, 170, 72]} labelSize="second" labelColors={TAB}>
      <RedDot name="red" right={4} top={4} />
    </button>
    <picture name="imgSubLock" skin="lock" {...place(8, 15, 24, 24)} alpha={0.45} />
  </OverLordAssistCell>
);

/**
 * The inner list starts at y 76, below the cell's own height of 64. Its 703 hold ten entries: 10 ×
 * 55 + 9 × 17.
 */
const group = (
  <OverLordAssistCell width={186} height={64}>
    <button name="btnMain" skin="subtab" {...place(0, 0, 186, 64)} labelColors={TAB}>
      <RedDot name="allRed" right={2} top={2} />
    </button>
    <picture name="imgManLock" skin="lock" {...place(8, 20, 24, 24)} />
    <list name="listTab" cell={floor} columns={1} gapY={17} {...place(8, 76, 170, 703)} />
  </OverLordAssistCell>
);

/**
 * The frame comes after the portrait and is drawn over its edge; the level comes last to stay
 * readable on both.
 */
const plea = (
  <OverLordAssistBox width={430} height={124}>
    <picture skin="row" {...whole} />
    <box name="boxPlayer" {...place(14, 16, 92, 92)}>
      <picture name="imgPort" {...place(8, 8, 76, 76)} />
      <picture name="imgBorder" skin="avatar-frame" {...place(0, 0, 92, 92)} />
      <Caption name="labLev" {...place(46, 64, 40, 24)} size="note" textAlign="right" />
    </box>
    <label name="labName" {...place(120, 12, 176, 32)} bold />
    <label name="labFloor" {...place(120, 46, 176, 28)} size="second" tone="notice" />
    <label name="labTickAct" {...place(120, 78, 176, 28)} size="second" tone="soft" />
    <Button name="btnAssist" kind="gold" small {...place(296, 26, 120, 72)} label="协助" />
  </OverLordAssistBox>
);

/** Who asks for help, floor by floor. */
export default (
  <PlacedDialog width={740} height={1100} title="协助大厅">
    <label
      {...place(54, 86, 632, 30)}
      size="second"
      tone="soft"
      textAlign="center"
      text="帮助其他玩家挑战通过，可获得关卡排名积分"
    />
    <picture skin="card" {...place(54, 126, 632, 60)}>
      <label var="labReach" {...whole} bold textAlign="center" />
    </picture>
    <list var="listTab" cell={group} columns={1} gapY={8} scroll="vertical" x={54} top={200} bottom={112} width={186} />
    <list
      var="listAssist"
      cell={plea}
      columns={1}
      gapY={8}
      scroll="vertical"
      x={256}
      top={200}
      bottom={112}
      width={430}
    />
    <box var="imgNo" {...place(256, 420, 430, 60)}>
      <label {...whole} tone="off" textAlign="center" text="这里没有人求助" />
    </box>
    <picture var="imgArrow" skin="arrow-down" x={453} bottom={92} visible={false} />
    <hBox centerX={0} bottom={58} height={36} space={4}>
      <label height={32} text="今日剩余协助次数:" />
      <label var="labCnt" height={32} size="name" bold tone="notice" />
    </hBox>
  </PlacedDialog>
);
