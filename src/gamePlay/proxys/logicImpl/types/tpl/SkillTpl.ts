import { record } from '../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../game/resource/pattern/resource/templates/TplTable';

/** A level of a skill. */
export class SkillTpl extends record(
  'mydb_skillinfo_tbl',
  {
    id: 'id|d',
    level: 'level|d',
    name: 'name|s',
    typeName: 'typeName|s',
    quality: 'quality|d',
    /** Its icon. */
    resID: 'resID|s',
    effDesc: 'effDesc|s',
    desc: 'desc|s',
    effSum: 'effSum|s',
    upDesc: 'upDesc|s',
    alvieDesc: 'alvieDesc|s',
    activeReqDesc: 'activeReqDesc|s',
    showBuff: 'showBuff|s',
    attrs: 'attrs|s',
    bonusCP: 'bonusCP|d',
    /** Rounds between two casts. */
    cd: 'cd|d',
    /** 0: what it adds lasts a round less. */
    castPeriod: 'castPeriod|d',
    isPositive: 'isPositive|d',
    isRange: 'isRange|d',
    aoeType: 'aoeType|d',
    castMotion: 'castMotion|s',
    castWord: 'castWord|s',
    castEff: 'castEff|s',
    skCast: 'skCast|d',
    beatEff: 'beatEff|s',
    skBeaten: 'skBeaten|d',
    dmgDelay: 'dmgDelay|s',
    dotDmgs: 'dotDmgs|s',
    shakeScreen: 'shakeScreen|s',
    hilightCrets: 'hilightCrets|d',
  },
  { viceKey: 'level' },
) {
  /** By level. */
  static queryByID(id: number): Readonly<Record<string, SkillTpl>> | null {
    return TplTable.getTbl(SkillTpl).getTplInfo(id);
  }

  static queryByIDNLevel(id: number, level = 1): SkillTpl | null {
    return SkillTpl.queryByID(id)?.[level] ?? null;
  }
}
