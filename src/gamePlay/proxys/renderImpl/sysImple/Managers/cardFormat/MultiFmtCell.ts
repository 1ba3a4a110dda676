import type { Holds, Sprite } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { Card } from '../card/cardBase/Card';

const SEEN = 62518002; // 对手可见
const HIDDEN = 62518003; // 对手不可见

/** A team of a group. */
interface ShownTeam {
  readonly name: string;
  /** By their places. */
  readonly heroes: readonly (Card | null)[];
  readonly power: number;
  /** Its battle array, companions and arts. */
  readonly aids: string;
  /** Changes places with the next team; the last one has none. */
  readonly exchange: (() => void) | null;
  readonly isHidden: boolean;
  /** Hides it from opponents, or shows it again; not every group may. */
  readonly hide: (() => void) | null;
}

export class MultiFmtCell extends Box<ShownTeam> {
  override set dataSource(team: ShownTeam | null) {
    super.dataSource = team;
    if (!team) return;
    this.nodes.labTeam.text = team.name;
    this.nodes.labPower.text = StrTools.getCpStr(team.power);
    this.nodes.labAids.text = team.aids;
    const list = this.nodes.listHero;
    list.array = team.heroes.map((card) => ({ ctn: card && { dwBaseId: Number(card.Tpl.actID), dwCount: 1, card } }));
    list.onRender(this, this._hideEmpty);
    const button = this.nodes.btnDown;
    button.visible = team.exchange !== null;
    button.on('click', this, this._exchange);
    const hide = this.nodes.btnHide;
    hide.visible = team.hide !== null;
    hide.label = StrTools.getLocalText(team.isHidden ? HIDDEN : SEEN);
    hide.on('click', this, this._hide);
  }

  private _hideEmpty({ nodes }: Holds<{ readonly ctn: Sprite }>, index: number): void {
    nodes.ctn.visible = !!this.dataSource?.heroes[index];
  }

  private _exchange(): void {
    this.dataSource?.exchange?.();
  }

  private _hide(): void {
    this.dataSource?.hide?.();
  }
}
