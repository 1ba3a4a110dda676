import { afterEach, expect, test } from 'vitest';
import { GamePlay } from '../../GamePlay';
import { OrvAvatar } from './OrvAvatar';

const { code } = GamePlay;
afterEach(() => {
  GamePlay.code = code;
});

test('the actors come with the first map, and hear all that was told since', async () => {
  const heard: string[] = [];
  let loads = 0;
  class Actors {
    handleLogicCommand(cmd: string): void {
      heard.push(cmd);
    }
  }
  const loadAvatar = async () => {
    loads++;
    return Actors;
  };
  GamePlay.code = { loadAvatar } as never;
  const leader = new OrvAvatar({} as never);
  leader.handleLogicCommand('avatarHpChange', {});
  expect(loads).toBe(0);
  for (const cmd of ['avatarChangeMasterTempId', 'layerInitialize', 'createMaster']) leader.handleLogicCommand(cmd, {});
  await Promise.resolve();
  await Promise.resolve();
  leader.handleLogicCommand('moveMudule', {});
  expect([loads, heard]).toEqual([1, ['avatarChangeMasterTempId', 'layerInitialize', 'createMaster', 'moveMudule']]);
});
