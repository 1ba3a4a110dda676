/*
 * Checks when and in which order the actions of a battle make fighters walk, cast, get beaten and
 * go home. Fake places and a fake field write what is asked of them into a shared diary, with the
 * time of the combat timer before it. A test builds an action from a record and a skill row,
 * starts it with procDetail, steps the main loop by 1 ms at a time and compares the diary, or a
 * filtered part of it, with the expected course.
 */
import { beforeEach, expect, test } from 'vitest';
import { mainLoop, resetEngine } from '#engine';
import type { pbSingleCardAction, pbSkillEffectDetail } from '#netData';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { resetSingles } from '#src/kelto/framework/single';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ResolveEffType } from '../combat/ResolveEffType';
import type { ActionBase } from './ActionBase';
import { SkDisAct } from './SkDisAct';
import { SkMeleeAct } from './SkMeleeAct';
import { SkMultiMeleeAct } from './SkMultiMeleeAct';

/** Ms of every motion. */
const MOTION = 500;
let diary: string[];
/**
 * Times are rounded to 10 ms, so 1149 and 1151 both read 1150 and a step of 1 ms more or less
 * doesn't break a course.
 */
const say = (what: string): void => void diary.push(`${Math.round(SimAPI.combatTimer.now / 10) * 10} ${what}`);

/** A place of the field that tells what it does. */
function slot(index: number, isFoe: boolean) {
  const name = `${isFoe ? 'foe' : 'own'}${index}`;
  const doll = { getMotionT: () => MOTION };
  // Motions go into the diary by name, which is where lines such as "foe0 beaten" come from.
  // Nothing in this fake ever sets dead, so even a fighter whose life falls to 0 keeps a living
  // model.
  const model = { dead: false, doll, gotoAndPlay: (_: boolean, motion: string) => say(`${name} ${motion}`) };
  return {
    index,
    isFoe,
    isRising: false,
    reliveLater: 0,
    model,
    cret: { curHP: 1000, getTplInfo: () => null },
    // The line is written when the delay is over, but the 160 ms of the way are given back at
    // once. The courses count on that number: a walk begun at 0 is followed by the cast at 160.
    move2Target(target: { index: number; isFoe: boolean }, _: unknown, delay: number): number {
      SimAPI.combatTimer.once(delay, this, () => say(`${name} to ${target.isFoe ? 'foe' : 'own'}${target.index}`));
      return 160;
    },
    moveBack(delay: number): number {
      SimAPI.combatTimer.once(delay, this, () => say(`${name} home`));
      return 160;
    },
    playCast: () => say(`${name} casts`),
    checkRepulse: () => {},
    checkDodge: () => say(`${name} dodges`),
  };
}

/** Fighters 1 to 6 on the left, 11 to 16 on the right. */
function makeField(): CombatFieldBase {
  const sides = [false, true].map((isFoe) => Array.from({ length: 6 }, (_, i) => slot(i, isFoe)));
  return {
    chlgInfo: { leftgs: [], rightgs: [], beautys: [] },
    selfStages: sides[0],
    tarStages: sides[1],
    // The last digit less one is the index: 13 gives side 1 and index 2, so foe2. An id that ends
    // in 0 gives index -1, and so null.
    getCombatStage: (id: number) => sides[id > 10 ? 1 : 0][(id % 10) - 1] ?? null,
    // Runs on the same timer that the diary reads, so delays of the actions and times in the
    // courses share one clock.
    timeRun: (delay: number, caller: object, method: () => void, args: []) =>
      SimAPI.combatTimer.once(delay, caller, method, args, false),
    flyNum: (target: { index: number; isFoe: boolean }, _: number, change: number) =>
      say(`${target.isFoe ? 'foe' : 'own'}${target.index} ${change}`),
    stepEnds: () => {},
    stepEnded: () => say('end'),
    processBuffs: () => 0,
    isRelic: () => false,
    getLayerOfEff: () => null,

    flyWord() {},
    checkPlaySound() {},
    playBlow() {},
    checkShakeScreen() {},
    refreshEnergy() {},
    refreshSd() {},
    refreshESd() {},
    showAccumDmg() {},
  } as unknown as CombatFieldBase;
}

const none = {
  castWord: '',
  castEff: '',
  foeCastEff: '',
  beatEff: '',
  explodeEff: '',
  flyEff: '',
  infectionBeatEff: '',
};
const plain = {
  ...none,
  castMotion: 'attack',
  aoeType: 0,
  retDelay: 50,
  dmgDelay: '100',
  dotDmgs: '',
  infectionDelay: '',
};

/**
 * One target's part of a record: by default it loses 100 and keeps 900. Fields in more win over
 * these, as in the course where damagemask 2 with a change of 0 is expected to show a dodge.
 */
const hit = (tmpid: number, more: Partial<pbSkillEffectDetail> = {}) => ({
  maineffect: { tmpid, changehp: -100, finalhp: 900, elechangehp: 0, damagemask: 1, effecttype: 0, ...more },
  specialeffects: [],
});

// The expected courses count from 0 and start with an empty diary, so nothing may be left over
// from the test before.
beforeEach(() => {
  resetEngine();
  resetSingles();
  diary = [];
});

type Kind = new (field: CombatFieldBase, info: pbSingleCardAction, skill: SkillTpl) => ActionBase;
/**
 * The times are sums. For the shot, 500 of motion, 50 retDelay, 100 flyEffDelay, 300 flyT and 200
 * dmgDelay make 1150. For the single blow, 160 of way and 500 of motion give 660 for going home,
 * and 50 and 100 more give the first hit at 810. There dotDmgs of 5000|5000 splits the 100 into
 * two hits of 50. The end waits for whichever is later, the last hit or the 160 ms home: 910
 * there, but 1580 after two blows.
 */
