import { Box } from '#engine';
import { SysRef, setVisible } from '#game';
import type { pbCountryWarCityInfo } from '#netData';
import { CountryTool } from './CountryTool';

/** A city on the map. */
export class TownBox extends Box<pbCountryWarCityInfo & { readonly isHere: boolean }> {
  override set dataSource(city: pbCountryWarCityInfo & { readonly isHere: boolean }) {
    super.dataSource = city;
    if (!city) return;
    const { camp, id, isHere, states } = city;
    const row = SysRef.countryWar.getTpl(id);
    this.nodes.name.text = row?.name ?? '';
    this.nodes.flag.skin = CountryTool.getRes(camp);
    const ground = this.nodes.ground;
    ground.filters = CountryTool.isNeutral(camp) ? [] : [CountryTool.getMapRes(camp)];
    const has = (test: (state: number) => boolean): boolean =>
      states.some(({ itemcount, itemid }) => test(itemid) && Number(itemcount) !== 0);
    setVisible(this.nodes, {
      fight: has(CountryTool.isAtking),
      shop: has(CountryTool.isShop),
      find: has(CountryTool.isRwd),
      here: isHere,
    });
  }
}
