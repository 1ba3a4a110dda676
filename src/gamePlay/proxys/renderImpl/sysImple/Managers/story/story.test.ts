/*
 * Drives the stories as a player would, by taps, waiting and Escape, and watches what is on
 * screen. The first tests take the picture panel alone, the middle ones the whole opening of
 * pictures, battle and pictures, the last ones a battle by itself. Loops that wait for an end have
 * a limit, so a story that hangs fails its test instead of running on.
 */
import { pointer, stage } from '#engine';
import { OldView, SysRef, UIStage } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { juqing3UI } from '#views';
import { StoryDescPanel } from './StoryDescPanel';
import { StorySpeakPanel } from './StorySpeakPanel';

function tap(x = stage.width / 2, y = 700): void {
  pointer.down(x, y);
  pointer.up(x, y);
}

/** Which of three pictures lies on top, and how often the end was told. */
function begin() {
  let ends = 0;
  const panel = StoryDescPanel.showDesc(juqing3UI, 'juqing3', () => ends++);
  const top = () => {
    const view = panel.uiLoader!.view!;
    // Earlier pictures may stay visible beneath later ones, so the last visible one counts. None
    // gives 0.
    return [view.img1, view.img2, view.img3].findLastIndex(({ visible }) => visible) + 1;
  };
  // `ends` is a function because a plain number would stay at the 0 it had when `begin` returned.
  return { panel, top, ends: () => ends };
}

test('pictures follow by themselves, and the end is told once', (game) => {
  const { panel, top, ends } = begin();
  game.shown(panel);
  const seen = new Map<number, number>();
  for (let waited = 0; panel.isOpen && waited < 20_000; waited += 100) {
    seen.set(top(), (seen.get(top()) ?? 0) + 100);
    game.wait(100);
  }
  expect([[...seen.keys()], ends()]).toEqual([[1, 2, 3], 1]);
  // The time is counted in steps of 100 ms: 36 of them fell to the second picture.
  expect(seen.get(2)).toBe(3600);
});

test('a tap ends an entrance, the next brings another picture', (game) => {
  const { panel, top, ends } = begin();
  game.shown(panel);
  const view = panel.uiLoader!.view!;
  tap();
  // The first tap has brought picture 2, whose entrance is only starting, so its alpha is 0. The
  // second tap finishes that entrance and brings no new picture.
  expect([top(), view.img2.alpha]).toEqual([2, 0]);
  tap();
  expect([top(), view.img2.alpha]).toEqual([2, 1]);
  // More taps than the last picture needs: the surplus mustn't tell the end again.
  for (let i = 0; i < 5; i++) tap();
  game.wait(1100);
  expect([panel.isOpen, ends()]).toEqual([false, 1]);
});

const skip = (game: Game) => {
  // The part has to be open before the tap. On pictures, 48 is the middle of the button, 24 + 48 /
  // 2.
  game.wait(1000);
  // In battle it lies below the rival's portrait.
  tap(stage.width - 60, SysRef.storyField.combating ? 122 : 48);
  game.wait(1500);
};

test('the opening leads through its battle, each part can be skipped, and the bar of the city comes back', (game) => {
  const bar = SysRef.funEntranceManager.uiLoader!.view!;
  SysRef.guideManager.pushGuide(1, true);
  game.wait(1000);
  skip(game);
  expect([SysRef.storyField.combating, bar.visible]).toEqual([true, false]);
  skip(game);
  expect([SysRef.storyField.combating, SysRef.storyField.isOpen, OldView.getMe().shows]).toEqual([false, false, false]);
  skip(game);
  expect(bar.visible).toBe(true);
});

test('a lost line ends the opening, which then begins anew', (game) => {
  const ends: string[] = [];
  SysRef.storyManager.playOpening(() => ends.push('first'));
  // Leaves the first pictures, so the line is lost during the battle.
  skip(game);
  SysRef.sendNotice('logicShowOffLine', null);
  game.wait(2000);
  expect([SysRef.storyField.combating, SysRef.storyField.isOpen]).toEqual([false, false]);
  SysRef.storyManager.playOpening(() => ends.push('second'));
  for (let i = 0; i < 3; i++) skip(game);
  // The callback of the opening that was broken off is never called, not even when the second one
  // ends.
  expect(ends).toEqual(['second']);
});

test('a battle of a story tells who falls, and ends by itself', (game) => {
  const { storyField } = SysRef;
  storyField.play(100);
  game.shown(storyField);
  const fallen = new Set<number>();
  const said = new Set<string>();
  const levels = new Set<number>();
  const speech = () => StorySpeakPanel.getMe().uiLoader?.view;
  for (let waited = 0; waited < 120_000 && storyField.combating; waited += 50) {
    game.wait(50);
    for (const id of [1, 2, 3, 4, 5, 6]) {
      const cret = storyField.getCombatStage(id)?.cret;
      if (cret) levels.add(cret.level);
      // `storyBattle` lets life drop to 0 just where a step names a fall, so this finds those whom
      // the steps name.
      if (cret?.curHP === 0) fallen.add(id);
    }
    const words = speech()?.labContent.text;
    if (words) said.add(words);
  }
  // Sets keep the order of arrival, so this and the levels below also check who came first.
  expect([...fallen]).toEqual([4, 5, 6]);
  expect(said.size).toBe(7);
  expect([...levels]).toEqual([60, 40]);
  expect(storyField.isOpen).toBe(false);
});

test('words that are closed by Escape hold up no battle', (game) => {
  const { storyField } = SysRef;
  storyField.play(100);
  game.shown(storyField);
  let closed = 0;
  for (let waited = 0; waited < 60_000 && storyField.combating; waited += 50) {
    game.wait(50);
    if (!StorySpeakPanel.getMe().isOpen) continue;
    closed++;
    UIStage.getMe().closeUIInStack();
  }
  // The count proves that words did appear and were closed; without it a silent battle would pass
  // too.
  expect([closed > 3, storyField.combating, storyField.isOpen]).toEqual([true, false, false]);
});