const cases: [what: string, Kind, skill: Partial<SkillTpl>, targets: object[], course: string[]][] = [
  [
    'a shot lands when it has flown',
    SkDisAct,
    { isRange: 1, flyEff: '1', flyEffDelay: 100, flyT: 300, dmgDelay: '200' },
    [hit(11), hit(12)],
    ['0 own0 casts', '1150 foe0 beaten', '1150 foe0 -100', '1150 foe1 beaten', '1150 foe1 -100', '1150 end'],
  ],
  [
    'a blow falls between the way there and the way home',
    SkMeleeAct,
    { dmgDelay: '100|100', dotDmgs: '5000|5000' },
    [hit(11)],
    [
      ...['0 own0 to foe0', '160 own0 casts', '660 own0 home'],
      ...['810 foe0 beaten', '810 foe0 -50', '910 foe0 beaten', '910 foe0 -50', '910 end'],
    ],
  ],
  [
    'blows for two go to one after the other, then home',
    SkMeleeAct,
    { retDelay: 0 },
    [hit(11), hit(13)],
    [
      ...['0 own0 to foe0', '160 own0 casts', '760 foe0 beaten', '760 foe0 -100'],
      ...['760 own0 to foe2', '920 own0 casts', '1420 own0 home', '1520 foe2 beaten', '1520 foe2 -100', '1580 end'],
    ],
  ],
  [
    'one blow for many is struck from the middle of their row',
    SkMultiMeleeAct,
    { aoeType: 1 },
    [hit(11, { damagemask: 2, changehp: 0 }), hit(13)],
    [
      ...['0 own0 to foe1', '160 own0 casts', '660 own0 home', '810 foe0 dodges', '810 foe0 0'],
      ...['810 foe2 beaten', '810 foe2 -100', '820 end'],
    ],
  ],
  [
    'lightning jumps from one to the next',
    SkDisAct,
    { infectionHit: 1, infectionDelay: '100|50', retDelay: 0, dmgDelay: '0', isRange: 1 },
    [hit(11), hit(12), hit(13)],
    [
      ...['0 own0 casts', '550 foe1 beaten', '550 foe1 -100', '550 foe2 beaten', '550 foe2 -100'],
      ...['600 foe0 beaten', '600 foe0 -100', '600 end'],
    ],
  ],
];

test.each(cases)('%s', (_, Act, skill, targets, course) => {
  const info = { tmpid: 1, actiontype: 0, castskills: { skillid: 1, skilllv: 1, targets } };
  new Act(makeField(), info as never, { ...plain, ...skill } as never).procDetail();
  // 2500 ms reach well past the latest expected line, at 1580. The whole diary is compared, so a
  // line too many fails as well as a missing one.
  for (let ms = 0; ms < 2500; ms++) mainLoop.step(1);
  expect(diary).toEqual(course);
});

test('who is killed, revived and then guards another ends as the record says', () => {
  const { REVIVE, SHARE_PAIN } = ResolveEffType;
  const effect = (effecttype: number, finalhp: number, changehp: number, attackertmpid = 1) => ({
    ...hit(11).maineffect,
    effecttype,
    finalhp,
    changehp,
    attackertmpid,
  });
  const killed = { ...hit(11, { changehp: -900, finalhp: 0 }), specialeffects: [effect(REVIVE, 500, 500)] };
  // This effect hangs on the hit against 12 but keeps tmpid 11, so the pain falls on foe0. Its
  // life goes from 500 to 400, yet -101 is expected: the number shown has to come from changehp,
  // not from the difference.
  const guarded = { ...hit(12), specialeffects: [effect(SHARE_PAIN, 400, -101, 12)] };
  const info = { tmpid: 1, castskills: { skillid: 1, skilllv: 1, targets: [killed, guarded] } };
  new SkDisAct(makeField(), info as never, { ...plain, aoeType: 1 } as never).procDetail();
  for (let ms = 0; ms < 4000; ms++) mainLoop.step(1);
  // Keeps the lines where a number follows foe0, so "foe0 beaten" drops out; the third word is the
  // change.
  const changes = diary.filter((line) => / foe0 -?\d/.test(line)).map((line) => line.split(' ')[2]);
  expect(changes).toEqual(['-900', '500', '-101']);
});

test('what a death sets off plays before the way home', () => {
  const field = makeField();
  const act = (tmpid: number, target: number): SkMeleeAct => {
    const castskills = { skillid: 1, skilllv: 1, targets: [hit(target)] };
    return new SkMeleeAct(field, { tmpid, actiontype: 2, castskills } as never, plain as never);
  };
  const driving = act(1, 11);
  // While own0 strikes foe0, foe1 (id 12) is to strike own1 (id 2). The added action isn't started
  // here: the driving one has to play it.
  driving.addToggleAct(act(12, 2));
  driving.procDetail();
  for (let ms = 0; ms < 2500; ms++) mainLoop.step(1);
  // Times are cut off because the order alone matters. There is a single end for both actions,
  // after own0 is home.
  expect(diary.filter((line) => / (to|home|end)/.test(line)).map((line) => line.replace(/^\d+ /, ''))).toEqual([
    ...['own0 to foe0', 'foe1 to own1', 'foe1 home', 'own0 home', 'end'],
  ]);
});
