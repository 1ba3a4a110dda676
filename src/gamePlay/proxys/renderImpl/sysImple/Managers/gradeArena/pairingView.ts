import type { Bout, Duelist, Hand } from '#game';
import { heroOf, StrTools, Texts } from '#game';
import type { pbFightBriefing } from '#netData';
import type { ArenaSide, PeakCell } from './customizers';
import { SIZES, TEAMS } from './gradeRules';
import { JuezhanTpl } from './JuezhanTpl';

/** Who meets whom, as the bridge shows them, and their fights before and after. */
interface PairingView {
  readonly left: Duelist;
  readonly right: Duelist;
  readonly bouts: readonly Bout[];
}

/** With `turns` the sides change places: the player stands at the left. */
export function pairingView({ fightId, infos, left, right }: PeakCell, turns = false): PairingView {
  const bouts = TEAMS.map((_, i): Bout => {
    const info = infos[i];
    const hands = [handOf(info?.leftPlayer, i), handOf(info?.rightPlayer, i)];
    const [mine, theirs] = turns ? hands.reverse() : hands;
    const win = i < fightId.length ? (info.winside === 0) !== turns : null;
    return { number: i + 1, mine, theirs, win };
  });
  const sides = [duelistOf(left), duelistOf(right)];
  if (turns) sides.reverse();
  return { left: sides[0], right: sides[1], bouts };
}

/** Line-ups that are hidden come without heroes. */
function handOf(player: pbFightBriefing['leftPlayer'] | undefined, at: number): Hand {
  const fighters = [...(player?.fightobjs ?? [])].sort((a, b) => a.fightpos - b.fightpos);
  const heroes = fighters.map(({ cardid, cardlev }) => heroOf(cardid, cardlev));
  return { power: Number(player?.fightscore ?? 0), heroes, ...(!heroes.length && { hidden: SIZES[at] }) };
}

/** Somebody of the peak; nobody has an empty name. */
export function duelistOf(side: ArenaSide | null): Duelist {
  if (!side) return { name: '', power: 0, look: 1 };
  const { gradeID, headId: look, rank, szName: name } = side;
  const note = [JuezhanTpl.nameOf(gradeID), rank ? StrTools.getLocalText(Texts.PLACE, [rank]) : ''];
  return { name, power: 0, look, note: note.filter(Boolean).join(' · ') };
}
