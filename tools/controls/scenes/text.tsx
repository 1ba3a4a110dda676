import type { Label, RichText } from '#engine';
import { Card, FullPanel, Row } from '#kit';

const words =
  '云海之上，<span style="color:#E37B00;bold:true">玄灵阁</span>的钟声每百年响一次。' +
  '<br/>点<span href="gate" style="color:#1C8A6A">山门</span>或<span href="lake" style="color:#1C8A6A">镜湖</span>前往。';

export default (
  <FullPanel title="文字" coins={[]}>
    <Card title="大小">
      <Row justify="between">
        <label size="note" text="注释" />
        <label size="second" text="次要" />
        <label size="body" text="正文" />
        <label size="name" bold text="名称" />
        <label size="head" bold text="标题" />
        <label size="title" brush text="书法" width={90} />
      </Row>
    </Card>
    <Card title="颜色">
      <Row justify="between">
        <label text="普通" />
        <label tone="soft" text="柔和" />
        <label tone="notice" bold text="注意" />
        <label tone="gain" text="增加" />
        <label tone="lack" text="不足" />
        <label tone="off" text="已过" />
      </Row>
    </Card>
    <Card title="换行">
      <label wrap text="大道五十，天衍四十九，人遁其一。文字到了边缘自动换行，标点不会出现在行首。" height={62} />
    </Card>
    <Card title="富文本">
      <richText wrap var="rich" text={words} height={90} />
      <label var="labLink" tone="soft" text="还没有点链接" />
    </Card>
    <Card title="描边和渐变">
      <Row gap={40}>
        <label size="big" bold ground="ink" outline="jade" text="12345" />
        <label var="labGold" size="big" brush text="恭喜获得" width={240} />
      </Row>
    </Card>
  </FullPanel>
);

export function run(view: { rich: RichText; labLink: Label; labGold: Label }): void {
  view.rich.on('link', view, (target) => {
    view.labLink.text = `链接：${target}`;
  });
  view.labGold.setGradient({ start: [0, 0], end: [0, 1], colors: ['#E8A33D', '#8A4B12'] });
}
