/**
 * Kinds of resources, and where each lies below the resource root.
 * {0} is the folder of a mini-game or nothing, {1} the id, {2} a file in the id's folder.
 */
export const ResType = {
  effect: '{0}effect/{1}/{2}',
  map: '{0}map/{1}/{2}',
  mapCfg: '{0}mapCfg/{1}',
  avatar: '{0}avatar/{1}/{2}',
  template: '{0}template/{1}',
  font: '{0}font/{1}',
  uiCfg: '{0}uiCfg/{1}',
  uiAtlas: '{0}res/atlas/ui/{1}/{2}',
  uiClip: '{0}ui/{1}/{2}',
  uiAtlasClip: '{0}ui/{1}/{2}',
  uiOvBase: '{0}ui/baseUI/{1}',
  uiOvCode: '{0}ui/code/{1}',
  uiCommon: '{0}ui/common/{1}',
  skill: '{0}skill/{1}/{2}',
  icon: '{0}icon/{1}',
  sound: '{0}sound/{1}',
  bitmapFont: '{0}bitmapFont/{1}.fnt',
  resCfg: '{0}resCfg/{1}',
  update: '{0}update/{1}',
  util: '{0}util/{1}',
  js: '{0}js/{1}',
  prefab: '{0}prefab/{1}',
} as const;

export type ResType = keyof typeof ResType;
