/*
 * Fills the given stages with heroes and monsters and empties them again. Each respawn clears its
 * own side first, then place gives every fighter its starting values and attaches it. HuntRound
 * reads the result: heroes for the attackers with their skills, foes for the targets.
 */
import type { Card, CombatStage, Cret, SkillTpl } from '#game';
import { CretType, hopAlong, oneOf, Role, takeOne } from '#game';
import { Cret as Monster } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { Skin } from './huntSkill';
import { huntSkillOf } from './huntSkill';

/**
 * Every fighter starts with this life, whatever its level.
 */
const LIFE = 100;
const FURY = 10_000;
/** Monsters come from so far behind their place. */
const WAY = 260;
/** Ms in which they come. */
const ENTER = 500;

/** Who fights in the hunt: up to four on each side. */
export class HuntTroops {
  /** Those of the present round, with the skill of each. */
  readonly heroes = new Map<CombatStage, SkillTpl>();

  constructor(
    private readonly _selfStages: readonly CombatStage[],
    private readonly _tarStages: readonly CombatStage[],
  ) {}

  /**
   * Filtered anew at each call, so empty slots and monsters at 0 life drop out as the round goes
   * on.
   */
  get foes(): readonly CombatStage[] {
    return this._tarStages.filter(({ cret }) => cret && cret.curHP > 0);
  }

  /** More than four take turns by chance. */
  respawnAutoHuntTroops(cards: readonly Card[], skinOf: (card: Card) => Skin | null): void {
    this.clear(this._selfStages);
    this.heroes.clear();
    const rest = [...cards];
    for (const slot of this._selfStages) {
      // Slots beyond the number of cards stay empty and hidden, as clear left them.
      if (!rest.length) return;
      const card = takeOne(rest);
      const skin = skinOf(card);
      const skill = huntSkillOf(card.Tpl, skin);
      const cret = new Role(card.CardID);
      const models = [skin?.modelScene ?? card.Tpl.sceneModel];
      cret.sv('feature', { dwCretTypeId: card.CardID, Feature: { arModels: models } });
      place(slot, cret, slot.index, card.Level);
      // A hero without a skill stands on the stage but never attacks. The map keeps the order of
      // the slots, which is the order of attack.
      if (skill) this.heroes.set(slot, skill);
    }
  }

  respawnAutoHuntMons(monIDs: readonly number[], count: number): void {
    this.clear(this._tarStages);
    if (!monIDs.length) return;
    for (const slot of this._tarStages.slice(0, count)) {
      // Drawn separately for each slot, so the same monster may appear more than once.
      const id = oneOf(monIDs);
      // The negative index keeps the sides apart: slot 2 gives 2 for a hero and -2 for a monster.
      place(slot, new Monster(id), -slot.index, levelOf(id));
      CombatTween.from(slot.root, { x: slot.root.x + WAY }, ENTER, { coverBefore: true });
      hopAlong(slot.modelStage, ENTER);
    }
  }

  clear(slots: readonly CombatStage[] = [...this._selfStages, ...this._tarStages]): void {
    for (const slot of slots) {
      // Tweens end first, or they would go on moving the root of an emptied slot.
      CombatTween.clearAll(slot.root);
      slot.removeCret();
      slot.visible = false;
    }
  }
}

function place(slot: CombatStage, cret: Cret, tmpId: number, level: number): void {
  const life = { curHP: LIFE, maxHP: LIFE, curShield: 0, curEShield: 0, curRage: FURY };
  const name = cret.getTplInfo()?.name ?? '';
  // The casts merely satisfy the types of sv; name is a string.
  for (const [key, value] of Object.entries({ ...life, tmpId, name, level, index: slot.index, lifeState: 0 }))
    cret.sv(key as 'level', value as number);
  cret.onCombat = true;
  // Attached only after its values are set, so the stage never receives a half-filled fighter.
  slot.attachCret(cret);
  slot.visible = true;
}

/**
 * Falls back to 1 when the template or its level is missing; a level of 0 is kept.
 */
const levelOf = (id: number): number => (CretType.getTpl(id) as { level?: number } | null)?.level ?? 1;
