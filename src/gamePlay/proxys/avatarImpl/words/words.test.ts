/*
 * Checks which flying words appear over creatures when fights and healing are reported, and that
 * they vanish by themselves. A fresh proxy with three creatures takes commands, and the words are
 * read back as text and font from the layer that `AvatarScene` holds. The first test sends one
 * blow per row of a table; the second hands slow damage straight to the proxy.
 */
import { Sprite, stage } from '#engine';
import { expect, test } from '#test';
import { Cret } from '../../logicImpl/materias/Cret';
import { CretType } from '../../logicImpl/types/CretType';
import { AvatarProxy } from '../AvatarProxy';
import { AvatarScene } from '../AvatarScene';
import { BalanceType } from './BalanceType';
import type { FlyWord } from './FlyWord';

const ME = 0;
const RAT = 21;
const HERO = 22;
const { DAMAGE, HEAL, DODGE, DETER, RAGE, BURN, LEECH, DOT } = BalanceType;

function scene(): AvatarProxy {
  const proxy = new AvatarProxy();
  proxy.handleLogicCommand('layerInitialize', stage.addChild(new Sprite()));
  for (const tmpId of [ME, RAT, HERO]) {
    const cret = new Cret();
    const btCretType = tmpId === RAT ? CretType.MONSTER : CretType.PLAYER;
    Object.assign(cret.data, { tmpId, feature: { btCretType, Feature: { arModels: [1001], job: 1 } } });
    proxy.handleLogicCommand('createMudule', { cret, point: { x: 0, y: 0 } });
  }
  return proxy;
}

/** The words that rise now. */
function words(): string[] {
  // A child counts as a word if it has a `text`, so whatever else lies on the layer is left out.
  const { avatarLayer } = AvatarScene.getMe();
  const shown = avatarLayer.children.filter((child): child is FlyWord => 'text' in child);
  return shown.map(({ text, font }) => `${text} ${font}`);
}

/**
 * An empty `word` means that nothing may show: `words()` is then `[]`, which joins to ''. The 99
 * in the last row is an id that `scene` creates no creature for.
 */
const hits: readonly [what: string, from: number, to: number, balance: number, amount: number, word: string][] = [
  ['the player strikes', ME, RAT, DAMAGE, 50, '50 num_fight_class1'],
  ['and frightens', ME, RAT, DAMAGE | DETER, 50, 'V50 num_fight_class1'],
  ['the player is struck', RAT, ME, DAMAGE, 50, '50 num_fight_beiji'],
  ['others strike each other', HERO, RAT, DAMAGE, 50, ''],
  ['someone dodges', HERO, RAT, DODGE, 0, 'S num_fight_beiji'],
  ['the player is healed', HERO, ME, HEAL, 50, '+50 num_shengming'],
  ['others are healed', ME, HERO, HEAL, 50, ''],
  ['rage rises', RAT, HERO, RAGE, 50, 'NQ50 num_fight_heji'],
  ['rage of one who has left', 99, HERO, RAGE, 50, ''],
];

test('words concern the player, and go by themselves', (game) => {
  const proxy = scene();
  const seen = hits.map(([what, playerTmpId, targetTmpId, balanceType, targetDamage]) => {
    const hit = { playerTmpId, targetTmpId, balanceType, targetDamage, targetResHp: 1, targetMaxHp: 100 };
    proxy.handleLogicCommand('avatarRoleBeaten', hit);
    const word = words().join();
    // Without this the next row would also read the words of this one. The children are copied
    // first, as destroying may change the list being walked.
    for (const child of [...AvatarScene.getMe().avatarLayer.children]) if ('text' in child) child.destroy();
    return [what, word];
  });
  expect(seen).toEqual(hits.map(([what, , , , , word]) => [what, word]));
  proxy.beatenWord({ playerTmpId: ME, targetTmpId: RAT, balanceType: DAMAGE, targetDamage: 5, targetResHp: 1 });
  game.wait(800);
  expect(words()).toEqual([]);
});

test('what hurts slowly shows over everyone', () => {
  const proxy = scene();
  for (const balanceType of [BURN, LEECH, DOT])
    proxy.flyWordBy0234({ dwTmpId: RAT, balanceType, pzHP: -7, dwCurHP: 1, dwMaxHP: 9 });
  // The same -7 is written in three ways: 7 for BURN, +7 for LEECH, -7 for DOT.
  expect(words()).toEqual(['灼烧7 num_zhandou1', '吸血+7 num_xixue', '-7 num_putong']);
});
