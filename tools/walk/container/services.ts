export type Handler = (event: object) => void;
/** What is asked of a host, and who hears how it went. */
export type Ask = { success?(answer: object): void; fail?(error: object): void; complete?(answer: object): void };

/** The player's side of a host. */
interface Surroundings {
  /** Notes what the game has asked for. */
  readonly ask: (name: string, about?: object | null) => void;
  /** How the host answers what it leaves to the player. Tests write it. */
  readonly answers: Readonly<Record<string, unknown>>;
  readonly listen: (name: string) => (handler: Handler) => void;
  /** The game begins anew. */
  readonly restart: () => void;
}

/** What hosts offer around the game, whatever it is drawn on. */
export function makeServices({ answers, ask, listen, restart }: Surroundings): object {
  /** Does it, unless the player refuses: `result` says what comes of it. */
  const does =
    (name: string, result: (about: Ask) => object | null = () => ({})) =>
    (about: Ask = {}): void => {
      ask(name, about);
      setTimeout(() => {
        const answer = result(about);
        if (answer) about.success?.(answer);
        else about.fail?.({ errMsg: `${name}:fail` });
        about.complete?.(answer ?? {});
      });
    };
  const modal = (): object => {
    const confirm = answers.showModal === 'confirm';
    return { confirm, cancel: !confirm };
  };
  return {
    getLaunchOptionsSync: () => ({ scene: 1001, query: {} }),
    getEnterOptionsSync: () => ({ scene: 1001, query: {} }),
    onShow: listen('onShow'),
    onHide: listen('onHide'),
    onMemoryWarning: listen('onMemoryWarning'),
    onShareAppMessage: listen('onShareAppMessage'),
    restartMiniProgram: restart,
    // A new version of the package
    getUpdateManager: () => ({
      onCheckForUpdate: listen('onCheckForUpdate'),
      onUpdateReady: listen('onUpdateReady'),
      onUpdateFailed: listen('onUpdateFailed'),
      applyUpdate: () => {
        ask('applyUpdate');
        restart();
      },
    }),
    // Dialogs
    showModal: does('showModal', modal),
    ...Object.fromEntries(
      [
        'showToast',
        'hideToast',
        'showLoading',
        'hideLoading',
        'setClipboardData',
        'shareAppMessage',
        'openSetting',
        'setUserCloudStorage',
        'navigateToScene',
        'addShortcut',
      ].map((name) => [name, does(name)]),
    ),
    createRewardedVideoAd: () => makeVideo(ask, answers),
    // Messages, and what the game may know of the player
    requestSubscribeMessage: does('requestSubscribeMessage', (about) => {
      const { tmplIds = [] } = about as { tmplIds?: readonly string[] };
      return Object.fromEntries(tmplIds.map((id) => [id, answers.subscribes ? 'accept' : 'reject']));
    }),
    getPrivacySetting: does('getPrivacySetting', () => ({ needAuthorization: !answers.privacy })),
    requirePrivacyAuthorize: does('requirePrivacyAuthorize', () => (answers.privacy ? {} : null)),
    getSetting: does('getSetting', () => ({ authSetting: { 'scope.gameClubData': !!answers.privacy } })),
    // The game's pages on the host
    getGameClubData: does('getGameClubData', () => ({ dataList: [{ dataType: { type: 4 }, value: 3 }] })),
    createGameClubButton: (look: object) => {
      ask('createGameClubButton', look);
      return { onTap() {}, destroy: () => ask('destroyGameClubButton') };
    },
    checkScene: does('checkScene', () => ({ isExist: true })),
    checkSliderBarIsAvailable: does('checkSliderBarIsAvailable', () => ({ available: true })),
    checkShortcut: does('checkShortcut', () => ({ installed: false, status: { exist: false } })),
  };
}

function makeVideo(ask: Surroundings['ask'], answers: Surroundings['answers']): object {
  const closed = new Set<Handler>();
  return {
    onLoad: (run: Handler) => void setTimeout(() => run({})),
    onError() {},
    onClose: (run: Handler) => void closed.add(run),
    offClose: (run: Handler) => void closed.delete(run),
    load: async () => {},
    async show() {
      ask('video');
      setTimeout(() => [...closed].map((run) => run({ isEnded: answers.video })), 100);
    },
  };
}
