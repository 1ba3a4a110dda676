import { timer } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { SkTplRef } from '#src/gamePlay/proxys/avatarImpl/role/SkTplRef';
import type { Card } from '../card/cardBase/Card';

/** Ms. The way into the game has more urgent files to load. */
const LATER = 10_000;

/** Keeps the figures of the main line-up loaded, as the hunt shows them again and again. */
export class HuntFigures {
  private _urls: readonly string[] = [];

  keep(heroes: readonly Card[]): void {
    timer.once(LATER, this, this._keep, [heroes]);
  }

  private _keep(heroes: readonly Card[]): void {
    const before = this._urls;
    this._urls = heroes.flatMap(({ model: id }) => {
      return ResUrls.getMe().getFullResUrl('avatar', `${id}`, `${id}.sk`) ?? [];
    });
    for (const url of this._urls) if (!before.includes(url)) SkTplRef.refTpl(this, url, nothing);
    for (const url of before) if (!this._urls.includes(url)) SkTplRef.releaseTpl(this, url);
  }
}

const nothing = (): void => {};
