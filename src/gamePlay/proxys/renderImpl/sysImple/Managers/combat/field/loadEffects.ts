import { loader } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { SkTplRef } from '#src/gamePlay/proxys/avatarImpl/role/SkTplRef';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';

/** Who waits for files, and keeps them until it lets go. */
export interface LoadCounter {
  /** False when it has asked for that file before. */
  rcdLoadInfo(url: string): boolean;
  resLoaded(url: string): void;
}

const FRAMES = 'start/A0.json';

const isCounter = (caller: object): caller is LoadCounter => 'rcdLoadInfo' in caller;
const none = (text: string | undefined): boolean => !text || text === '0';

/** All that a skill shows. The caller's side decides between two casts. */
export function loadSkillEff(caller: object, skill: SkillTpl, isAtker: boolean, targets?: readonly unknown[]): void {
  loadCast(caller, skill, isAtker);
  if (skill.isRange) loadEffects(caller, skill.flyEff, !!skill.skFly);
  loadEffects(caller, skill.explodeEff, !!skill.skExplode);
  if (skill.infectionHit && skill.infectionBeatEff) {
    const hops = skill.infectionBeatEff.split('|').slice(0, targets?.length);
    for (const hop of hops) loadEffects(caller, hop.replaceAll(',', '|'), true);
  } else loadEffects(caller, skill.beatEff, !!skill.skBeaten);
  const before = skill.preSkillID ? SkillTpl.queryByIDNLevel(skill.preSkillID) : null;
  if (before) loadCast(caller, before, isAtker);
}

function loadCast(caller: object, { castEff, foeCastEff, skCast }: SkillTpl, isAtker: boolean): void {
  loadEffects(caller, isAtker || none(foeCastEff) ? castEff : foeCastEff, !!skCast);
}

/** "id_x_y…|id…": skeletons, or frames. */
export function loadEffects(caller: object, effStr: string | undefined, isSkeleton: boolean): void {
  if (!effStr || none(effStr)) return;
  for (const entry of effStr.split('|')) {
    const [id] = entry.split('_');
    if (none(id)) continue;
    if (isSkeleton) loadSkeleton(caller, ResUrls.getMe().getFullResUrl('effect', id, `${id}.sk`));
    else loadFrames(caller, id);
  }
}

/** A figure by its model. Who counts files is told by itself. */
export function checkLoadModel(caller: object, _unused: unknown, modelID: string | number, done?: () => void): void {
  const id = `${modelID}`.split('-')[0];
  loadSkeleton(caller, none(id) ? null : ResUrls.getMe().getFullResUrl('avatar', id, `${id}.sk`), done);
}

function loadSkeleton(caller: object, url: string | null, done?: () => void): void {
  load(caller, url, (refer, loaded) => SkTplRef.refTpl(refer, url!, loaded), done);
}

function loadFrames(caller: object, id: string): void {
  loadFile(caller, 'effect', ResUrls.getMe().getFullResUrl('effect', id, FRAMES));
}

function loadFile(caller: object, kind: 'effect' | 'icon' | 'map', url: string | null): void {
  load(caller, url, (refer, loaded) => LoaderTask.getTask(kind).runByUrl(url!, loaded, {}, { error: loaded, refer }));
}

/** Who counts files uses them until it lets go. For others they are there for a while. */
function load(
  caller: object,
  url: string | null,
  begin: (refer: object, loaded: () => void) => void,
  done?: () => void,
): void {
  if (!url || (isCounter(caller) && !caller.rcdLoadInfo(url))) {
    done?.();
    return;
  }
  const refer = isCounter(caller) ? caller : {};
  // A file that fails counts, too: nobody waits for it for ever.
  begin(refer, () => {
    if (isCounter(caller)) caller.resLoaded(url);
    else LoaderTask.letGo(refer);
    done?.();
  });
}

/** Numbers that come before their letters would be plain. */
export function loadFont(counter: LoadCounter, name: string): void {
  for (const [kind, ending] of [
    ['text', 'fnt'],
    ['image', 'png'],
  ] as const) {
    const url = `bitmapFont/${name}.${ending}`;
    if (counter.rcdLoadInfo(url)) loader.load(url, kind, counter, () => counter.resLoaded(url));
  }
}

/** A portrait, or the name of a skill. */
export function loadIcon(counter: LoadCounter, name: string | undefined): void {
  if (!name || none(name)) return;
  loadFile(counter, 'icon', ResUrls.getMe().getFullResUrl('icon', name.endsWith('.png') ? name : `${name}.png`));
}

/** Of the landscape. */
export function loadPicture(counter: LoadCounter, name: string): void {
  loadFile(counter, 'map', ResUrls.getMe().getFullResUrl('map', name));
}
