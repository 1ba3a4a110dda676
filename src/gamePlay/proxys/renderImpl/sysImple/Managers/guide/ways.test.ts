import { vi } from 'vitest';
import type { Sprite } from '#engine';
import { pointer, stage } from '#engine';
import type { ManagerBase } from '#game';
import { CardTool, SysRef, UIStage } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';

/** Does what the guide asks for, until it is over. Gives the step that it ends at; '' is the last. */
function follow(game: Game, id: number): string {
  const { guideManager } = SysRef;
  for (let i = 0; i < 40 && guideManager.guideId === id; i++) {
    game.wait(700);
    const step = guideManager.curGuide?.step as { readonly _target?: Sprite | null; readonly waiting: boolean } | null;
    if (!step?.waiting) {
      // It waits until the player has taken what a step has brought.
      game.closeRewards();
      continue;
    }
    const { _target: target } = step;
    const { x, y } = target?.localToGlobal(target.width / 2, target.height / 2) ?? { x: stage.width / 2, y: 700 };
    // Nobody taps beside the screen.
    if (x < 0 || x >= stage.width) continue;
    pointer.down(x, y);
    pointer.up(x, y);
    pointer.leave();
    game.wait(100);
  }
  const { row } = guideManager.curGuide?.step ?? {};
  return guideManager.guideId === id ? `${id}, ${row?.prog}: ${row?.uiName}.${row?.compName}` : '';
}

/** Follows guides from the city, one after the other. Gives the steps at which some end. */
function followAll(game: Game, ids: readonly number[]): string[] {
  const { guideManager } = SysRef;
  const ends = ids.map((id) => {
    let outcome = '';
    guideManager.pushGuide(id, true, { cb: (end) => (outcome = end) });
    const stuck = follow(game, id);
    // Unless the window that it leads to has a guide of its own.
    const end = stuck || (outcome === 'left' && !guideManager.running ? `${id} gave up` : '');
    guideManager.removeGuide(id);
    UIStage.getMe().closeALLFloatUI();
    SysRef.funEntranceManager.changeUI2HomeMode(true);
    game.wait(700);
    return end;
  });
  return ends.filter(Boolean);
}

test('guides of functions lead from the city to what they tell of', (game) => {
  const EARLY = [1008, 1009, 1010, 1011, 1012, 1013, 1014, 1015, 1016];
  vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
  expect(followAll(game, EARLY)).toEqual([]);
  expect(game.sent('2.143').map(({ guideid }) => guideid)).toEqual(EARLY);
});

test('so do those to what players of later stages meet', (game) => {
  // The last one brings somebody a star, which is celebrated.
  const LATE = [1041, 1042, 1043, 1044, 1045, 1046, 1047, 1040];
  vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
  game.player.gain('100105_3|206070_20');
  game.wait(1000);
  // Whoever has most stars stands first.
  const [best] = CardTool.getCards().toSorted((a, b) => b.Star - a.Star);
  vi.spyOn(best, 'Level', 'get').mockReturnValue(300);
  expect(followAll(game, LATE)).toEqual([]);
  expect(game.sent('3.56').length).toBe(1);
});

test('guides of a window begin with the first visit, and go through', (game) => {
  const { domainManager, othersManager, wgEntranManager, zhenFaManager } = SysRef;
  vi.spyOn(othersManager, 'checkGuide').mockReturnValue(false);
  const visits: readonly (readonly [number, ManagerBase])[] = [
    [3021, domainManager],
    [3023, zhenFaManager],
    [3028, wgEntranManager],
  ];
  for (const [id, panel] of visits) {
    panel.openMe();
    game.shown(panel);
    expect([SysRef.guideManager.guideId, follow(game, id)]).toEqual([id, '']);
    UIStage.getMe().closeALLFloatUI();
    game.wait(700);
  }
});

test('the rift is explained to who has chosen a team, and its medicine after the first guard', (game) => {
  const { advFmtManager, fRiftManager, guideManager, othersManager } = SysRef;
  const seen = new Set<number>();
  vi.spyOn(othersManager, 'checkGuide').mockImplementation((id) => seen.has(id));
  fRiftManager.openMe();
  // What it is, before a team is chosen.
  expect([guideManager.guideId, follow(game, 3019)]).toEqual([3019, '']);
  seen.add(3019);
  const editor = game.shown(advFmtManager);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.shown(fRiftManager);
  for (const id of [3016, 3017, 3018]) {
    if (id > 3016) guideManager.pushGuide(id);
    expect([guideManager.guideId, follow(game, id)]).toEqual([id, '']);
    seen.add(id);
  }
});
