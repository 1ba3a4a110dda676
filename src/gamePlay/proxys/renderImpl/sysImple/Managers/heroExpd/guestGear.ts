import type { Bonus, Person, Player, Row } from '#sample';
import { artifactAttrs, numbers, rankAt } from '#sample';
import { LEAST_LEVEL } from './marchRules';

type Gear = Row<'mydb_Arsenal_tbl'>;
type Form = Row<'mydb_cardobj_tbl'>;
type Hero = Omit<Person['fighters'][number], 'postype' | 'bonus'>;

/** Levels by which a guest is made younger at a time. */
const STEP = 5;

const idsOf = (text: string): number[] => text.split('|').map(Number).filter(Boolean);

/** What gear, runes, charms and the hero's own treasure and artifact bring, before anybody has tended them. */
function attrsOf(player: Player, gear: Gear, form: Form): [type: number, value: number][] {
  const [hasTreasure = 0, level = 0] = gear['挂接异宝|s'].split('_').map(Number);
  const [hasArtifact = 0, artifact = 0] = gear['挂接仙器|s'].split('_').map(Number);
  const treasure = player.rowWith('mydb_yibaoqianghua_tbl_utf8', { '异宝ID|d': form['异宝ID|d'], '强化等级|d': level });
  const texts = [
    ...idsOf(gear['对应装备|s']).map((id) => player.row('mydb_item_equip_tbl', id)?.['attrs|s']),
    ...idsOf(gear['对应符文|s']).map((id) => player.row('mydb_fuwenshuxing_tbl', id)?.['增加固定属性|s']),
    ...idsOf(gear['对应运势|s']).map(
      (id) => player.table('mydb_yunshi_tbl').find((row) => row['运势id|d'] === id)?.['属性|s'],
    ),
    hasTreasure ? treasure?.['基础属性|s'] : '',
    ...(hasArtifact ? artifactAttrs(player, form['英雄ID|d'], artifact) : []),
  ];
  return texts.flatMap((text) => numbers(text ?? '').map(([type, value]): [number, number] => [type, value]));
}

const powerOf = (player: Player, hero: Hero, bonus: Bonus = {}): number =>
  player.strengthOf({ id: 0, name: '', level: 1, power: 0, fighters: [{ ...hero, postype: 0, bonus }] });

/** A guest with its gear, which is tended so far that the hero has the power that its row promises. */
export function equipped(player: Player, hero: Hero, gear: Gear, form: Form): Hero & { readonly bonus: Bonus } {
  // Somebody of a high level would be stronger without any gear.
  let { lev } = hero;
  const plain = (): Hero => ({ ...hero, lev, insqua: rankAt(lev) });
  while (lev > LEAST_LEVEL && powerOf(player, plain()) > gear['战力|d']) lev = Math.max(LEAST_LEVEL, lev - STEP);
  const guest = plain();
  const attrs = attrsOf(player, gear, form);
  const tended = (care: number): Bonus => ({
    attrs: attrs.map(([type, value]) => `${type}_${Math.round(value * care)}`).join('|'),
  });
  const naked = powerOf(player, guest);
  const worn = powerOf(player, guest, tended(1)) - naked;
  const bonus = worn > 0 ? tended(Math.max(0, (gear['战力|d'] - naked) / worn)) : {};
  return { ...guest, bonus };
}
