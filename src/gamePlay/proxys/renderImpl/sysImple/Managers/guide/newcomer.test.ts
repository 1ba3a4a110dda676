import { test } from 'vitest';
import type { Sprite } from '#engine';
import { Button, hitTest, pointer, stage } from '#engine';
import { SysRef, UIStage } from '#game';
import { expect } from '#test';
import { Client } from '#test/Client';
import { Story } from '#test/Story';
import { shownSprites } from '#test/walk/findSprite';
import { GuideSpeakPanel } from './GuideSpeakPanel';

/** Up to the first boss who asks for grown heroes, and seconds that all of it may take, a defeat or two included. */
const STAGES = 10;
const LONGEST = 900;
/** The gate throws most back once: then they grow, and win. */
const DEFEATS = 3;
/** From the first gate on players find the next boss alone, and learn after defeats. */
const CHAPTERS = 20;

/** Sent by whoever takes a reward, or wants to join. */
const MAIN_TASK = '9.3';
const DAILY_TASK = '9.11';
const GUILD = '6.6';
/** The guide to the arena. */
const ARENA = 1009;
const RARE_TICKET = 209103;

/** Seconds after which somebody taps who is told nothing. */
const PATIENCE = 7;

const ANSWERS = ['知道了', '确定', '收下', '返回'];
/** Where no control lies that anybody is asked for. */
const BESIDE = { x: 375, y: 420 };

const middleOf = (node: Sprite) => node.localToGlobal(node.width / 2, node.height / 2);

function touch({ x, y }: { readonly x: number; readonly y: number }): void {
  pointer.down(x, y);
  pointer.up(x, y);
  pointer.leave();
}

/** What the fairy says or points at; null while she has nothing to say. */
function asked(): { readonly key: string; readonly at: { readonly x: number; readonly y: number } } | null {
  const step = SysRef.guideManager.curGuide?.step as unknown as { readonly _target: Sprite | null } | null | undefined;
  const { prog } = SysRef.guideManager.curGuide?.step?.row ?? {};
  const key = `${SysRef.guideManager.guideId}.${prog}`;
  if (GuideSpeakPanel.getMe().isOpen) return { key, at: BESIDE };
  return step?._target?.onStage && pointer.enabled ? { key, at: middleOf(step._target) } : null;
}

/** The button of a window that only tells something. */
function answer(): Sprite | null {
  const buttons = [...shownSprites(stage)].filter((node) => node instanceof Button && ANSWERS.includes(node.label));
  return buttons.findLast((node) => hitTest(stage, middleOf(node).x, middleOf(node).y) === node) ?? null;
}

/** Once: who does so again wants something else, and is left alone. */
function tapAstray(game: Story): void {
  touch(BESIDE);
  game.wait(300);
}

/** While they tap what they are asked for. */
function loseLine(game: Story): void {
  game.loseLine(true, 'up');
  const request = asked();
  if (request) touch(request.at);
  game.wait(45_000);
}

/** To the next boss, with the line-up as it is. */
function fightOn(): void {
  const { startsBattle } = SysRef.cardFormatManager;
  if (!startsBattle && UIStage.getMe().hasFloatUI()) {
    UIStage.getMe().closeALLFloatUI();
    return;
  }
  const button = [...shownSprites(stage)].find(({ name }) => name === (startsBattle ? 'btnSave' : 'btnChlg'));
  if (button) touch(middleOf(button));
  else SysRef.funEntranceManager.changeUI2CombatMode();
}

/** Somebody who only does what they are asked, and whom something keeps from it each first time. */
test.each<[string, (game: Story) => void]>([
  ['puts the phone away', (game) => game.sleep(600_000)],
  ['taps elsewhere', tapAstray],
  ['closes what is open', () => UIStage.getMe().closeALLFloatUI()],
  ['loses the line', loseLine],
])('a new player who %s at each step is led on by the guide alone', async (_, disturb) => {
  const client = await Client.start({ isNew: true, start: {}, allEvents: false });
  const game = new Story(client);
  const met = new Set<string>();
  let quiet = 0;
  for (let second = 0; second < LONGEST && client.role.done('stagePass') < STAGES; second++) {
    game.wait(1000);
    const request = asked();
    if (request && !met.has(request.key)) {
      met.add(request.key);
      disturb(game);
      continue;
    }
    const button = answer();
    if (request) touch(request.at);
    else if (button) touch(middleOf(button));
    else if (SysRef.combatChlgManager.curField?.isOpen) SysRef.combatChlgManager.checkFinishChlg();
    // A hero steps out of the bell, or the fairy waits for whoever has put the game away.
    else if (++quiet % PATIENCE === 0) touch(BESIDE);
  }
  game.leave();
  expect([client.role.done('stagePass'), client.faults]).toEqual([STAGES, []]);
  expect(client.role.done('stageLost')).toBeLessThanOrEqual(DEFEATS);
});

test('who does what the guide asks grows before each boss of two chapters, and loses to none again and again', async () => {
  const client = await Client.start({ isNew: true, start: {}, allEvents: false });
  const game = new Story(client);
  const { role } = client;
  const defeats = new Map<number, number>();
  let quiet = 0;
  for (let second = 0; second < 2 * LONGEST && role.done('stagePass') < CHAPTERS; second++) {
    const lost = role.done('stageLost');
    game.wait(1000);
    const boss = role.done('stagePass') + 1;
    defeats.set(boss, (defeats.get(boss) ?? 0) + role.done('stageLost') - lost);
    const request = asked();
    const button = answer();
    if (request || button) quiet = 0;
    if (request) touch(request.at);
    else if (button) touch(middleOf(button));
    else if (SysRef.combatChlgManager.curField?.isOpen) SysRef.combatChlgManager.checkFinishChlg();
    else if (++quiet % PATIENCE === 0 && boss > STAGES) fightOn();
    else if (quiet % PATIENCE === 0) touch(BESIDE);
  }
  game.leave();
  expect([role.done('stagePass'), client.faults]).toEqual([CHAPTERS, []]);
  expect(Math.max(...defeats.values())).toBeLessThanOrEqual(DEFEATS);
  // They have taken part in what has opened meanwhile.
  const sent = new Set(client.sent.map(({ cmd }) => cmd));
  expect([MAIN_TASK, DAILY_TASK, GUILD].filter((cmd) => !sent.has(cmd))).toEqual([]);
  expect([SysRef.guideManager.isSeen(ARENA), role.done('towerFight'), role.count(RARE_TICKET)]).toEqual([true, 1, 1]);
});
