/*
 * Builds records of heroes for display, either from a few bare numbers or from the data of an own
 * hero. Both ways end in gearOf, which finds a row by job and star and turns its lists of ids into
 * fates, amulets and equips. Nothing is stored here.
 */
import type { pbFateInfo, stSingleCardInfo } from '#netData';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { FairyIntenTpl } from '../../fairy/FairyIntenTpl';
import { HExpdTavernTpl } from '../../heroExpd/HExpdTavernTpl';
import { CardRiseTpl } from '../../rise/CardRiseTpl';
import { CardTpl } from '../tpl/CardTpl';
import type { ShownHero } from './CardInfo';
import { neighbours } from './neighbours';

const WEARABLE = 1;

/**
 * Zeros go before the cells are numbered, so the cells have no gaps: [7, 0, 9] puts 7 in cell 0
 * and 9 in cell 1.
 */
const genFates = (ids: readonly number[]): pbFateInfo[] =>
  ids.filter(Boolean).map((baseId, cellIndex) => ({ onlyId: 0, baseId, level: 1, expVal: 0, pos: 0, cellIndex }));

const genEquips = (ids: readonly number[]) =>
  ids.filter(Boolean).map((dwBaseId) => readItemTemplate({ dwBaseId, dwCount: 1 }));

/** A hero that the client makes up, with the usual gear of its job and star. */
export function getDisFmtInfo(
  cardid: number,
  cardlev: number,
  star: number,
  job: number,
  cardonlyid: number,
  startask = 0,
  ins = 0,
): ShownHero {
  const [hasTreasure = 0, yibaolv = 0] = HExpdTavernTpl.find(job, star)?.jewel ?? [];
  const shown = { cardid, cardlev, cardqualev: star, cardonlyid, startask, ins, ...gearOf(cardid, job, star) };
  // Without a jewel the yibaolv key is left out altogether, not set to 0.
  return hasTreasure ? { ...shown, yibaolv } : shown;
}

/** An own hero as others would see it, with usual gear. */
export function SingleCardInfo2DisPlayFormationSingle(info: stSingleCardInfo): ShownHero {
  // Job and star come from the hero's row, not from info; an unknown id looks for gear with 0 and
  // 0.
  const { job = 0, star = 0 } = CardTpl.queryByID(info.cardid) ?? {};
  const { cardid, cardonlyid, danyao, juexue, sisterInfos, zhangulev, zhangutype, petId, breakskills, petLev } = info;
  return {
    cardid,
    cardonlyid,
    danyao,
    juexue,
    sisterInfos,
    zhangulev,
    zhangutype,
    petId,
    breakskills,
    petLev,
    cardlev: info.lev,
    cardqualev: star,
    ins: info.task,
    mingwenindex: info.mingwen,
    xingling: info.xingling,
    fxID: info.fxiD,
    favinLev: info.favinLev,
    yibaolv: info.yibaolv,
    yibaorank: info.yibaorank,
    ...gearOf(cardid, job, star),
    gemstoneslot: [],
  };
}

function gearOf(cardid: number, job: number, star: number): Pick<ShownHero, 'fates' | 'amulets' | 'equips'> {
  const gear = HExpdTavernTpl.find(job, star);
  const [hasFairy = 0, level = 0] = gear?.fairy ?? [];
  const equips = genEquips(gear?.equipInfo ?? []);
  const skill = hasFairy ? CardRiseTpl.queryFirstByCard(cardid) : null;
  // Levels count from 1 among the wearable rows alone, so the filter must come before the index:
  // level 3 takes place 2, and level 0 takes place -1, which yields no fairy.
  const fairy = skill && FairyIntenTpl.queryByCon(skill.buffID).filter(({ expd }) => expd === WEARABLE)[level - 1];
  if (fairy) equips.push(readItemTemplate({ dwBaseId: fairy.id, dwCount: 1, param1: level }));
  return {
    fates: genFates(gear?.fateInfo ?? []),
    amulets: neighbours.runeManager?.genRunes(gear?.runeInfo ?? []) ?? [],
    equips,
  };
}
