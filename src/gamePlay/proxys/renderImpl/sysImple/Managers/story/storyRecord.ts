import type { FightRecord } from '#game';
import { StepKind } from './StepKind';
import type { StoryTpl } from './StoryTpl';

/** A story's battle: what the field plays, and who speaks before each of its rounds. After the last there may be more. */
export interface StoryBattle {
  readonly record: Pick<FightRecord, 'insid' | 'rounds'>;
  readonly entrances: readonly StoryTpl[];
  readonly talks: readonly (readonly StoryTpl[])[];
}

/** Of its life, what a blow takes from a fighter that it doesn't fell. */
const BLOW = 0.25;

/** Each skill has a round of its own. Nobody falls but those whom the steps name. */
export function storyBattle(steps: readonly StoryTpl[]): StoryBattle {
  const entrances = steps.filter(({ type }) => type === StepKind.ENTER);
  const units = new Map(entrances.map((step) => [step.actorID, step]));
  const life = new Map(entrances.map(({ actorID, actorMaxHP }) => [actorID, actorMaxHP]));
  const talks: StoryTpl[][] = [[]];
  const rounds: object[] = [];
  steps.forEach((step, i) => {
    if (step.type === StepKind.SPEAK) talks.at(-1)!.push(step);
    if (step.type !== StepKind.CAST) return;
    const next = steps.slice(i + 1).findIndex(({ type }) => type === StepKind.CAST);
    const until = next < 0 ? steps.length : i + 1 + next;
    const fallen = new Set(
      steps.slice(i, until).flatMap(({ type, actorID }) => (type === StepKind.FALL ? actorID : [])),
    );
    const side = units.get(step.actorID)?.isFoe;
    const targets = step.targetInfos.flatMap((tmpid) => {
      const target = units.get(tmpid);
      if (!target) return [];
      const { actorMaxHP: maxhp, isFoe } = target;
      // Friends are healed.
      const heals = isFoe === side;
      const before = life.get(tmpid)!;
      const left = Math.max(Math.round(maxhp / 10), Math.round(before - maxhp * BLOW));
      const finalhp = heals ? maxhp : fallen.has(tmpid) ? 0 : left;
      life.set(tmpid, finalhp);
      const effect = {
        tmpid,
        finalhp,
        changehp: finalhp - before,
        damagemask: heals ? 0 : 1,
        attackertmpid: step.actorID,
      };
      return [{ maineffect: { ...effect, relive: 0, shield: 0, xsshield: 0, xsenergy: 0 }, specialeffects: [] }];
    });
    const castskills = { skillid: step.skillID, skilllv: step.skillLev || 1, casttype: 0, targets };
    const actions = [{ tmpid: step.actorID, castskills, switchs: [], xsenergyfinal: 0 }];
    rounds.push({ allaction: { actions }, statuseffects: [], xsenergychanges: [], leftElixir: 0, rightElixir: 0 });
    talks.push([]);
  });
  return { record: { insid: steps[0]?.insID ?? 0, rounds: rounds as FightRecord['rounds'] }, entrances, talks };
}
