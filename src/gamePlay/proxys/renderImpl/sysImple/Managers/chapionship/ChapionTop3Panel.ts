import type { Idol } from '#game';
import { BitTools, SysRef, WorshipPanel } from '#game';
import type { pbClChartInfo } from '#netData';

type Top = Idol & pbClChartInfo & { readonly playVal: number };

const PLACES = 3;

/** Before the first fights the ranking has the strongest first, who have won nothing yet. */
export const bestOf = (chart: readonly pbClChartInfo[]): readonly pbClChartInfo[] =>
  chart.slice(0, PLACES).filter(({ championpoint }) => championpoint > 0);

/** The best three of the championship, whom others worship once a day. */
export class ChapionTop3Panel extends WorshipPanel<Top> {
  private _chart: readonly pbClChartInfo[] = [];

  /** Without a new ranking it shows the last one. */
  showPanel(chart: readonly pbClChartInfo[] | null, refresh = false): void {
    this._chart = chart ?? this._chart;
    if (refresh) this._draw();
    else this.openMe();
  }

  protected override afterOpen(): void {
    this._draw();
  }

  protected honour({ id }: Top): void {
    this.sendRpcNotice('16.47', { nindex: id });
  }

  private _draw(): void {
    const { allmobaiInfo = [], selfmobaiInfo = 0 } = SysRef.chapionShipManager.mobaiInfo ?? {};
    this.render(
      bestOf(this._chart).map((info, i): Top => {
        const id = i + 1;
        const worship = Number(allmobaiInfo.find(({ itemid }) => itemid === id)?.itemcount ?? 0);
        return {
          ...info,
          id,
          worship,
          hasWorShip: BitTools.getBitBoolean(selfmobaiInfo, id),
          playVal: info.championpoint,
        };
      }),
    );
  }
}
