import { SendMsgTools, StrTools, TplTable } from '#game';
import type { gerenxinxiUI } from '#views';
import { CityChatTpl } from '../chat/CityChatTpl';

/** Province and city, whose chat the player wants to hear: two lists that open below their fields. */
export class CityChoice {
  private readonly _provinces: readonly string[];
  private _cities: readonly CityChatTpl[] = [];
  /** The city that the server knows; 0 is none. */
  private _saved = 0;

  /** `choose` runs when the player has chosen another city. */
  constructor(
    private readonly _view: gerenxinxiUI,
    private readonly _choose: () => void,
  ) {
    const { btnArrow1, btnArrow2, listCity, listProvince } = _view;
    this._provinces = [...new Set(all().map(({ province }) => province))];
    listProvince.array = this._provinces.map((labName) => ({ labName }));
    listProvince.on('select', this, this._provinceChosen);
    listCity.on('select', this, this._cityChosen);
    // Also by a tap on what is selected already.
    listProvince.on('click', this, () => this._open(false, this._cities.length > 0));
    listCity.on('click', this, this.close);
    btnArrow1.on('click', this, () => this._open(!_view.boxProvince.visible, false));
    btnArrow2.on('click', this, this._toggleCities);
  }

  /** The city that is selected now; who only looks at another province keeps theirs. 0 is none. */
  get chosen(): number {
    return this._cities[this._view.listCity.selectedIndex]?.id ?? this._saved;
  }

  close(): void {
    this._open(false, false);
  }

  /** Shows what the server knows. Who is choosing isn't disturbed by other news. */
  show(city: number): void {
    const { boxCity, boxProvince } = this._view;
    if (city === this._saved && (boxCity.visible || boxProvince.visible)) return;
    this._saved = city;
    const saved = all().find(({ id }) => id === city);
    this._showProvince(saved?.province ?? '');
    this._view.listProvince.selectedIndex = this._provinces.indexOf(saved?.province ?? '');
  }

  private _showProvince(province: string): void {
    const { labCity, labProvince, listCity } = this._view;
    const none = StrTools.getLocalText(399 /* 请选择 */);
    this._cities = all().filter((city) => city.province === province);
    listCity.array = this._cities.map(({ city }) => ({ labName: city }));
    const chosen = this._cities.findIndex(({ id }) => id === this._saved);
    listCity.selectedIndex = chosen;
    labProvince.text = province || none;
    labCity.text = this._cities[chosen]?.city ?? none;
  }

  private _provinceChosen(index: number): void {
    const province = this._provinces[index];
    if (!province || province === this._view.labProvince.text) return;
    this._showProvince(province);
  }

  private _cityChosen(index: number): void {
    const city = this._cities[index];
    if (!city || city.id === this._saved) return;
    this._view.labCity.text = city.city;
    this._choose();
  }

  private _toggleCities(): void {
    if (this._cities.length) this._open(false, !this._view.boxCity.visible);
    else SendMsgTools.messageLocalText(2219 /* 请先选择省份 */);
  }

  private _open(provinces: boolean, cities: boolean): void {
    this._view.boxProvince.visible = provinces;
    this._view.boxCity.visible = cities;
  }
}

const all = (): readonly CityChatTpl[] => TplTable.getTbl(CityChatTpl).getFlattenList();
