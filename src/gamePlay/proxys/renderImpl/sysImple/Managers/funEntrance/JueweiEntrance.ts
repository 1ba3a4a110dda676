import type { Sprite } from '#engine';
import { StrTools } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { zhujiemian1UI } from '#views';

/** What the nobility feature tells of the player's rank. */
export interface JueweiState {
  /** Its emblems, large and small. */
  readonly tpl: { readonly res: string; readonly showRes?: string };
  readonly taskInfo: { readonly tpl: { readonly name: string; readonly cnt4Cpl: number }; readonly val: number } | null;
  /** "tupo": the next rank can be taken. */
  readonly sign: 'tupo' | 'canGet' | 'noneCanGet' | 'max';
}

declare module '#game' {
  interface LocalNotices {
    refreshJueWeiMsg: JueweiState | null;
  }
}

const ALL_DONE = 2629; // 爵位任务已全部完成
const show = (on: boolean, ...nodes: readonly Sprite[]): void => {
  for (const node of nodes) node.visible = on;
};

/** The entrance of the nobility: the present rank, and what the next one asks for. */
export function renderJuewei(ui: zhujiemian1UI, state: JueweiState | null, isEntered: boolean): void {
  const { jueWeiJinJieLab, jueWeiDesc, jueWeiProLab, jueWeiBoxProgress } = ui;
  ui.imgJueweiEntrance.visible = !!state && isEntered && PfApi.getMe().canPay();
  if (!state) return;
  const { tpl, taskInfo, sign } = state;
  ui.jueWeiRes.skin = `icon/${tpl.res}`;
  show(sign === 'tupo', ui.jueweitupo);
  show(sign !== 'tupo', ui.jueweiWeitupo);
  if (sign === 'tupo') return;
  const isMax = !taskInfo && sign === 'max';
  show(isMax, ui.max);
  show(!isMax, jueWeiJinJieLab, jueWeiDesc, jueWeiProLab);
  show(!!taskInfo, jueWeiBoxProgress);
  ui.jueWeiIcon.skin = tpl.showRes ? `icon/${tpl.showRes}` : '';
  // Tasks have a line of their own before what is to do.
  jueWeiDesc.text = taskInfo?.tpl.name.split('：').at(-1) ?? StrTools.getLocalText(ALL_DONE);
  jueWeiProLab.text = taskInfo ? `${Math.min(taskInfo.val, taskInfo.tpl.cnt4Cpl)}/${taskInfo.tpl.cnt4Cpl}` : '';
  if (taskInfo) jueWeiBoxProgress.value = taskInfo.val / taskInfo.tpl.cnt4Cpl;
}
