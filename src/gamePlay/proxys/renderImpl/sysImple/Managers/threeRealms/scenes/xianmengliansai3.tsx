import { ThreeRealmsHonorCell } from '#classes';
import { place, RankingPanel, whole } from '#kit';

/** From the first races of a season to the last one. */
const steps = [
  [1, '三界初争', '每周六晚上，谁都能报名。前四名进百寨争锋。'],
  [3, '百寨争锋', '从第二周起，赢家对赢家。第四周的前八名去敲钟。'],
  [4, '群峰问路', '第四周的周日，没轮到敲钟的宗门再争一口气。'],
  [5, '雾心敲钟', '第四周的周日，站到最后的宗门敲响钟片。'],
] as const;

/** The guilds that stood first in the last final. */
export default (
  <RankingPanel title="三界荣誉" as={ThreeRealmsHonorCell}>
    <label height={40} size="name" bold textAlign="center" text="雾心敲钟 · 上一季三甲" />
    {steps.map(([fort, name, text]) => (
      <box height={112}>
        <picture skin="row" {...whole} />
        <picture skin={`ui/threeRealms/fort_${fort}.png`} {...place(14, 6, 100, 100)} />
        <label {...place(132, 14, 420, 38)} size="name" bold text={name} />
        <label {...place(132, 56, 540, 40)} size="second" tone="soft" text={text} />
      </box>
    ))}
  </RankingPanel>
);
