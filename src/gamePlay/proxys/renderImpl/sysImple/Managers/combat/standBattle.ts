/*
 * Builds a battle record by hand, starts it through the combat manager and pauses it once the
 * field is on show. The foes come from the stage's monster row, or from `rivals` when that row
 * names nobody in particular.
 */
import { timer } from '#engine';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { SysRef } from '../../SysRef';
import type { FightRecord } from './FightRecord';
import type { CombatFieldBase } from './field/CombatFieldBase';
import { InsMonTpl } from './rows/InsMonTpl';

const heroes = [100105, 100405, 200305, 301205];
/** The line-up of another player. */
const rivals = [200805, 400805, 600305, 300505].map((id, at) => [id, at]);
/** Stands in the tables where players meet each other. */
const ANYBODY = 1000001;
/**
 * Keeps the ids of both sides apart: heroes count from 1, foes from 20.
 */
const FOES = 20;
/**
 * Life falls by 150 a place, foes one step further: the hero at 3 has 550, the foe at 3 has 400.
 */
const fighterOf = (cardid: number, cardpos: number, isplayerteam: boolean) => ({
  cardid,
  cardlev: 12,
  tmpid: cardpos + (isplayerteam ? 1 : FOES),
  cardpos,
  isplayerteam,
  nowhp: 1000 - 150 * (cardpos + Number(!isplayerteam)),
  maxhp: 1000,
  feature: [QueryTools.getCretTpl(cardid)?.sceneModel ?? 0, 0, 0, 0],
});
const campOf = (cardid: number): number => QueryTools.getCretTpl(cardid)?.camp ?? 0;
const pause = (ms: number): Promise<void> => new Promise((done) => timer.once(ms, {}, done));
const none = { rounds: [], backobjs: [], beautys: [], leftgs: [], rightgs: [], leftvip: [], rightvip: [], next: [] };

/** For the tours of features: a battle of a mode that stops when all stand in their places. */
export async function standBattle(insid: number, field: CombatFieldBase): Promise<void> {
  // A missing row and a row of placeholders both end as an empty list, which selects `rivals`
  // below.
  const foes = (InsMonTpl.queryByID(insid)?.monInfo ?? []).filter(([id]) => id !== ANYBODY);
  const carobjs = [
    ...heroes.map((id, at) => fighterOf(id, at, true)),
    ...(foes.length ? foes : rivals).map(([id = 0, at = 0]) => fighterOf(id, at, false)),
  ];
  const fate = { lefteccount: 100, righteccount: 70 };
  const camps = { leftcamps: heroes.map(campOf), rightcamps: foes.length ? [] : rivals.map(([id]) => campOf(id)) };
  const players = { leftlevel: 42, leftheadframeid: 1, ...(!foes.length && { rightlevel: 47, rightheadframeid: 3 }) };
  const record = {
    ...none,
    ...fate,
    ...camps,
    ...players,
    insid,
    attackername: '守钟人',
    carobjs,
  } as unknown as FightRecord;
  SysRef.combatChlgManager.handleChlgCombat(record, true);
  // Polls without a time limit; the field must become visible before the pause.
  while (!field.getCombatStage(1)?.visible) await pause(50);
  await pause(1200);
  field.pauseFight();
}
