import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

const BOARDS = [
  'ui/role/honourGreen.webp',
  'ui/role/honourBlue.webp',
  'ui/role/honourPurple.webp',
  'ui/role/honourOrange.webp',
  'ui/role/honourRed.webp',
];
const LOCKED = [
  'ui/role/honourGreenOff.webp',
  'ui/role/honourBlueOff.webp',
  'ui/role/honourPurpleOff.webp',
  'ui/role/honourOrangeOff.webp',
  'ui/role/honourRedOff.webp',
];

/** Titles that a role can wear. */
export class TitleTpl extends record('mydb_title_tbl', {
  id: 'id|d',
  name: 'name|s',
  /** The server's only day on which it can be won; 0 is any. */
  openDay: 'openDay|d',
  gameActionID: 'gameActionID|d',
  attr: ['attr|s', VCus.splitAsTypeValue],
  /** How it is to be had. */
  appendDesc: 'appendDesc|s',
  /** An effect over the picture; 0 is none. */
  eff: 'eff|d',
  titleRes: 'titleRes|s',
  /** Of its board, from 1. */
  rank: '成色|d',
}) {
  /** The board that it is written on: dull until it is earned. */
  boardOf(isOwned: boolean): string {
    return (isOwned ? BOARDS : LOCKED)[this.rank - 1] ?? '';
  }
}
