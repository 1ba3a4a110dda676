import { record, VCus } from '#game';

const place = (_: object, text: string): { readonly x: number; readonly y: number } => {
  const [x = 0, y = 0] = text.split('-').map((part) => Number.parseInt(part, 10) || 0);
  return { x, y };
};

/** A step of a scene on the map. */
export class PlotTpl extends record(
  'mydb_plot_tbl',
  {
    id: 'id|d',
    /** Ms after the scene began; -1 is never. */
    startTime: 'startTime|d',
    /** See `PlotActionType`. */
    type: 'type|d',
    /** All look at this actor from now on. */
    focus2Me: 'focus2Me|d',
    /** Names the actor in its scene. 0 looks like the player. */
    actorID: 'actorID|d',
    /** A monster's row. */
    actorTplID: 'actorTplID|d',
    actorName: 'actorName|s',
    dir: 'dir|d',
    /** Of those that look like players: a job and up to six models, "1,8001-0-0". */
    models: 'models|s',
    curHP: 'curHP|d',
    maxHP: 'maxHP|d',
    /** A cell. */
    targetCoord: ['targetCoord|s', place],
    targetActors: ['targetActors|s', VCus.split('-')],
    skillID: 'skillID|d',
    /** Bits: see `Blow`. */
    spEffect: 'spEffect|d',
    skillDamage: 'skillDamage|d',
    /** 1 may draw blood. */
    balanceType: 'balanceType|d',
    motionName: 'motionName|s',
    /** With its motion. */
    effectID: 'effectID|s',
    speakText: 'speakText|s',
  },
  { force2Arr: true },
) {}
