import type { stCretFeature } from '#netData';
import type { Player } from '#sample';
import { guildsOf } from '#sample';

const PLAYER = 1;

/** A player as the map shows them. All of it: what is left out would be taken for none. */
export function featureOf(player: Player, nowhp: number, maxhp: number): stCretFeature {
  const { body, id, level, look, sex, title, vip } = player;
  const guild = guildsOf(player).of(player);
  const model = player.row('mydb_changeappearance_tbl', body)?.['场景模型ID|d'] ?? 0;
  return {
    btCretType: PLAYER,
    dwOnlyID: id,
    szClanName: guild?.name ?? '',
    ClanID: guild?.id ?? 0,
    VIPLevel: vip.level,
    nowhp,
    maxhp,
    level,
    TitleID: title,
    mastertempid: 0,
    cardLev: 0,
    isPlayer: false,
    nowMP: 0,
    maxMP: 0,
    HeadId: look,
    BodyId: body,
    sex,
    job: 0,
    resfeature: [model],
  };
}
