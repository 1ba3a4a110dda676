/*
 * Checks places on the field and their life bars on a real stage, with the figures' init and the
 * status rows faked. Before each test the engine is reset and three fighters on the left face one
 * on the right. The tests then drive the main loop by hand through play, so that moves, tweens and
 * pauses run in exact steps. The shared field's round decides whether a bar trails its losses.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { create, mainLoop, resetEngine, Sprite, stage } from '#engine';
import { RoleBase } from '#src/gamePlay/proxys/avatarImpl/role/RoleBase';
import { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { resetSingles } from '#src/kelto/framework/single';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import { registerManager, SysRef } from '../../SysRef';
import { CombatStage } from './CombatStage';
import { lifeShares } from './slotRules';
import { TweenProgBar } from './TweenProgBar';

const field = { round: 0 };
class Battles {
  readonly curField = field;
}
registerManager('combatChlgManager', Battles);
afterAll(() => Reflect.deleteProperty(SysRef, 'combatChlgManager'));
vi.spyOn(RoleBase.prototype, 'init').mockImplementation(() => {});
// Only status 1 has show set, which attachStatus asks for before it takes a status.
vi.spyOn(StatusTpl, 'queryByIDNLevel').mockImplementation(
  (id) => ({ id, show: id === 1 ? 1 : 0, toggleEff: '', changeAlpha: -1, effID: '', stackableEff: '' }) as StatusTpl,
);

let slots: CombatStage[];

/** Three on the left and one on the right, 100 apart. */
function makeSlot(x: number, isFoe: boolean): CombatStage {
  const slot = stage.addChild(create(CombatStage, { x }));
  const root = slot.addChild(create(Sprite, { name: 'boxRoot', scaleX: isFoe ? -1 : 1 }));
  root.addChild(create(Sprite, { name: 'boxModel' }));
  // Needs boxRoot and boxModel in place, since it keeps their positions and scale as home.
  slot.checkInit(isFoe);
  const cret = new Cret();
  // Life comes first, as attachCret draws it at once and takes 0 or less for dead.
  cret.sv('curHP', 100);
  slot.attachCret(cret);
  return slot;
}

beforeEach(() => {
  resetEngine();
  resetSingles();
  slots = [0, 100, 200].map((x) => makeSlot(x, false));
  slots.push(makeSlot(600, true));
  slots.forEach((slot, i) => {
    slot.index = i % 3;
  });
});

const play = (ms: number): void => {
  for (let i = 0; i < ms; i += 10) mainLoop.step(10);
};

test('goes before its target once, and home again; those who meet halfway stay', () => {
  const [own, , , foe] = slots;
  // The first call takes 160 ms; the second gives 0 because own is already on its way, and the foe
  // stays because own is coming to it.
  expect([own.move2Target(foe, null), own.move2Target(foe, null), foe.move2Target(own, null)]).toEqual([160, 0, 0]);
  play(200);
  expect([own.root.x, own.moving, own.moved]).toEqual([510, false, true]);
  expect([own.moveBack(0), own.moveBack(0)]).toEqual([160, 0]);
  play(200);
  expect([own.root.x, own.moving, own.zOrder]).toEqual([0, false, 0]);
});

test('who is lifted above the dark while landing stays at its place', () => {
  const { root } = slots[1];
  CombatTween.from(root, { x: -300 }, 300);
  play(100);
  // Lifted in mid-landing: without going home first, the root would carry the tween's offset along
  // and not end at 100.
  slots[1].changeRootLayer(stage);
  play(400);
  const { x, y } = root.localToGlobal(0, 0);
  expect([x, y]).toEqual([100, 0]);
});

test('a pause holds it; whoever takes it away leaves nothing behind', () => {
  const [own, other, , foe] = slots;
  own.move2Target(foe, null, 50);
  play(100);
  const { x } = own.root;
  SimAPI.combatTimer.scale = 0;
  play(500);
  expect([x > 0 && x < 510, own.root.x]).toEqual([true, x]);
  // At double pace 500 ms of play make 1000 on the battle's clock, far past the delay of 300, so a
  // leftover move would show.
  SimAPI.combatTimer.scale = 2;
  other.move2Target(foe, null, 300);
  for (const slot of [own, other]) slot.removeCret();
  play(500);
  expect([own, other].map(({ root, moved, model }) => [root.x, moved, model])).toEqual([
    [0, false, null],
    [0, false, null],
  ]);
});

test('falls once, and gets up when it has life again', () => {
  const [own] = slots;
  const motions: string[] = [];
  vi.spyOn(own.model!, 'gotoAndPlay').mockImplementation((_, motion) => motions.push(motion) > 0);
  own.reliveLater = 1;
  // 50 changes nothing, the first 0 plays die, the second is no change, and 30 plays idle and uses
  // up the announced revival.
  for (const life of [50, 0, 0, 30]) {
    own.cret!.sv('curHP', life);
    own.refreshHPNFury();
  }
  expect([motions, own.model!.dead, own.reliveLater]).toEqual([['die', 'idle'], false, 0]);
});

test('statuses that are not to be shown never come', () => {
  const [{ cret }] = slots;
  for (const statusid of [1, 2])
    slots[0].attachStatus({ statusid, statuslv: 1, changetype: 1 } as Parameters<CombatStage['attachStatus']>[0]);
  expect(cret!.stateArr.map(({ dwStatusId }) => dwStatusId)).toEqual([1]);
});

test.each([
  ['shields alone', { curHP: 0, maxHP: 1000, curShield: 500, curEShield: 0 }, [0, 0.5, 0]],
  ['more than there is room', { curHP: 600, maxHP: 1000, curShield: 400, curEShield: 200 }, [0.5, 0.333, 0.167]],
  ['nobody', { curHP: 0, maxHP: 0, curShield: 0, curEShield: 0 }, [0, 0, 0]],
])('%s share the bar', (_, fighter, shares) => {
  // In the second row the sum of 1200 exceeds the maximum of 1000, so 600, 400 and 200 are shares
  // of 1200: 0.5, 0.333 and 0.167.
  expect(Object.values(lifeShares(fighter)).map((share) => Math.round(share * 1000) / 1000)).toEqual(shares);
});

test('what a bar loses shrinks slowly, as long as a battle is on', () => {
  const bar = stage.addChild(create(TweenProgBar, { width: 100, height: 10, value: 1 }));
  const trail = (): number => Math.round(bar.parts.find((part) => part.alpha === 0.6)!.width);
  const course = [0, 1].map((round) => {
    field.round = round;
    bar.value = 1;
    bar.value = 0.4;
    const first = trail();
    play(250);
    const half = trail();
    play(300);
    return [first, half, trail()];
  });
  // In round 0 the trail drops to 40 at once; in round 1 it starts at 100 and is halfway, at 70,
  // after 250 ms.
  expect(course).toEqual([
    [40, 40, 40],
    [100, 70, 40],
  ]);
});
