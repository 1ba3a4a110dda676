/*
 * Lays out a sheet with a row of six heroes on top and a grid of skill slots below. The label
 * between them has room for a line about a hero, and three buttons lead to the presets, back, or
 * to saving. Each list repeats its own cell, and the skill grid's text when empty asks for heroes
 * in the line-up first.
 */
import { EditorImg, OverLordPagodaBagBox, OverLordSkillCell } from '#classes';
import { Button, FullList, ItemBox, place, whole } from '#kit';
import { RunSheet } from './_run';

/**
 * The selection frame starts hidden and reaches 7 beyond each side: 98 + 2 × 7 = 112.
 */
const hero = (
  <OverLordPagodaBagBox width={98} height={98} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={98} />
    <picture name="selectBox" skin="cell-selected" {...place(-7, -7, 112, 112)} visible={false} />
  </OverLordPagodaBagBox>
);

/**
 * The lock text and the button share the lower band of the slot. The button comes later and so
 * lies on top when both are visible.
 */
const slot = (
  <OverLordSkillCell width={168} height={186} ground="paper">
    <picture skin="card" {...whole} />
    <picture skin="cell-empty" {...place(46, 10, 76, 76)} />
    <EditorImg name="imgSkill" {...place(50, 14, 68, 68)} />
    <picture name="imgLock" skin="lock" {...place(63, 26, 42, 42)} />
    <label name="labLev" {...place(118, 58, 48, 26)} size="note" bold tone="notice" />
    <label name="labSkillName" {...place(6, 90, 156, 30)} size="second" bold textAlign="center" />
    <label name="labLock" {...place(6, 132, 156, 32)} size="second" tone="soft" textAlign="center" />
    <Button name="btnOnClick" kind="mist" small {...place(19, 122, 130, 56)} label="技能选择" labelSize="second" />
  </OverLordSkillCell>
);

/** Skills of the heroes in the line-up. */
export default (
  <RunSheet>
    <list var="listCard" cell={hero} columns={6} rows={1} gapX={8} selectEnabled {...place(30, 40, 628, 98)} />
    <label var="labHero" {...place(24, 146, 702, 30)} bold textAlign="center" />
    <FullList
      var="listCardSkill"
      cell={slot}
      columns={4}
      gapX={10}
      gapY={10}
      ink="tea"
      empty="先请英雄上阵，再替他挑技能"
      {...place(24, 184, 702, 382)}
    />
    <Button var="btnPrefab" kind="mist" {...place(24, 588, 220, 76)} label="技能预设" />
    <Button var="btnFanhui" kind="neutral" {...place(265, 588, 220, 76)} label="返回" />
    <Button var="btnSave" {...place(506, 588, 220, 76)} label="保存" />
  </RunSheet>
);
