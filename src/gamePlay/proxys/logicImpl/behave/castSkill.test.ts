/*
 * Casts skills through the main role, its AI and the server's notices, while the avatars, the map,
 * the sound and the network are replaced by small recorders. Bodies of requests end up in `asked`,
 * names of commands to the avatars and the map in `told`. Every test starts with a fresh engine
 * and the same scene: the role at x 10 and a monster at x 12 of the same row. Time passes by
 * stepping the main loop, which the tests need because a blow may be asked for only after the
 * swing.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { mainLoop, resetEngine } from '#engine';
import type { pbMapSkillCast } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { MapUtil } from '../../mapImpl/MapUtil';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { MapSkills } from '../map/MapSkills';
import { Cret } from '../materias/Cret';
import type { CretValues } from '../materias/CretValues';
import { Data } from '../materias/Data';
import type { Behave } from '../types/BehaveType';
import { BehaveType } from '../types/BehaveType';
import { CretType } from '../types/CretType';
import { SkillTpl } from '../types/tpl/SkillTpl';
import { AI } from './AI';
import { Cast } from './castSkill';
import { cellOf } from './cells';

const ME = 7;
const FOE = 20;
/**
 * Ms that the avatar proxy below reports for any motion, so it is both the delay of the request
 * and the time that the role stays in motion.
 */
const SWING = 400;
const SKILL = 1;

let data: Data;
let asked: object[];
/** What the actors were told. */
let told: string[];

// playMotion calls the sound control without checking that it exists, so there must be one.
Object.defineProperty(SysRef, 'soundCtrl', { value: { playEffectSound() {} }, configurable: true });
vi.spyOn(SysRef, 'sendCall').mockReturnValue();
// Reads `asked` anew at each call, so that the bodies go to the array of the current test.
vi.spyOn(SysRef, 'sendRpcNotice').mockImplementation((_, body) => void asked.push(body as object));

/**
 * Everyone stands at y 10, so a distance is just the difference in x. The entry in `data.crets` is
 * what getRolePixPoint looks up below.
 */
const place = (cret: Cret, tmpId: number, x: number, type: number): void => {
  cret.sv('tmpId', tmpId);
  cret.sv('location', { dwMapId: 1, wCurX: x, wCurY: 10, btDir: 0 });
  cret.sv('feature', { btCretType: type } as CretValues['feature']);
  data.crets[tmpId] = cret;
};
/**
 * The same row answers for any id and level. Fields in `row` win over the defaults, among them a
 * range of 3 cells. The skill has no cooldown, so restOf gives 0.
 */
const learn = (row: Partial<SkillTpl>) => {
  const templateInfo = { castMotion: 'attack', chantTime: 0, svrVerify: 0, castDistanceMax: 3, ...row } as SkillTpl;
  vi.spyOn(SkillTpl, 'queryByIDNLevel').mockReturnValue(templateInfo);
  const skill = { dwBaseId: SKILL, dwLevel: 1, templateInfo };
  data.mainRole.sv('skills', { [SKILL]: skill });
  return skill;
};
/**
 * Goes in steps of 20 ms and rounds up to a whole step: 400 ms are 20 steps, 410 would be 21.
 */
const wait = (ms: number): void => {
  for (let gone = 0; gone < ms; gone += 20) mainLoop.step(20);
};

beforeEach(() => {
  resetEngine();
  asked = [];
  told = [];
  data = new Data();
  OrvRender.logicData = data;
  const avatarProxy = {
    getRolePixPoint: (id: number) => data.crets[id] && MapUtil.grid2Pix(cellOf(data.crets[id]), true),
    getMasterMotionCycleTime: () => SWING,
    roleIsMoving: () => true,
  };
  // Both actors write to one list, in the order of the calls, and only the name of the command is
  // kept.
  OrvRender.orvAvatar = { avatarProxy, handleLogicCommand: (cmd: string) => told.push(cmd) } as never;
  OrvRender.orvMap = { handleLogicCommand: (cmd: string) => told.push(cmd) } as never;
  data.sv('map', { dwBaseId: 1 } as never);
  place(data.mainRole, ME, 10, CretType.PLAYER);
  // Object.assign returns the main role itself, so both names mean the same creature, now with an
  // AI.
  data.operRole = Object.assign(data.mainRole, { ai: new AI(data.mainRole, data) });
  place(new Cret(), FOE, 12, CretType.MONSTER);
});

