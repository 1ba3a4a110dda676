/*
 * Lays out the dialog shown before a fight for a cell. The upper box presents a holder with
 * portrait, level and clan; the lower one has the name, power, heroes, yields and the challenge
 * button. The lower box starts at 242, exactly where the upper one ends (92 and 150), and its
 * parts are placed relative to it, so it can be moved as a whole.
 */
import { IconBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { minuteCell } from './_yield';

/**
 * One hero of the line-up. Six of these with gaps of 12 take 564 of the list's 566, so a wider
 * card or gap no longer fits the row.
 */
const hero = (
  <IconBox width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </IconBox>
);

/** Whom to beat for a cell. */
export default (
  <PlacedDialog width={690} height={766} title="占地" titleVar="labPanelTitle">
    <box var="box1" {...place(60, 92, 570, 150)}>
      <picture skin="card" {...whole} />
      <picture var="imgIcon" {...place(30, 26, 94, 94)} />
      <picture var="imgPortBorder" skin="avatar-frame" {...place(20, 16, 114, 114)} />
      <label var="labLev" {...place(152, 30, 120, 34)} size="name" bold />
      <label var="labVIPLev" {...place(280, 30, 200, 34)} tone="notice" bold />
      <label {...place(152, 80, 70, 32)} tone="soft" text="宗门" />
      <label var="labClan" {...place(226, 80, 300, 32)} />
    </box>
    <box var="box2" {...place(60, 242, 570, 466)}>
      <label var="labName" {...place(4, 14, 320, 40)} size="head" bold />
      <label {...place(330, 18, 80, 32)} tone="soft" textAlign="right" text="战力" />
      <label var="labCP" {...place(420, 16, 146, 36)} size="name" bold tone="notice" />
      <list var="listCard" cell={hero} columns={6} rows={1} gapX={12} {...place(2, 62, 566, 84)} />
      <label {...place(4, 164, 160, 34)} tone="soft" text="占住后产出" />
      <list var="listRwd" cell={minuteCell} columns={2} rows={1} gapX={16} {...place(176, 164, 380, 36)} />
      <label var="labTitle" {...place(4, 216, 160, 34)} tone="soft" />
      <label var="labTipRefresh" {...place(176, 218, 390, 32)} size="second" tone="soft" textAlign="right" />
      <list var="listItem" cell={rewardCell} scroll="horizontal" rows={1} gapX={14} {...place(4, 258, 566, 88)} />
      <picture var="imgTipNext" skin="arrow-down" {...place(540, 346, 30, 30)} visible={false} />
      <Button var="btnCha" {...place(175, 378, 220, 80)} label="挑战" />
    </box>
  </PlacedDialog>
);
