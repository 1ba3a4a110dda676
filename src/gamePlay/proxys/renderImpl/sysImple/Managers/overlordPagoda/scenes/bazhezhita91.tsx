/*
 * Lays out a dialog that shows one skill with its description at the top and a scrolling grid of
 * skills to choose from below. Each cell of the grid carries a check box, and one button settles
 * the choice.
 */
import { EditorImg, OverLordSelectSkillCell } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';

/**
 * The touch area is relative to the check box at 94, 24. Shifting it back by as much makes the
 * whole cell of 150 by 132 react.
 */
const skill = (
  <OverLordSelectSkillCell width={150} height={132}>
    <picture skin="row" {...whole} />
    <checkBox name="checkMask" skin="check" {...place(94, 24, 44, 44)} hitArea={[-94, -24, 150, 132]} />
    <EditorImg name="imgSkill" {...place(14, 12, 68, 68)} />
    <label name="name" {...place(4, 90, 142, 30)} size="second" bold textAlign="center" />
  </OverLordSelectSkillCell>
);

/** Chooses a skill. */
export default (
  <PlacedDialog width={740} height={1000} title="选择技能">
    <picture skin="card" {...place(54, 90, 632, 128)}>
      <EditorImg var="imgSkill" {...place(20, 22, 84, 84)} />
      <label var="labSkillName" {...place(124, 16, 480, 36)} size="name" bold />
      <richText var="htmlDesc" {...place(124, 56, 490, 60)} size="second" wrap />
    </picture>
    <list
      var="listSkill"
      cell={skill}
      columns={4}
      gapX={10}
      gapY={10}
      scroll="vertical"
      {...place(55, 236, 630, 620)}
    />
    <Button var="btnSave" centerX={0} y={876} label="选定" />
  </PlacedDialog>
);
