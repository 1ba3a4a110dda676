/** When a skill works that nobody casts. */
export const When = {
  ALWAYS: '',
  ENTERS: '入场时',
  ROUND: '每回合开始时',
  BLOW: '普通攻击后',
  ART: '施放绝技后',
  KILLS: '击败敌人后',
  HIT: '受到攻击时',
  LOW: '气血首次低于一半时',
  LOSS: '同伴倒下时',
} as const;
export type When = (typeof When)[keyof typeof When];

/** Whom it meets: `other` is whom its owner has hit, or who has hit it. */
type Whom = 'self' | 'weakest' | 'allies' | 'other' | 'anyFoe' | 'foes';

/** One of the things that such a skill does. */
export interface Passive {
  readonly when: When;
  readonly whom: Whom;
  /** How likely it is, 0 to 1, where the skill says so. */
  readonly chance?: number;
  /** Attributes that its owner gains, and how often. */
  readonly attrs?: string;
  readonly most: number;
  readonly status?: { readonly id: number; readonly level: number; readonly rounds: number };
  /** Shares of the owner's attack. */
  readonly heals: number;
  readonly harms: number;
}

const people: Readonly<Record<string, Whom>> = {
  自身: 'self',
  气血最低的同伴: 'weakest',
  我方全体: 'allies',
  目标: 'other',
  攻击者: 'other',
  随机一名敌人: 'anyFoe',
  敌方全体: 'foes',
};
/** Attributes by the words for them, and what they count for a percent. */
const gains: Readonly<Record<string, readonly [type: number, each: number]>> = {
  攻击提升: [4, 100],
  防御提升: [5, 100],
  气血提升: [6, 100],
  速度提升: [7, 100],
  命中率提升: [10, 10],
  闪避率提升: [11, 10],
  暴击率提升: [12, 10],
  治疗效果提升: [19, 10],
  造成的伤害提升: [23, 10],
  受到的伤害降低: [24, 10],
};
const whens = Object.values(When).filter(Boolean);
const GAIN = /^(\D+)(\d+)%$/;
const STACKS = /^最多叠加(\d+)层$/;
const HEALS = /^为(\D+)恢复攻击(\d+)%的气血$/;
const HARMS = /^对(\D+)造成攻击(\d+)%的伤害$/;
const STATUS = /^(?:有(\d+)%几率)?(?:并|使?(自身|\D+?))(?:获得|陷入)\D+(\d+)回合$/;

/** What the description promises. Its statuses are those of the skill, in their order. */
export function passivesIn(
  words: string,
  statuses: readonly { readonly id: number; readonly level: number }[],
): Passive[] {
  const parts = words.replace(/。$/, '').split('，');
  const when = whens.find((each) => each === parts[0]) ?? When.ALWAYS;
  const found: Passive[] = [];
  let next = 0;
  // Whoever the words named last also gets what they name nobody for.
  let last: Whom = 'self';
  const add = (more: Partial<Passive>): void =>
    void found.push({ when, whom: 'self', most: 1, heals: 0, harms: 0, ...more });
  for (const part of parts) {
    const [, gain = '', percent] = GAIN.exec(part) ?? [];
    const [, stacks] = STACKS.exec(part) ?? [];
    const [, healed, healing] = HEALS.exec(part) ?? [];
    const [, harmed, harm] = HARMS.exec(part) ?? [];
    const status = STATUS.exec(part);
    last = people[healed ?? harmed ?? status?.[2] ?? ''] ?? last;
    if (gains[gain]) add({ attrs: `${gains[gain][0]}_${gains[gain][1] * Number(percent)}`, most: when ? 1 : 0 });
    else if (stacks) found.push({ ...found.pop()!, most: Number(stacks) });
    else if (healed) add({ whom: last, heals: Number(healing) / 100 });
    else if (harmed) add({ whom: last, harms: Number(harm) / 100 });
    else if (status && statuses[next]) {
      const chance = status[1] ? Number(status[1]) / 100 : undefined;
      add({ whom: last, chance, status: { ...statuses[next++], rounds: Number(status[3]) } });
    }
  }
  return found;
}
