import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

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
    castTalk: 'castTalk|s',
    castSound: 'castSound|s',
    /** Effects are joined by "|", each an id, its pivot's x and y, its layer, and whether it is placed by the screen. */
    castEff: 'castEff|s',
    /** For casters on the right; '' is the same. */
    foeCastEff: 'foeCastEff|s',
    skCast: 'skCast|d',
    /** Casters on the right don't turn it round. */
    tarCastMirror: 'tarCastMirror|d',
    /** Its effects are needed, too. */
    preSkillID: 'preSkillID|d',
    /** See `MoveType`. The delay is when the way begins, in ms of the motion. */
    moveType: 'moveType|d',
    moveMotion: 'moveMotion|s',
    moveDelay: 'moveDelay|d',
    /** An effect and its place. */
    moveEff: 'moveEff|s',
    castPosOffX: 'castPosOffX|d',
    /** What flies to the targets: as other effects, but with the place where it begins. */
    flyEff: 'flyEff|s',
    skFly: 'skFly|d',
    flyEffDelay: 'flyEffDelay|d',
    flyT: 'flyT|d',
    /** How far before its target it ends. */
    flyEndOffLen: 'flyEndOffLen|d',
    explodeEff: 'explodeEff|s',
    skExplode: 'skExplode|d',
    explodeOnTarget: 'explodeOnTarget|d',
    beatEff: 'beatEff|s',
    skBeaten: 'skBeaten|d',
    beatSound: 'beatSound|s',
    beatDown: 'beatDown|d',
    repulseDis: 'repulseDis|d',
    /** It jumps from one target to the next. Delays and effects are those of each jump. */
    infectionHit: 'infectionHit|d',
    infectionDelay: 'infectionDelay|s',
    infectionBeatEff: 'infectionBeatEff|s',
    /** Ms from the explosion to the hits, then to each from the one before, and their shares in ten-thousandths. */
    retDelay: 'retDelay|d',
    dmgDelay: 'dmgDelay|s',
    dotDmgs: 'dotDmgs|s',
    /** Degrees, distance, ms, and ms until it begins. */
    shakeScreen: 'shakeScreen|s',
    hilightCrets: 'hilightCrets|d',
    /** States that it gives to its targets and to its caster, each an id and a level. */
    addBufInfo: ['addBufInfo|s', VCus.split2Int('_')],
    buffMeInfo: ['buffMeInfo|s', VCus.split2Int('_')],
    /** On the world map, see `aimOf`: what it is aimed at, and from how many cells away. */
    targetType: 'targetType|d',
    castDistanceMax: 'castDistanceMax|d',
    /** It is aimed at a creature, whatever its type. */
    needTarget: 'needTarget|d',
    /** 4: it reaches the creature that it is aimed at, not its caster. */
    spProp: 'spProp|d',
    /** The caster waits until the server has agreed, or has chanted for so many ms. */
    svrVerify: 'svrVerify|d',
    chantTime: 'chantTime|d',
    chantMotion: 'chantMotion|s',
    chantEff: 'chantEff|s',
    /** It takes its caster along, also as a part of the motion. */
    isShift: 'isShift|d',
    isMotionShift: 'isMotionShift|d',
    /** Nothing of it shows. */
    isMoment: 'isMoment|d',
    /** Another skill sets it off, whose motion is enough. */
    isToggled: 'isToggled|d',
    /** Effects of the world map, each with its motion. */
    castEffect: 'castEffect|s',
    flyEffect: 'flyEffect|s',
    explodeEffect: 'explodeEffect|s',
    /** 1: one flies for all whom it reaches, not one for each. */
    explodeType: 'explodeType|d',
    beatenEffect: 'beatenEffect|s',
    /** The highest goes first. */
    prio: 'prio|d',
    /** Ms. */
    coldTime: 'coldTime|d',
    heals: 'heals|d',
  },
  { viceKey: 'level' },
) {
  get addBuffID(): number {
    return this.addBufInfo[0] ?? 0;
  }
  get addBuffLev(): number {
    return this.addBufInfo[1] ?? 0;
  }
  get buffMeID(): number {
    return this.buffMeInfo[0] ?? 0;
  }
  get buffMeLev(): number {
    return this.buffMeInfo[1] ?? 0;
  }

  /** By level. */
  static queryByID(id: number): Readonly<Record<string, SkillTpl>> | null {
    return TplTable.getTbl(SkillTpl).getTplInfo(id);
  }

  static queryByIDNLevel(id: number, level = 1): SkillTpl | null {
    return SkillTpl.queryByID(id)?.[level] ?? null;
  }
}
