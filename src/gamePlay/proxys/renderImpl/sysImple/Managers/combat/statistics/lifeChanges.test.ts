/*
 * Checks how the rounds of a battle become a flat list of who changed whose life, and how the
 * damage to foes is summed from it. The first and the last test share `rounds`; the second builds
 * its own round.
 */
import { expect, test } from 'vitest';
import type { pbCardObjOnMap, pbSingleRound } from '#netData';
import { harmToFoes, lifeChanges } from './lifeChanges';

const HERO = 1;
const FOE = 11;
/**
 * Takes part in the rounds but is left out of the map of fighters in the last test.
 */
const RESERVE = 12;
const POISON = 1001;
/**
 * One change of the same status: type 1 lays it on, type 0 is its later effect. Without a giver
 * the id is 0.
 */
const status = (changetype: number, changehp: number, givertmpid = 0) => ({
  changeInfo: [{ statusid: POISON, changetype, changehp, givertmpid }],
});

/** The hero hits and poisons the foe, who hits back; then the poison works, and the hero is healed. */
const rounds = [
  {
    statuseffects: [],
    allaction: {
      actions: [
        {
          tmpid: HERO,
          castskills: {
            targets: [
              { maineffect: { tmpid: FOE, changehp: -100, statuschange: status(1, 0) }, specialeffects: [] },
              { maineffect: { tmpid: RESERVE, changehp: '-7' }, specialeffects: [{ tmpid: FOE, changehp: -5 }] },
            ],
          },
        },
        { tmpid: FOE, castskills: { targets: [{ maineffect: { tmpid: HERO, changehp: -40 }, specialeffects: [] }] } },
        { tmpid: FOE, castskills: null, selfstatuschange: status(0, -11) },
      ],
    },
  },
  {
    statuseffects: [
      { tmpid: FOE, selfstatuschange: status(0, -30) },
      { tmpid: HERO, selfstatuschange: status(0, 20) },
      { tmpid: RESERVE, selfstatuschange: status(1, 0, HERO) },
      { tmpid: RESERVE, selfstatuschange: status(0, -8) },
      { tmpid: RESERVE, selfstatuschange: status(0, 5, RESERVE) },
    ],
    allaction: null,
  },
] as unknown as pbSingleRound[];

// The foe's poison names no giver, so its 11 and 30 go to the hero whose blow laid it on. The 20
// has no known source and stays with 0. The last change names its own giver, which wins over the
// hero who gave the status before. Laying a status on changes no life and yields no entry.
test('what a status does counts for who gave it', () => {
  expect(lifeChanges(rounds)).toEqual([
    { by: HERO, to: FOE, life: -100 },
    { by: HERO, to: RESERVE, life: -7 },
    { by: HERO, to: FOE, life: -5 },
    { by: FOE, to: HERO, life: -40 },
    { by: HERO, to: FOE, life: -11 },
    { by: HERO, to: FOE, life: -30 },
    { by: 0, to: HERO, life: 20 },
    { by: HERO, to: RESERVE, life: -8 },
    { by: RESERVE, to: RESERVE, life: 5 },
  ]);
});

// Both special effects name the foe as attacker, yet type 2 counts for the foe and type 1 for the
// hero who struck.
test('what those who are struck do in turn is theirs', () => {
  const effect = (tmpid: number, attackertmpid: number, effecttype: number, changehp: number) => ({
    tmpid,
    attackertmpid,
    effecttype,
    changehp,
  });
  // Thorns, and a friend who takes a part of the blow.
  const specialeffects = [effect(HERO, FOE, 2, -9), effect(RESERVE, FOE, 1, -30)];
  const castskills = { targets: [{ maineffect: effect(FOE, HERO, 0, -70), specialeffects }] };
  const round = { statuseffects: [], allaction: { actions: [{ tmpid: HERO, castskills }] } };
  expect(lifeChanges([round as unknown as pbSingleRound])).toEqual([
    { by: HERO, to: FOE, life: -70 },
    { by: FOE, to: HERO, life: -9 },
    { by: HERO, to: RESERVE, life: -30 },
  ]);
});

test('the damage to foes leaves out healing, the own side and those who never stood on the field', () => {
  const fighters = new Map([HERO, FOE].map((id) => [id, { isplayerteam: id === HERO } as pbCardObjOnMap]));
  // The hero's 100, 5, 11 and 30 on the foe; the 7 and 8 on the reserve don't count.
  expect(harmToFoes(lifeChanges(rounds), fighters)).toBe(146);
});
