/*
 * Drives the developers' skill editor as a user would, by typing, tapping and waiting, and checks
 * what it then shows. The helpers load a skill, change one of its columns and play it to the end
 * while the caster's motions are gathered. The tests cover changed and reset skills, the input of
 * the viewer, event marks, models on the field and who may open the editor.
 */
import type { CombatStage } from '#game';
import { ClipBoard, SkillTpl, SysRef } from '#game';
import type { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';
import type { Game } from '#test';
import { expect, test } from '#test';
import { SkEditor } from './SkEditor';

const BLOW = 11;
/** Steps after which a skill that still plays has stuck. */
const LONGEST = 1000;

/** The skills' page, with this one on it. */
function load(game: Game, id: number, level = 1) {
  const editor = game.open(SkEditor.getMe());
  game.tap(editor.btnEditSkill);
  game.type(editor.iSkillID, `${id}`);
  game.type(editor.iptSkillLv, `${level}`);
  game.tap(editor.btnLoadSkillTpl);
  return editor;
}

function change(game: Game, column: string, value: string): void {
  const { listSkillArgs } = game.shown(SkEditor.getMe());
  // Rows are found by column name and type together, as in "retDelay|d".
  const index = (listSkillArgs.array as { argInfo: string }[]).findIndex(({ argInfo }) => argInfo === column);
  // The row has to be in view before its cell is asked for, as a list may have no cell for rows
  // outside it.
  listSkillArgs.scrollTo(index);
  game.type(listSkillArgs.getCell(index)!.nodes.value, value);
}

/** Plays it to its end; gives the motions that the caster showed. */
function play(game: Game): string[] {
  const field = SysRef.previewInsField;
  const motions = new Set<string>();
  game.tap(game.shown(SkEditor.getMe()).btnPlaySkill);
  // The first round runs even if the battle isn't on yet. After that it goes on until the battle
  // ends or 1000 waits of 50 are used up, and the check below fails if it still plays. A motion is
  // seen only if it is on at one of these samples.
  for (let i = 0; i === 0 || (field.combating && i < LONGEST); i++) {
    game.wait(50);
    motions.add((field.getCombatStage(1) as CombatStage | null)?.model?.doll.clothsUnit?.motion ?? 'none');
  }
  expect(field.combating).toBe(false);
  game.wait(500);
  return [...motions];
}

test('a changed field changes the skill that plays, until it is reset', (game) => {
  const editor = load(game, BLOW);
  const row = SkillTpl.queryByIDNLevel(BLOW)!;
  // Copied now, because the editor writes into this very row; the last check needs the old value.
  const { retDelay } = row;
  expect(play(game)).toContain('attack');
  change(game, 'castMotion|s', 'cast1');
  change(game, 'retDelay|d', '70');
  const played = play(game);
  expect([played.includes('cast1'), played.includes('attack')]).toEqual([true, false]);
  game.tap(editor.btnCopySkill);
  // The copied text is a table with tabs: id and level, then just the two changed columns.
  expect([row.retDelay, ClipBoard.getMe().Text]).toEqual([
    70,
    'id|d\tlevel|d\tcastMotion|s\tretDelay|d\n11\t1\tcast1\t70',
  ]);
  game.tap(editor.btnRestSkill);
  expect([play(game).includes('attack'), row.retDelay]).toEqual([true, retDelay]);
});

test('what can be shown is a kind and an id', (game) => {
  const editor = game.open(SkEditor.getMe());
  // A good input, an unknown kind with an id, and a text without "_", which has no id. The last
  // two leave the box empty, each with its own message.
  const shown = ['1_1001', '2_1004', '1004'].map((text) => {
    game.type(editor.inputResID, text);
    game.tap(editor.btnConfirm);
    return [editor.boxModel.children.length, editor.btnModelOpen.visible];
  });
  expect(shown).toEqual([
    [1, true],
    [0, true],
    [0, false],
  ]);
  expect(game.messages()).toEqual(['资源类型错误', '资源格式错误']);
});

test('the events of a motion are marked where they lie, and a tap holds it there', (game) => {
  const editor = game.open(SkEditor.getMe());
  game.type(editor.inputResID, '1_1001');
  game.tap(editor.btnConfirm);
  game.wait(500);
  const motions = editor.listMotions.array as { labName: string }[];
  game.tap(editor.listMotions.getCell(motions.findIndex(({ labName }) => labName === 'attack'))!);
  const [mark] = editor.boxLabel.children;
  game.tap(mark, 'labName');
  const [at, whole] = editor.labProg.text.split('/').map(Number);
  // closeTo with 1 digit allows a difference below 0.05, which covers the rounding of the times in
  // the label.
  expect([mark.x / editor.boxLabel.width, editor.cManualProg.selected]).toEqual([expect.closeTo(at / whole, 1), true]);
});

test('a model takes the place of the last, steps to the middle and acts', (game) => {
  const editor = game.open(SkEditor.getMe());
  for (const id of ['1001', '1003']) {
    game.type(editor.inputModel, `1_3_${id}`);
    game.tap(editor.btnAddModel);
  }
  // Both ids went to side 1, place 3, so a second child here would mean that 1001 was not removed.
  const [model, ...others] = editor.place13.children as DollUnit[];
  game.type(editor.inputMotion, '1_3_cast1_1');
  game.tap(editor.btnDoAct);
  // Longer than the 300 ms step, so the model has arrived and cast1 has begun.
  game.wait(350);
  // The model's own origin, seen from the centre box, must be 0, 0 once it stands in the middle.
  const { x, y } = model.localToLocal(0, 0, editor.boxCenter);
  expect([others, model.resID, model.motion]).toEqual([[], '1003', 'cast1']);
  expect([Math.round(x), Math.round(y)]).toEqual([0, 0]);
});

test('only developers reach it', (_game) => {
  expect(SysRef.skEditor.openMe()).toBe(false);
});
