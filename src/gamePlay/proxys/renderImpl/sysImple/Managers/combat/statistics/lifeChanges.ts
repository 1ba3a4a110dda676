import type {
  pbCardObjOnMap,
  pbFightResult,
  pbSingleRound,
  pbSkillEffectDetail,
  pbSkillEffectTarget,
  pbStatusChange,
} from '#netData';
import { StateChange } from '#src/gamePlay/proxys/logicImpl/materias/CretState';
import { ResolveEffType } from '../ResolveEffType';

type Statuses = readonly (Pick<pbStatusChange['changeInfo'][number], 'statusid' | 'changehp' | 'changetype'> &
  Partial<Pick<pbStatusChange['changeInfo'][number], 'givertmpid'>>)[];

interface LifeChange {
  /** Who did it; 0 when nobody knows. */
  readonly by: number;
  readonly to: number;
  /** Below 0 it is damage. */
  readonly life: number;
}

/** Whoever is struck may strike back or rise again. Protectors name whom they protect, not who struck. */
const sourceOf = ({ attackertmpid, effecttype }: pbSkillEffectDetail): number =>
  effecttype === ResolveEffType.SHARE_PAIN || effecttype === ResolveEffType.SHARE_PAIN_PUPPET ? 0 : attackertmpid;

const effectsOn = ({ maineffect, specialeffects }: pbSkillEffectTarget): readonly pbSkillEffectDetail[] =>
  maineffect ? [maineffect, ...specialeffects] : specialeffects;

/** All that changed somebody's life, in order. What a status does later counts for who gave it. */
export function lifeChanges(rounds: readonly pbSingleRound[]): LifeChange[] {
  const changes: LifeChange[] = [];
  const givers = new Map<string, number>();
  const add = (by: number, to: number, life: number | string): void => {
    if (Number(life)) changes.push({ by, to, life: Number(life) });
  };
  const addStatuses = (by: number, to: number, statuses: Statuses = []): void => {
    for (const { changehp, changetype, givertmpid, statusid } of statuses) {
      const key = `${to} ${statusid}`;
      const giver = givertmpid || by;
      if (giver && (changetype === StateChange.SCT_ADD || changetype === StateChange.SCT_OVERLAY))
        givers.set(key, giver);
      add(givertmpid || (givers.get(key) ?? by), to, changehp);
    }
  };
  for (const { allaction, statuseffects } of rounds) {
    for (const { selfstatuschange, tmpid } of statuseffects) addStatuses(0, tmpid, selfstatuschange?.changeInfo);
    for (const { castskills, selfstatuschange, selfstatuschange2, tmpid } of allaction?.actions ?? []) {
      addStatuses(tmpid, tmpid, selfstatuschange2?.changeInfo);
      for (const effect of (castskills?.targets ?? []).flatMap(effectsOn)) {
        const by = sourceOf(effect) || tmpid;
        addStatuses(by, effect.tmpid, effect.statuschange?.changeInfo);
        add(by, effect.tmpid, effect.changehp);
      }
      addStatuses(tmpid, tmpid, selfstatuschange?.changeInfo);
    }
  }
  return changes;
}

/** The ids of those who stand when it is over, or have not come in. */
export function survivors({
  backobjs,
  carobjs,
  rounds,
}: Pick<pbFightResult, 'backobjs' | 'carobjs' | 'rounds'>): ReadonlySet<number> {
  const lives = new Map([...carobjs, ...backobjs].map(({ nowhp, tmpid }) => [tmpid, Number(nowhp)]));
  for (const { life, to } of lifeChanges(rounds)) lives.set(to, (lives.get(to) ?? 0) + life);
  return new Set([...lives].flatMap(([id, life]) => (life > 0 ? [id] : [])));
}

/** The damage among these changes to those that don't fight for the player. */
export function harmToFoes(
  changes: readonly Omit<LifeChange, 'by'>[],
  fighters: ReadonlyMap<number, pbCardObjOnMap>,
): number {
  const harm = changes.filter(({ life, to }) => life < 0 && fighters.get(to)?.isplayerteam === false);
  return harm.reduce((sum, { life }) => sum - life, 0);
}
