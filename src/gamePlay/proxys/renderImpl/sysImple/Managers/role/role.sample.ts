import type { Asked } from '#game';
import { knownSkins, LONGEST_NAME, numbers, SHORTEST_NAME, sample, wardrobeOf } from '#sample';
import type { OwnedLooks } from './OwnedLooks';
import { looksOf } from './OwnedLooks';

/** Effects and music. */
const SOUNDS = 0b110000;
const CARD = '209005_1';
/** Frame and bubble that everybody has. */
const PLAIN = 1;

/** The first new name is free, each later one takes a card. */
export default sample((player) => {
  /** The man's look or the woman's. */
  const own = player.sex + 1;
  const looks = { headId: player.look, bodyId: player.look, headframeid: PLAIN, chatframeid: PLAIN };
  let config = { ...looks, dwUserConfig: SOUNDS, dwTalkConfig: 0, autosellconfig: 0 };
  const tell = () => player.send('2.27', config);
  const rename = (typed: string): number => {
    const { flaw, text: name } = player.written(typed, LONGEST_NAME);
    if (flaw === 'banned') return 2;
    if (flaw || [...name].length < SHORTEST_NAME) return 1;
    if (name === player.name) return 5;
    if (player.renames && !player.count(209005)) return 3;
    if (!player.rename(name)) return 4;
    if (player.renames > 1) player.pay(CARD);
    return 0;
  };
  const mayLookLike = (id: number): boolean => {
    const row = player.row('mydb_changeappearance_tbl', id);
    const skins = numbers(row?.['解锁需要时装|s']).flat();
    if (skins.length) return skins.some((skin) => wardrobeOf(player).has(skin));
    const look = row?.['解锁需要主角时装|d'];
    if (look) return knownSkins(player, 'looks').some(({ nId }) => nId === look);
    if (!row?.['解锁条件|d']) return !!row;
    return [...player.heroes.values()].some((hero) => {
      const form = player.row('mydb_cardobj_tbl', player.lifted(hero).cardid);
      return form?.['英雄标识|d'] === row['解锁条件|d'] && form['星级|d'] >= row['解锁星级|d'];
    });
  };
  const { bubble, frame } = looksOf(player);
  const wearable = (kind: OwnedLooks, ...ids: readonly number[]): number => ids.find((id) => kind.has(id)) ?? PLAIN;
  /** What the player doesn't have stays as it was. */
  const dress = (asked: Asked<'2.27'>): void => {
    config = {
      ...asked,
      headId: mayLookLike(asked.headId) ? asked.headId : config.headId,
      bodyId: mayLookLike(asked.bodyId) ? asked.bodyId : config.bodyId,
      headframeid: wearable(frame, asked.headframeid, config.headframeid),
      chatframeid: wearable(bubble, asked.chatframeid, config.chatframeid),
    };
    const { bodyId, chatframeid, headframeid, headId } = config;
    Object.assign(player, { look: headId, body: bodyId, frame: headframeid, bubble: chatframeid });
    player.allStrengthChanged();
    tell();
  };
  const hasEnded = (kind: OwnedLooks, id: number): boolean => id !== PLAIN && !kind.has(id);
  /** A look that came with a skin which was only there for a time. */
  const isOver = (id: number): boolean =>
    !!player.row('mydb_changeappearance_tbl', id)?.['解锁需要时装|s'] && !mayLookLike(id);
  const takeOffEnded = (): void => {
    const { bodyId, chatframeid, headframeid, headId } = config;
    if (hasEnded(frame, headframeid) || hasEnded(bubble, chatframeid) || isOver(headId) || isOver(bodyId))
      dress({ ...config, headId: isOver(headId) ? own : headId, bodyId: isOver(bodyId) ? own : bodyId });
  };
  return {
    login: tell,
    // Others see them also while they are away.
    newDay: takeOffEnded,
    passes: takeOffEnded,
    '2.27': dress,
    // The look that is worn.
    adds: () => ({ attrs: player.row('mydb_changeappearance_tbl', config.bodyId)?.['是否增加属性|s'] }),
    '2.55': ({ newname }) => player.send('2.56', { thecode: rename(newname), newname: player.name }),
  };
});
