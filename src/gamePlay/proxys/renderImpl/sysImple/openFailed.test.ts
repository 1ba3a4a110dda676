import { vi } from 'vitest';
import { ItemGetPanel, SendMsgTools, SysRef, UIStage } from '#game';
import { expect, test } from '#test';
import { Client } from '#test/Client';

/** Scenes of this name can't be had. */
async function startWithout(name: string): Promise<Client> {
  const client = await Client.start();
  const { network } = client;
  const fetch = network.fetch.bind(network);
  vi.spyOn(network, 'fetch').mockImplementation((address, body) =>
    address.includes(`uiCfg/${name}.json`) ? null : fetch(address, body),
  );
  return client;
}

/** In the arena, up to what follows the battle. */
function fight(client: Client): void {
  const { arenaManager, combatChlgManager } = SysRef;
  arenaManager.skip = false;
  arenaManager.openMe();
  client.wait(3000);
  arenaManager.uiLoader!.view!.btnFight.click();
  client.wait(3000);
  combatChlgManager.endBattles();
  client.wait(3000);
}

test('a battle whose screen or result can’t be loaded leaves the player where they were', async () => {
  for (const lost of ['combat', 'contest']) {
    fight(await startWithout(lost));
    const { arenaManager, funEntranceManager } = SysRef;
    expect([funEntranceManager.HomeMode, arenaManager.uiLoader!.view!.visible], lost).toEqual([true, true]);
  }
});

test('a window that can’t be loaded takes no battle away from below its result', async () => {
  const client = await startWithout('mail');
  fight(client);
  SysRef.mailManager.openMe();
  client.wait(1000);
  expect([UIStage.getMe().showsChlgRet, SysRef.arenaField.isOpen]).toEqual([true, true]);
});

test('a draw whose reveal can’t be loaded shows what came, and messages go on', async () => {
  const client = await startWithout('summon');
  SysRef.cardAniPanel.showPanel({ item: [206004], operItems: [1] });
  client.wait(5000);
  const told = vi.spyOn(SendMsgTools, 'addMessage');
  SendMsgTools.message('…');
  expect([told.mock.calls.length, ItemGetPanel.getMe().isOpen]).toEqual([1, true]);
});
