import { ThreeRealmsHonorCell } from '#classes';
import { RankingPanel } from '#kit';

/** The guilds that stood first in the last final. */
export default (
  <RankingPanel title="三界荣誉" as={ThreeRealmsHonorCell}>
    <label height={40} size="name" bold textAlign="center" text="雾心敲钟 · 上一季三甲" />
    <label
      height={90}
      tone="soft"
      textAlign="center"
      wrap
      text="每一季的最后一个周日，站到最后的宗门在雾心敲响钟片。名字留在这里，直到下一季。"
    />
  </RankingPanel>
);
