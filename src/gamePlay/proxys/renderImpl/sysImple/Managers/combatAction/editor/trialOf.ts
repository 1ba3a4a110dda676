import type { FightRecord, SkillTpl } from '#game';
import { CardTpl, CretType, TplTable } from '#game';
import { blanks } from '#netData';
import { DmgType } from '../../combat/DmgType';

/** A field for heroes who show what they can do. */
const PLACE = 62818001;
const FOE = 1_000_001;
const LIFE = 10_000;
const CHANGE = 1500;

/** A battle of one action: a hero that knows the skill casts it, at three foes or for three friends. */
export function trialOf({ id, level, isPositive, aoeType, infectionHit }: SkillTpl): FightRecord {
  const heroes = TplTable.getTbl(CardTpl).getFlattenList();
  const knows = ({ skills }: CardTpl): boolean => skills.split('|').some((entry) => entry.split('_')[0] === `${id}`);
  const hero = heroes.find(knows) ?? heroes[0];
  const carobjs = [hero.id, hero.id, hero.id, FOE, FOE, FOE].map((cardid, i) => ({
    ...blanks.pbCardObjOnMap(),
    cardid,
    cardlev: 1,
    tmpid: i + 1,
    cardpos: i % 3,
    isplayerteam: i < 3,
    nowhp: LIFE / 2,
    maxhp: LIFE,
    feature: [CretType.getTpl(cardid)?.sceneModel ?? 0, 0, 0, 0],
  }));
  const reached = (isPositive ? [1, 2, 3] : [4, 5, 6]).slice(0, aoeType || infectionHit ? 3 : 1);
  const changehp = isPositive ? CHANGE : -CHANGE;
  const targets = reached.map((tmpid) => ({
    maineffect: {
      ...blanks.pbSkillEffectDetail(),
      tmpid,
      attackertmpid: 1,
      changehp,
      finalhp: LIFE / 2 + changehp,
      damagemask: DmgType.NORMAL,
    },
    specialeffects: [],
  }));
  const castskills = { ...blanks.pbSkillCastDetail(), skillid: id, skilllv: level, targets };
  const actions = [{ ...blanks.pbSingleCardAction(), tmpid: 1, castskills }];
  const rounds = [{ ...blanks.pbSingleRound(), allaction: { actions } }];
  const names = { attackername: '', targetname: '' };
  return { ...blanks.pbFightResult(), ...names, insid: PLACE, carobjs, rounds } as unknown as FightRecord;
}
