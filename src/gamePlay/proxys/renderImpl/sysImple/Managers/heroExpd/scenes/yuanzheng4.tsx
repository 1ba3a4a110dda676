/*
 * Lays out the tavern, where one of three guests is selected and then confirmed.
 */
import { HExpdTavernCell } from '#classes';
import { Button, HeroCell, PlacedDialog, place } from '#kit';

/**
 * The frame stands out 8 on each side: 150 + 16 = 166. Power and button lie below the portrait and
 * end at 282, within the list's height of 290.
 */
const guest = (
  <HeroCell as={HExpdTavernCell} side={150} mouseEnabled>
    <picture name="selectBox" skin="cell-selected" {...place(-8, -8, 166, 166)} visible={false} />
    <label name="labCP" {...place(-10, 186, 170, 30)} size="second" tone="soft" textAlign="center" />
    <Button name="btnObs" kind="mist" small {...place(5, 222, 140, 60)} label="看看" />
  </HeroCell>
);

/** Somebody in the tavern would come along. */
export default (
  <PlacedDialog width={690} height={580} title="酒馆">
    <label {...place(60, 92, 570, 34)} tone="soft" textAlign="center" text="请一位喝完这碗就走的人" />
    <list var="listHeros" cell={guest} columns={3} rows={1} gapX={30} selectEnabled {...place(90, 146, 510, 290)} />
    <Button var="btnConfirm" {...place(235, 456, 220, 80)} label="同行" />
  </PlacedDialog>
);
