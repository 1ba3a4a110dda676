import type { Answer } from '#game';
import type { Player } from '#sample';
import { contestField, isGone, isPlayer, shownLineUp } from '#sample';
import type { GodField, GodFight, Section } from '../GodField';
import { ACT, LINE_UP, Stage } from '../tournamentRules';

const GAMES = 3;
const TO_WIN = 2;
/** How much more often the stronger one wins where nobody watches. */
const SURE = 4;
type Shown = NonNullable<NonNullable<Answer<'31.111'>['formationdetail']>[number]>;

export interface Bet {
  readonly player: Player;
  readonly fight: GodFight;
  readonly field: number;
  readonly amount: number;
  readonly side: number;
  isPaid: boolean;
}

interface Season {
  number: number;
  /** Who comes before the selection begins takes part, too: until then its fields may still change. */
  isDrawn: boolean;
  fields: readonly GodField[];
  bets: readonly Bet[];
  isOver: boolean;
  /** Those who fought in its selection know whether they are through. */
  isSelected: boolean;
  /** Line-ups as they were, by the record of a fight. */
  readonly shown: Map<number, Shown>;
}

/** How the fights of a season go. */
export class GodFights {
  readonly state = this._player.everywhere.shared(
    'god season',
    (): Season => ({
      number: -1,
      isDrawn: false,
      fields: [],
      bets: [],
      isOver: true,
      isSelected: true,
      shown: new Map(),
    }),
  );

  constructor(private readonly _player: Player) {}

  /** What nobody watches is left to chance. */
  decide(fight: GodFight, isPast: boolean): Section[] {
    const { left, period, right } = fight;
    // Who is gone loses.
    if (isGone(left) || isGone(right)) return Array(TO_WIN).fill({ leftWins: !isGone(left), record: 0 });
    const isWatched =
      !isPast &&
      (isPlayer(left) ||
        isPlayer(right) ||
        period >= Stage.FINALS ||
        this.state.bets.some((bet) => bet.fight === fight));
    const chance = 1 / (1 + (right.power / left.power) ** SURE);
    const sections: Section[] = [];
    const won = { left: 0, right: 0 };
    while (sections.length < GAMES && won.left < TO_WIN && won.right < TO_WIN) {
      const section = isWatched ? this._battle(fight) : { leftWins: Math.random() < chance, record: 0 };
      sections.push(section);
      won[section.leftWins ? 'left' : 'right']++;
    }
    return sections;
  }

  private _battle({ left: by, right: against }: GodFight): Section {
    const { id, win } = this._player.battle({
      insid: contestField(ACT),
      by,
      against,
      team: LINE_UP,
      theirTeam: LINE_UP,
      isPublic: true,
    });
    this.state.shown.set(id, {
      fightId: id,
      left: shownLineUp(by, LINE_UP),
      right: shownLineUp(against, LINE_UP),
      rightRobotId: isPlayer(against) ? 0 : 1,
    });
    return { leftWins: win, record: id };
  }
}
