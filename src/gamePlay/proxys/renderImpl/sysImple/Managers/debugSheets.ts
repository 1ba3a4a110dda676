import { host, Label, stage } from '#engine';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { SimAPI } from '#src/simAPI/SimAPI';

const FONTS =
  '黑体 幼圆 思源黑体 苹方黑体 楷体 微软雅黑 华文楷体 华文中宋 华文宋体 华文仿宋 仿宋 华文细黑 隶书 宋体 新宋体 方正舒体 华文彩云 ' +
  '华文隶书 华文新魏 华文行楷 华文琥珀 华文姚体';

/** A line in each font that devices may have. It stays until the page is loaded again. */
export function showFonts(): void {
  FONTS.split(' ').forEach((font, i) => {
    const label = new Label();
    label.text = `${font}:这个字体牛不牛皮，好不好看，1234567890,abcdefgh,ABCDEFGH`;
    Object.assign(label, { font, y: 35 * i + 200, width: 750, height: 30, bgColor: '#222222', color: '#00ff00' });
    stage.addChild(label);
  });
}

/** Which errors a log holds, and how often. The launch setting `errorLogFile` says where it lies. */
export function countErrors(): void {
  SimAPI.sendURLRequest(`${GameArgs.args.errorLogFile ?? ''}`, null, 'text', (text) => {
    for (const { error, count } of digest(`${text}`)) console.log('error:', error, ' cnt:', count);
  });
}

/** The most frequent first. */
export function digest(log: string): { error: string; count: number }[] {
  const counts = new Map<string, number>();
  for (const line of log.split('\n')) {
    const start = line.indexOf('-->TypeError:');
    if (start < 0) continue;
    const error = line.slice(start);
    counts.set(error, (counts.get(error) ?? 0) + 1);
  }
  const errors = [...counts].map(([error, count]) => ({ error, count }));
  return SimAPI.sortOn(errors, 'count', 1).reverse();
}

let hasShownVideo = false;

/** Tries whether the device plays videos over the game; the launch setting `sampleVideo` names one. */
export function showVideo(): void {
  if (hasShownVideo) return;
  hasShownVideo = true;
  host.playVideo(`${GameArgs.args.sampleVideo ?? ''}`);
}
