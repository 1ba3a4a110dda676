import type { Character } from './Character';
import type { Collider } from './Collider';
import { isBody } from './Collider';
import { Knife } from './Knife';
import { MGKnifeEnum } from './MGKnifeEnum';
import { MGknifeLvTpl } from './MGknifeLvTpl';
import { CharaType } from './MGknifeNpcTpl';

export interface Place {
  readonly x: number;
  readonly y: number;
}

/** A knife endures this part of its level's life. */
const TOUGH = 40;
const WHOLE = 10_000;
/** More than a tenth of the level's strength never arrives: all knives protect by 95 % and more, so that bonuses count. */
const MOST = 0.1;

export const ownerOf = ({ owner }: Collider): Character | null =>
  owner instanceof Knife ? owner.helder : (owner as Character);

/** What one blow costs whom it meets. */
export function getHarm(self: Character, other: Character): number {
  const level = MGknifeLvTpl.getTplByLv(self.knifeLv);
  if (!level) return 0;
  const up = self.attr.damageUp + (self.knifeTpl?.initDamageUp ?? 0);
  const down = other.attr.damageDown + (other.knifeTpl?.initDamageDown ?? 0);
  // However well somebody is protected, a blow never heals.
  const share = Math.max(0, Math.min(MOST, 1 + (up - down) / WHOLE));
  return level.dmg * share + self.attr.harm;
}

/** The knives that the other's blow is worth. */
const dropKnifeNum = (self: Character, other: Character): number =>
  (getHarm(other, self) * TOUGH) / (MGknifeLvTpl.getTplByLv(self.knifeLv)?.hp ?? TOUGH);

export function selfLoseKnife(self: Character, other: Character, struck: Knife): void {
  if (self.tpl.isImmune && other.type === CharaType.FIGHTER) return;
  self.loseKnifeNum += dropKnifeNum(self, other);
  const count = Math.floor(self.loseKnifeNum);
  self.loseKnifeNum -= count;
  let knife: Knife | undefined = struck;
  for (let i = 0; i < count && knife; i++) {
    self.master.show.lost(self, self.ring.loseKnife(knife));
    knife = self.ring.knives.at(-1);
  }
  self.setKnifeColl();
}

/** Blades cross: both sides lose knives and are thrown back. */
export function knivesMeet(knife: Knife, other: Knife): void {
  const a = knife.helder;
  const b = other.helder;
  if (!a || !b || a === b || a.stopFrame > 0 || b.stopFrame > 0) return;
  throwApart(a, b);
  a.stopFrame = b.stopFrame = MGKnifeEnum.DELAY_FRAME;
  a.master.show.clash(a, { x: a.x + knife.x, y: a.y + knife.y });
  selfLoseKnife(a, b, knife);
  selfLoseKnife(b, a, other);
}

/** A ring of many knives meets another one, or a single knife. */
function knifeCollision(ring: Collider<Character>, against: Collider, point: Place): void {
  const self = ring.owner;
  const other = ownerOf(against);
  if (!other || other === self || other.isDying) return;
  throwApart(self, other);
  const single = against.owner instanceof Knife ? against.owner : null;
  if (!single) {
    if (self.stopFrame1 > 0 || other.stopFrame1 > 0) return;
    self.stopFrame1 = other.stopFrame1 = MGKnifeEnum.DELAY_FRAME1;
  }
  self.stopFrame = other.stopFrame = MGKnifeEnum.DELAY_FRAME;
  const knife = self.ring.checkKnifeCollision(point.x - self.x, point.y - self.y);
  const theirs = single ?? other.ring.checkKnifeCollision(point.x - other.x, point.y - other.y);
  if (!knife || !theirs) return;
  self.master.show.clash(self, point);
  selfLoseKnife(self, other, knife);
  selfLoseKnife(other, self, theirs);
}

/** A knife or a ring reaches somebody's body. */
function charaKniCol(self: Character, blade: Collider): void {
  const attacker = ownerOf(blade);
  if (!attacker || attacker === self || attacker.isDying) return;
  if (!(blade.owner instanceof Knife)) {
    if (self.stopFrame1 > 0 || attacker.stopFrame1 > 0) return;
    self.stopFrame1 = attacker.stopFrame1 = MGKnifeEnum.DELAY_FRAME1;
  }
  self.master.show.sound(self.tpl.hitSound);
  const isHurt = attacker.type === CharaType.PLAYER || (attacker.type === CharaType.FIGHTER && !self.tpl.isImmune);
  if (attacker.stopFrame > 0 || !isHurt) return;
  attacker.stopFrame = MGKnifeEnum.DELAY_FRAME;
  self.attr.setDirectHarm(self.tpl.hitType, getHarm(attacker, self));
  self.collisionRegression(attacker);
  self.master.show.hit(self, attacker);
  if (self.attr.isDie()) fell(self, attacker);
}

/** Bodies that touch hurt each other, as far as they are made for it. */
function charaCol(self: Character, other: Character): void {
  if (self.stopFrame1 > 0 || other.stopFrame1 > 0) return;
  self.stopFrame1 = other.stopFrame1 = MGKnifeEnum.DELAY_FRAME1;
  self.master.show.sound(self.tpl.hitSound);
  for (const [giver, taker] of [
    [self, other],
    [other, self],
  ]) {
    if (giver.tpl.colliderDmg <= 0) continue;
    taker.attr.hp -= giver.tpl.colliderDmg;
    if (taker.attr.isDie()) fell(taker, giver);
  }
}

/** Whoever the player brings down counts. */
function fell(who: Character, by: Character): void {
  if (by.type === CharaType.PLAYER) who.master.count(who);
  who.die();
}

function throwApart(a: Character, b: Character): void {
  a.collisionRegression(b);
  b.collisionRegression(a);
}

/** What happens between two circles that begin to touch. */
export function clash(a: Collider, b: Collider, point: Place): void {
  if (a.label === 'knife' && b.label === 'knife') knivesMeet(a.owner as Knife, b.owner as Knife);
  for (const [own, other] of [
    [a, b],
    [b, a],
  ]) {
    const isBlade = other.label === 'knife' || other.label === 'characterFight';
    if (own.label === 'characterFight' && isBlade) knifeCollision(own as Collider<Character>, other, point);
    else if (isBody(own.label) && isBlade) charaKniCol(own.owner as Character, other);
  }
  if (isBody(a.label) && isBody(b.label)) charaCol(a.owner as Character, b.owner as Character);
}