// An `x` of 0 means no cell. With the range of 3, a cell at 13 is just in reach (13 - 10 = 3) and
// one at 14 is not. The foe is 2 cells away, so a range of 1 gives DONE without any request. A
// `dir` of -1 comes from aiming at the caster's own place.
test.each<[what: string, row: Partial<SkillTpl>, x: number, result: number, request: object[]]>([
  ['the ground', { targetType: 5 }, 13, Cast.DONE, [{ target: 0, x: 13, y: 10, dir: 2 }]],
  ['ground that is too far away', { targetType: 6 }, 14, Cast.OUT_OF_RANGE, []],
  ['a foe', { targetType: 2 }, 0, Cast.DONE, [{ target: FOE, x: 12, y: 10, dir: 2 }]],
  ['a foe that is too far away', { targetType: 2, castDistanceMax: 1 }, 0, Cast.DONE, []],
  ['all around, towards the foe', { targetType: 3 }, 0, Cast.DONE, [{ target: ME, x: 12, y: 10, dir: 2 }]],
  ['oneself', { targetType: 1, isPositive: 1 }, 0, Cast.DONE, [{ target: ME, x: 10, y: 10, dir: -1 }]],
])('a skill for %s asks for its blow when the swing is over', (_, row, x, result, request) => {
  const { mainRole } = data;
  // A skill cast all around gets no target in its goal; it turns to the creature that the role has
  // locked.
  mainRole.sv('targetTmpId', FOE);
  const target = row.targetType === 2 ? data.crets[FOE] : null;
  expect(mainRole.useSkill(learn(row), { target, cell: x ? { x, y: 10 } : null })).toBe(result);
  expect(asked).toEqual([]);
  wait(SWING);
  expect(asked).toEqual(request.map((each) => ({ skillid: SKILL, ...each })));
});

// Both rows make waitsForServer true: the swing counts as 0, so the request leaves at once and
// castSkill plays no motion.
test.each<[what: string, row: Partial<SkillTpl>]>([
  ['is chanted for', { targetType: 5, chantTime: 1500 }],
  ['the server verifies', { targetType: 2, svrVerify: 1 }],
])('the motion of a skill that %s waits for the server, and is then played once', (_, row) => {
  const { mainRole } = data;
  const skill = learn(row);
  mainRole.useSkill(skill, { target: data.crets[FOE], cell: { x: 12, y: 10 } });
  expect([asked.length, told]).toEqual([1, []]);
  const skills = new MapSkills(data);
  const chant = { dwChanter: ME, dwTarget: ME, dwSkillID: SKILL, dwSkillLev: 1 };
  if (row.chantTime) {
    skills.handleSkillChantSync({ ...chant, btType: 1 });
    // Longer than the 300 ms between two requests, so the next attempt is refused for the chant
    // and not as TOO_SOON.
    wait(1000);
    expect(mainRole.useSkill(skill, { target: null, cell: null })).toBe(Cast.IN_MOTION);
    skills.handleSkillChantSync({ ...chant, btType: 2 });
  }
  const cast = { caster: ME, skillid: SKILL, target: FOE, cold: 0, wDx: 12, wDy: 10, arTargets: [FOE] };
  skills.handleSkillCastSync(cast as pbMapSkillCast);
  // Exactly one: the server's notice plays the motion that castSkill left out.
  expect(told.filter((cmd) => cmd === 'attackCret')).toHaveLength(1);
});

// Only the walk keeps the behaviour for later; a cast ends it, and so does a cell out of reach.
// That is why `walks` is also expected for `curBehave`. With `isShift` the cell at 20 is replaced
// by a landing place within the range, so the cast succeeds.
test.each<[what: string, row: Partial<SkillTpl>, x: number, walks: boolean, casts: boolean]>([
  ['to a foe', { targetType: 2, castDistanceMax: 1 }, 0, true, false],
  ['not to a cell, which must be in reach', { targetType: 5 }, 20, false, false],
  ['not to a cell in reach', { targetType: 5 }, 13, false, true],
  ['not for what takes it along', { targetType: 5, isShift: 1 }, 20, false, true],
])('the role walks for a skill %s', (_, row, x, walks, casts) => {
  const { ai } = data.operRole!;
  const skill = learn(row);
  const goal: Partial<Behave> = x ? { dwGridX: x, dwGridY: 10 } : { dwTargetTmpId: FOE };
  ai.changeBehave({ dwType: BehaveType.USE_SKILL, skill, ...goal });
  ai.update();
  // Without this the request of a successful cast would still be waiting for the end of the swing.
  wait(SWING);
  expect([told.includes('mapMove2TaskPos'), asked.length > 0, (ai as AI).curBehave !== null]).toEqual([
    walks,
    casts,
    walks,
  ]);
});

// Four casts at once give 4 × 2 = 8 commands for swing and flight; whatever exceeds 8 is a wound.
// Ten commands therefore mean 2 wounds shown.
test('where many strike the same one, its wounds show twice in half a second', () => {
  learn({ targetType: 2, beatenEffect: '1_start' });
  const skills = new MapSkills(data);
  const cast = { caster: FOE, skillid: SKILL, target: ME, cold: 0, wDx: 10, wDy: 10, arTargets: [ME] };
  const shown = () => {
    told = [];
    for (let i = 0; i < 4; i++) skills.handleSkillCastSync(cast as pbMapSkillCast);
    // Each also has its swing and its flight.
    return told.filter((cmd) => cmd === 'avatarPlayerSkill').length - 8;
  };
  const first = shown();
  // More than the half second, so wounds may show again.
  wait(600);
  expect([first, shown()]).toEqual([2, 2]);
});
