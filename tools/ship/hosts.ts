/** A picture of the game, for browsers and in each package whose host takes one from there. */
export const ICON = 'icon.png';

/** The packages that the game asks the host for, beside the first. */
export const PARTS = ['gamePlay', 'protos', 'miniGame'] as const;

/** Where the scripts lie that run beside the game. */
export const WORKERS = 'workers';

interface HostKind {
  /** The object with the host's calls. */
  readonly calls: string;
  /** The script that the host begins with. */
  readonly entry: string;
  /** Its configuration, by file, for a game whose services answer at the address. */
  readonly config: (site: string) => Readonly<Record<string, object>>;
  /** The others ask their publisher for it. */
  readonly hasIcon?: boolean;
}

const parts = PARTS.map((name) => ({ name, root: `${name}/` }));

const gameJson = {
  deviceOrientation: 'portrait',
  showStatusBar: false,
  networkTimeout: { request: 30_000, connectSocket: 10_000, downloadFile: 120_000 },
  subpackages: parts,
  workers: WORKERS,
};

const miniGame = (calls: string): HostKind => ({
  calls,
  entry: 'game.js',
  config: (site) => ({
    'game.json': gameJson,
    // The publisher's own id goes in here.
    'project.config.json': {
      appid: '',
      projectname: 'Vexmoor',
      compileType: 'game',
      // The tool takes no address of one's own machine while it checks them.
      setting: { es6: false, minified: false, urlCheck: site.startsWith('https:') },
    },
  }),
});

/** What `npm run build -- --host` can make. */
export const hosts: Readonly<Record<string, HostKind>> = {
  wx: miniGame('wx'),
  qq: miniGame('qq'),
  tt: miniGame('tt'),
  ks: miniGame('ks'),
  bili: miniGame('wx'),
  qg: {
    calls: 'qg',
    entry: 'main.js',
    hasIcon: true,
    config: () => ({
      'manifest.json': {
        package: 'com.vexmoor.game',
        name: 'Vexmoor',
        icon: `/${ICON}`,
        versionName: '1.0.0',
        versionCode: 1,
        minPlatformVersion: 1060,
        orientation: 'portrait',
        fullScreen: true,
        subpackages: PARTS.map((name) => ({ name, resource: `${name}/` })),
      },
    }),
  },
};
