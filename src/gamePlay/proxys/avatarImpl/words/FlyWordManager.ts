/*
 * Turns reports about life into words on the avatar layer. Both entries look up the target's role,
 * let a function choose the word or none, and add it to the scene. Hits test the balance bit by
 * bit and weigh who struck and who was struck, while slow changes need the exact balance and show
 * for any target found. The choice of class decides how a word moves, and the font tells what kind
 * of change it was.
 */
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { AvatarScene } from '../AvatarScene';
import type { ActorBase } from '../role/ActorBase';
import { RoleType } from '../role/RoleType';
import { BalanceType } from './BalanceType';
import type { FlyWord } from './FlyWord';
import { FlyWord1 } from './FlyWord1';
import { FlyWord2 } from './FlyWord2';
import { FlyWord3 } from './FlyWord3';

const PET_CLASS = 2;
const HURT = 'num_fight_beiji';
const HEALED = 'num_shengming';

/** A change of an actor's life. */
export interface HitReport {
  /** Who did it, if anyone. */
  readonly playerTmpId?: number;
  readonly targetTmpId: number;
  readonly balanceType: number;
  readonly targetDamage: number;
  readonly targetResHp: number;
  readonly targetMaxHp?: number;
  readonly targetResMp?: number;
  readonly targetMaxMp?: number;
  /** Shown when nothing else was lost. */
  readonly mpchanged?: number;
  readonly fromFairy?: boolean;
}

/** The same, as the logic tells it. */
export interface HealthReport {
  readonly dwTmpId: number;
  readonly playerTmpId?: number;
  readonly pzHP?: number;
  readonly balanceType?: number;
  readonly dwCurHP: number;
  readonly dwMaxHP: number;
}

const above = ({ x, y }: Place): Place => ({ x, y: y - 110 });

/** By exactly this balance: a text with the amount, and its letters. */
const slowHurts: Readonly<Record<number, readonly [text: number, font: string]>> = {
  [BalanceType.BURN]: [2223, 'num_zhandou1'],
  [BalanceType.POISON]: [2224, 'num_zhongdu'],
  [BalanceType.REFLECT]: [2225, 'num_zhongdu'],
};

/** Decides which words rise from actors: those that concern the player. */
export class FlyWordManager {
  /** The player's own role or pet. */
  static checkIsSelfPlayer(role: ActorBase | null): boolean {
    if (!role) return false;
    const { logicData } = OrvRender;
    // Id 0 counts as the player's own.
    const isMine = (id: number): boolean => id === 0 || !!logicData?.isMyRole(id);
    const master = role.record.cret?.feature.dwMasterTmpID;
    // A pet without a master has to be ruled out first, as a master id of 0 would pass isMine and
    // make it the player's.
    return isMine(role.tmpID) || (FlyWordManager.checkIsPet(role) && !!master && isMine(master));
  }

  static checkIsMonster(role: ActorBase | null): boolean {
    return role?.roleType === RoleType.MONSTER;
  }

  static checkIsPet(role: ActorBase | null): boolean {
    return role?.roleType === RoleType.PET;
  }

  static getClass(role: ActorBase): number {
    // Picks the font of the numbers: pets use num_fight_class2 whatever their record says, others
    // their job, with 0 when it is missing.
    return FlyWordManager.checkIsPet(role) ? PET_CLASS : (role.record.cret?.feature.Feature?.job ?? 0);
  }

  static flyWord(report: HitReport): void {
    const scene = AvatarScene.getMe();
    const target = scene.getRole(report.targetTmpId);
    // Without a role for the target there is no place to rise from, so nothing shows.
    const word = target && wordOf(report, scene.getRole(report.playerTmpId ?? -1), target);
    if (word) scene.avatarLayer.addChild(word);
  }

  /** Answers false when it is an ordinary hit. */
  static flySlowWord({ dwTmpId, pzHP = 0, balanceType = 0 }: HealthReport): boolean {
    const scene = AvatarScene.getMe();
    const target = scene.getRole(dwTmpId);
    const word = target && slowWordOf(balanceType, pzHP, target);
    if (word) scene.avatarLayer.addChild(word);
    // Also false when the target has no role on the scene.
    return !!word;
  }
}

/** Characters of the fonts that stand before the number, the strongest first. */
const signs = [
  [BalanceType.DETER, 'V'],
  [BalanceType.HEAVY, 'Z'],
  [BalanceType.CRIT, 'B'],
] as const;

function wordOf(report: HitReport, source: ActorBase | null, target: ActorBase): FlyWord | null {
  const { balanceType, targetDamage, mpchanged = 0, fromFairy } = report;
  const is = (flag: number): boolean => BalanceType.isType(balanceType, flag);
  const isMine = FlyWordManager.checkIsSelfPlayer(target);
  const amount = Math.abs(targetDamage);
  // Damage goes first and returns in every case, so a dodge or heal bit set beside it has no
  // effect.
  if (is(BalanceType.DAMAGE)) {
    const lost = amount || Math.abs(mpchanged);
    // The player's own losses show as bare numbers, whoever caused them. Where no life was lost,
    // the change of energy stands in.
    if (isMine) return lost ? new FlyWord2(target, `${lost}`, HURT) : null;
    // Wounds of others show only when the player or the player's pet dealt them.
    if (targetDamage <= 0 || !source || !FlyWordManager.checkIsSelfPlayer(source)) return null;
    const sign = signs.find(([flag]) => is(flag))?.[1] ?? '';
    const font = `num_fight_class${FlyWordManager.getClass(source)}`;
    const plainSize = fromFairy ? 0.5 : 1;
    // Balance 137 is DAMAGE, CRIT and HEAVY (1 + 8 + 128). With 250 damage from a player of job 1
    // it gives "Z250" in num_fight_class1 at size 1.2. A fairy's halved size holds only for hits
    // without a sign.
    return new FlyWord1(source, above(target), sign + amount, font, sign ? 1.2 : plainSize);
  }
  // Shown for any target, while a heal shows only on the player's side.
  if (is(BalanceType.DODGE)) return new FlyWord2(target, 'S', HURT);
  if (is(BalanceType.HEAL)) return isMine ? new FlyWord2(target, `+${amount}`, HEALED) : null;
  // The source is required because FlyWord3 needs its place to leave to the other side.
  return is(BalanceType.RAGE) && source ? new FlyWord3(target, `NQ${amount}`, 'num_fight_heji', source) : null;
}

function slowWordOf(balance: number, change: number, target: ActorBase): FlyWord | null {
  const amount = Math.abs(change);
  // Looked up by the whole value, not by bits: 256 finds the burn, but 257, burn with damage,
  // finds nothing and ends as null below.
  const [text, font] = slowHurts[balance] ?? [];
  // No source is passed, so chance picks the side to which it flies.
  if (text && font) return new FlyWord1(null, above(target), StrTools.getLocalText(text, [amount]), font);
  switch (balance) {
    case BalanceType.LEECH:
      return new FlyWord2(target, StrTools.getLocalText(2226 /* 吸血+&0& */, [amount]), 'num_xixue');
    case BalanceType.HEAL:
      return new FlyWord2(target, `+${amount}`, HEALED);
    case BalanceType.DOT:
    case BalanceType.DOT2:
      return new FlyWord2(target, `-${amount}`, 'num_putong');
    default:
      return null;
  }
}
