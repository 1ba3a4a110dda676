/*
 * Lays out a dialog with five tabs of skill presets, a name that can be changed, and a grid of
 * eight slots for the skills of a preset. The grid repeats one cell, whose parts have a name,
 * while the parts of the dialog itself have a var.
 */
import { EditorImg, OverLordDefaultCell } from '#classes';
import { Button, PlacedDialog, place, SubTabs, whole } from '#kit';

/**
 * The icon is 68 wide and lies 4 inside the 76 wide frame. Four cells of 144 with three gaps of 14
 * fill the list's 618 exactly, so a new width here needs a new one there.
 */
const slot = (
  <OverLordDefaultCell width={144} height={196}>
    <picture skin="card" {...whole} />
    <picture skin="cell-empty" {...place(34, 14, 76, 76)} />
    <EditorImg name="imgSkill" {...place(38, 18, 68, 68)} />
    <label name="labSkillName" {...place(6, 8, 32, 28)} size="second" bold tone="soft" textAlign="center" />
    <label name="labLev" {...place(4, 96, 136, 30)} size="second" bold textAlign="center" />
    <Button name="btnOnClick" kind="mist" small {...place(12, 132, 120, 54)} label="选择" labelSize="second" />
  </OverLordDefaultCell>
);

/** Sets of skills for later. */
export default (
  <PlacedDialog width={740} height={780} title="技能预设">
    <SubTabs
      var="tabPage"
      x={54}
      y={90}
      width={632}
      gap={4}
      items={['技能页1', '技能页2', '技能页3', '技能页4', '技能页5']}
    />
    <label var="labName" {...place(220, 174, 300, 36)} size="name" bold textAlign="center" />
    <Button var="btnRename" kind="neutral" small {...place(556, 166, 130, 56)} label="改名" />
    <list var="listCardSkill" cell={slot} columns={4} rows={2} gapX={14} gapY={12} {...place(61, 232, 618, 404)} />
    <Button var="btnFanhui" kind="neutral" {...place(110, 658, 220, 80)} label="返回" />
    <Button var="btnSave" {...place(410, 658, 220, 80)} label="启用" />
  </PlacedDialog>
);
