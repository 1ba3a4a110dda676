/*
 * Settles one step of the player along the march: the request is checked against the way, then
 * leads to a battle or to the effect of a peaceful place. A peaceful place is settled at once,
 * while a fight is settled in the callback handed to the playback, which writes lives, foes and
 * stage state back. The march and its current run are shared and changed in place, and the life
 * left to foes is kept under the stage object itself, not under its position.
 */
import type { Asked } from '#game';
import type { Bonus, Player } from '#sample';
import { asList } from '#sample';
import { HExpdStageType } from '../HExpdStageType';
import { canMove, FLOORS, isFight, StageState } from '../marchRules';
import type { March, Stage } from './March';
import { WHOLE } from './March';

/** How much life a spring gives back. */
const SPRING = 0.5;

/** What the strongest have besides: more force, and a shield. */
const elite = [
  [1102, 2],
  [1101, 2],
] as const;

/** What happens at the places on the way. */
export class MarchStages {
  constructor(
    private readonly _player: Player,
    private readonly _march: March,
  ) {}

  step(subID: number, pos: number) {
    const march = this._march;
    const stage = march.stageAt(subID, pos);
    if (!stage || !canMove(march.run.levels, subID, pos)) return this._player.result('2.30', 1);
    const code = isFight(stage.nType) ? this._fight(subID, stage) : 0;
    if (code) return this._player.result('2.30', code);
    // A fight that has begun tells the march from its playback callback; telling here would come
    // before the outcome is written.
    if (isFight(stage.nType)) return;
    this._visit(subID, stage);
    march.tell();
    march.tellBuffs();
  }

  /** Who bars the way, and what they have. */
  tellFoes({ pos, subID }: Asked<'2.36'>) {
    const player = this._player;
    const march = this._march;
    const stage = march.stageAt(subID, pos);
    const row = march.floorRows[subID - 1];
    if (!row || !stage || !isFight(stage.nType)) return;
    const insid = row['副本id|d'];
    const seats = (player.row('mydb_insgenmon_tbl', insid)?.['刷怪|s'] ?? '').split('|');
    const heros = seats.map((seat) => {
      const [cardid = 0, place = 0] = seat.split('_').map(Number);
      // A place with no recorded life counts as unhurt. Rounding up below keeps a foe with a
      // sliver of life from showing as 0.
      const left = march.run.foes.get(stage)?.get(place) ?? 1;
      return { hero: { cardid, cardonlyid: place }, hpnow: Math.ceil(left * WHOLE), hpMax: WHOLE };
    });
    // Sums the power from the table, 0 for a missing row; wounds from an earlier try do not lower
    // it.
    const power = heros.reduce(
      (sum, { hero }) => sum + (player.row('mydb_monster_tbl', hero.cardid)?.['展示战力|d'] ?? 0),
      0,
    );
    const items = asList(march.rewardOf(row, stage.nType !== HExpdStageType.MOB));
    const szName = player.row('mydb_fightins_tbl', insid)?.['副本名称|s'] ?? '';
    player.send('2.36', { subID, pos, szName, fightscore: power, heros, items });
  }

  /** The result of a refusal, or 0. */
  private _fight(lev: number, stage: Stage): number {
    const march = this._march;
    // Held for the callback, since march.run may be another run by the time the playback ends.
    const now = march.run;
    const row = march.floorRows[lev - 1];
    // The refusals come before march.go, so a refused fight does not move the player.
    if (now.isFighting) return 3;
    if (stage.nState === StageState.DONE) return 1;
    if (!march.line.canFight) return 2;
    march.go(lev, stage);
    const { terms } = march.line;
    const isStrong = stage.nType !== HExpdStageType.MOB;
    const outcome = this._player.battle({
      insid: row['副本id|d'],
      lives: terms.lives,
      line: { ...terms.line!, bonusFor: (cardid) => this._bonusFor(cardid) },
      foeLives: now.foes.get(stage),
      foeStatuses: stage.nType === HExpdStageType.ELITE ? elite : [],
    });
    // Until the callback clears this, another step into a fight is refused with 3.
    now.isFighting = true;
    this._player.play(outcome.record, (win) => {
      if (win) march.win(row);
      // A new run has begun meanwhile: what was won stays won.
      if (now !== march.run) return { items: win ? march.rewardOf(row, isStrong) : '', tell: () => march.tell() };
      now.isFighting = false;
      march.line.lives = outcome.lives;
      // Kept after a defeat too, so the next try meets these foes with the wounds they have now.
      now.foes.set(stage, outcome.foeLives);
      if (!win) return { tell: () => march.tell() };
      stage.nState = StageState.DONE;
      this._player.did('expedition');
      if (isStrong) march.offerBuffs();
      // On floors 1 and 2 the beaten boss's place stops being a fight, so the next step onto it
      // goes to _visit; on floor 3 it stays a boss.
      if (stage.nType === HExpdStageType.BOSS && now.floor < FLOORS) stage.nType = HExpdStageType.PORTAL;
      return { items: march.rewardOf(row, isStrong), tell: () => march.tell() };
    });
    return 0;
  }

  /** What happens where nobody fights. */
  private _visit(lev: number, stage: Stage): void {
    const march = this._march;
    const { FUNTAIN, REVIVE, TREASURE } = HExpdStageType;
    // Read before march.go, so the state the player found decides whether the place still gives
    // something.
    const isNew = stage.nState === StageState.UNTOUCHED;
    march.go(lev, stage);
    if (!isNew) return;
    // A spring helps only the living: 0.3 becomes 0.8, and 0 stays 0. The altar below does the
    // opposite: 0 becomes 1, and 0.3 stays.
    if (stage.nType === FUNTAIN) march.heal((life) => (life > 0 ? life + SPRING : 0));
    if (stage.nType === REVIVE) march.heal((life) => (life > 0 ? life : 1));
    if (stage.nType === TREASURE) {
      this._player.award(march.rewardOf(march.floorRows[lev - 1], true));
      march.offerBuffs();
    }
    if ([FUNTAIN, REVIVE, TREASURE].some((type) => type === stage.nType)) stage.nState = StageState.DONE;
  }

  /** What the talismans give to a hero. */
  private _bonusFor(cardid: number): Bonus {
    const hero = this._player.row('mydb_cardobj_tbl', cardid);
    // Targets 0 and 11 mean everybody, then come jobs from 1 and camps from 5: job 2 answers to
    // target 3, camp 1 to target 6. The -9 gives -8 and -4 for an unknown hero, so only the
    // targets for everybody fit.
    const fits = (target: number): boolean =>
      target === 0 ||
      target === 11 ||
      target === 1 + (hero?.['职业|d'] ?? -9) ||
      target === 5 + (hero?.['阵营|d'] ?? -9);
    const skills = this._march.run.buffs.flatMap((id) => {
      const row = this._march.talismans.find((talisman) => talisman['主键|d'] === id);
      // The text holds skill and level: '500_3' gives level 3, a bare '500' gives level 1.
      const [skill = 0, level = 1] = row?.['附带技能|s'].split('_').map(Number) ?? [];
      return row && fits(row['作用目标|d']) ? [[skill, level] as const] : [];
    });
    return { skills };
  }
}
