import { localStore } from '#engine';
import { PfApi } from '#src/pf/PfApi';
import { LoginInfo } from './LoginInfo';
import type { ServerRecord } from './ServerRecord';

const SERVER = 'switchVt.curSrv';
const ENTERS = 'switchVt.autoEnter';

/** Starts the game anew, in front of the list of servers. */
export function restartToChoose(): void {
  LoginInfo.noAutoEnterNextLogin();
  PfApi.getMe().reloadGame();
}

/** Starts the game anew, and enters this server at once: nothing of another role lives on. */
export function restartOn(server: ServerRecord): void {
  localStore.set(ENTERS, '1');
  localStore.setJSON(SERVER, server);
  PfApi.getMe().reloadGame();
}

/** The server that this start is for, or null. It is told once. */
export function takeServer(): ServerRecord | null {
  const server = localStore.get(ENTERS) ? (localStore.getJSON(SERVER) as ServerRecord | null) : null;
  localStore.remove(ENTERS);
  localStore.remove(SERVER);
  return server;
}
