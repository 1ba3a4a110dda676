import { ManagerBase, UIStage } from '#game';
import { panelOf, WAY_OUT } from '../findTarget';
import { HERO } from '../meals';

export const BELL = 'zhaohuan';
/** Where a hero steps out of it. */
const REVEAL = 'zhaohuan2';
/** Where all heroes stand. */
const HEROES = 'yingxiongkuang';
const HUNT = 'zhandou3';
/** Windows that the way to the next boss leads out of. */
const ROOMS = [BELL, HERO, HEROES, 'yingxiongbuzhen', 'dailyTask'];

const isOpen = (scene: string): boolean => !!ManagerBase.getOpenedUI(scene)?.onStage;
const openRooms = (): readonly string[] => ROOMS.filter(isOpen);

/** Some window lies over the city or the hunting ground. */
export const isInWindow = (): boolean => UIStage.getMe().hasFloatUI();

export const isInRoom = (): boolean => openRooms().length > 0;

/** A guide has led the player there, and leads them out again. */
export const isLedIn = (): boolean =>
  isInRoom() && openRooms().every((uiName) => panelOf({ compName: WAY_OUT, uiName }));

export const isAtBell = (): boolean => isOpen(BELL);

/** Nothing lies over the bell. */
export const isBeforeBell = (): boolean => isAtBell() && !UIStage.getMe().covers(ManagerBase.getOpenedUI(BELL)!);

/** Nobody is called away from there. */
export const isMeetingHero = (): boolean => isOpen(REVEAL);

export const isAtHeroes = (): boolean => isOpen(HEROES) || isOpen(HERO);

/** Before all of them: who looks at one would begin with that one. */
export const isAmongHeroes = (): boolean => isOpen(HEROES) && !isOpen(HERO);

export const isOnHunt = (): boolean => isOpen(HUNT);
