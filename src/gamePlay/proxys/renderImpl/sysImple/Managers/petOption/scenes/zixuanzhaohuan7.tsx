/*
 * Lays out the dialog for choosing the wished pet: a scrolling list over a cancel and a sure
 * button. PetOptionalBagPanel finds the list, arrow and buttons by their var names, so these have
 * to match.
 */
import { EditorImg, PetOptionalGrid, StarRow, ViewSwitcher } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';

/**
 * The order matters: the index becomes the picture's name, and PetOptionalGrid picks it by the
 * pet's quality. Quality 4 shows orange; a colour put in front would shift them all.
 */
const qualities = ['white', 'green', 'blue', 'purple', 'orange', 'red'] as const;

/**
 * PetOptionalGrid fetches these nodes by name. Three cells of 150 and two gaps of 19 fill the
 * list's width of 488 exactly, so a wider cell needs a wider list.
 */
const pet = (
  <PetOptionalGrid width={150} height={186}>
    <box name="ctn" visible={false} />
    <box name="boxQuaBG" {...place(0, 0, 150, 150)}>
      <ViewSwitcher />
      {qualities.map((colour, i) => (
        <picture name={`${i}`} skin={`cell-${colour}`} {...whole} />
      ))}
    </box>
    <EditorImg name="icon" {...place(12, 8, 126, 126)} />
    <box name="boxQuaFG" {...place(0, 0, 150, 150)} visible={false}>
      <ViewSwitcher />
      <picture name="-1" skin="cell-selected" {...whole} alpha={0.6} />
    </box>
    <StarRow name="star" centerX={0} y={120} width={20} height={20} />
    <picture name="selectBox" skin="cell-selected" {...place(-8, -8, 166, 166)} visible={false} />
    <label name="labName" {...place(0, 154, 150, 30)} bold textAlign="center" />
  </PetOptionalGrid>
);

/** Which pet the whistle is to call. */
export default (
  <PlacedDialog title="心愿灵宠" width={640} height={840}>
    <list
      var="listFmt"
      {...place(76, 100, 488, 560)}
      columns={3}
      gapX={19}
      gapY={14}
      scroll="vertical"
      selectEnabled
      cell={pet}
    />
    <picture var="imgTipNext" skin="arrow-down" {...place(302, 640, 36, 36)} visible={false} />
    <Button var="btnCancel" kind="neutral" x={80} y={700} label="取消" />
    <Button var="btnSure" x={340} y={700} label="选定" />
  </PlacedDialog>
);
