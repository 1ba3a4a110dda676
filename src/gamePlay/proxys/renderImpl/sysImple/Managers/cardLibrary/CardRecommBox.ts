import { Box } from '#engine';
import { StrTools } from '#game';
import { CardRecommTeamPanel } from './CardRecommTeamPanel';
import type { CardRecommTeamTpl } from './CardRecommTeamTpl';

export interface ShownTeam {
  readonly tpl: CardRecommTeamTpl;
  readonly isOpen: boolean;
  readonly height: number;
}

const SIZE = 22;
const COLOUR = '#87655e';

/** A recommended line-up. A tap tells how it fights. */
export class CardRecommBox extends Box<ShownTeam> {
  override set dataSource(team: ShownTeam) {
    super.dataSource = team;
    if (!team) return;
    const { isOpen, tpl } = team;
    this.nodes.listCard.array = tpl.card.split('|');
    this.nodes.labName.text = tpl.name;
    const contain = this.nodes.pContain;
    const html = contain.nodes.vBox.nodes.htmlDesc;
    html.innerHTML = StrTools.formatHTML(tpl.desc, COLOUR, SIZE);
    const height = Math.ceil(html.textHeight);
    contain.visible = isOpen;
    const head = this.nodes.imgClick;
    head.off('click', this);
    head.on('click', this, () => CardRecommTeamPanel.getMe().refreshList(tpl.index, height));
    this.nodes.imgArrow.scaleY = isOpen ? -1 : 1;
    this.height = team.height;
    this.nodes.imgBack.height = team.height - 12;
  }
}
