/*
 * Lays out a dialog with a scrolling list of beasts, one row each with its own button, and a text
 * for when the list is empty.
 */
import { CaveBossAssistBox, EditorImg } from '#classes';
import { Button, Dialog, FullList, place, RedDot } from '#kit';

/**
 * The button ends at 304 + 150 = 454 of 470. The time label reaches 322 and so overlaps it by 18
 * units from y 84 to 102, which matters only for long texts.
 */
const beast = (
  <CaveBossAssistBox width={470} height={130}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <EditorImg name="icon" {...place(16, 18, 92, 92)} />
    <label name="lbl_bossName" {...place(122, 14, 220, 34)} size="name" bold />
    <label name="lbl_realm" {...place(122, 50, 100, 30)} tone="soft" />
    <label name="lbl_hardLv" {...place(222, 50, 110, 30)} tone="notice" />
    <label name="time" {...place(122, 84, 200, 30)} bold />
    <Button name="btn_fight" kind="mist" small {...place(304, 30, 150, 72)} label="前往" />
    <RedDot quiet name="imgAssistFightTip" right={14} top={22} />
  </CaveBossAssistBox>
);

/** Beasts that others have found. */
export default (
  <Dialog title="助战">
    <FullList var="listBlocked" cell={beast} rows={4} empty="现在没有需要助战的妖兽" />
  </Dialog>
);
