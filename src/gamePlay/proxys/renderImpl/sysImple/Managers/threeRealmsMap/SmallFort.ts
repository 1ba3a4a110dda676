import { Box } from '#engine';
import type { ThreeRealmsFortTpl } from '#game';
import { ThreeRealmsInfo, ThreeRealmsTools } from '#game';

const OWN = '#3BBF98';
const FREE = '#F7F0D6';
const RIM = '#101425';
const foes = ['#E0564A', '#D98A3C', '#B46BC8', '#5E8FD6', '#C9B458', '#8C6A5A', '#D66A98', '#6A7A8C'];
const sizes = [0, 8, 9, 11, 11, 16];

/** A fort of the small map, in the colour of its guild. */
export class SmallFort extends Box<ThreeRealmsFortTpl> {
  override set dataSource(tpl: ThreeRealmsFortTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    const [x, y] = tpl.miniPos;
    Object.assign(this, { x: x - this.width / 2, y: y - this.height / 2 });
    const holder = ThreeRealmsTools.strongholdSectId(tpl.fortId);
    const colour = holder === ThreeRealmsInfo.clanID ? OWN : foes[holder % foes.length];
    const radius = sizes[tpl.fortType] ?? sizes[1];
    this.graphics.clear();
    this.graphics.fillCircle(this.width / 2, this.height / 2, radius + 3, RIM);
    this.graphics.fillCircle(this.width / 2, this.height / 2, radius, holder ? colour : FREE);
  }
}
