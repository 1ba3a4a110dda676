import type { Button as ButtonControl, Label, Panel } from '#engine';
import { Ease, Tween } from '#engine';
import { Actions, Button, Card, FullPanel, Row } from '#kit';

const skins = ['camp-0', 'job-war', 'camp-1', 'job-mage', 'camp-2', 'job-priest', 'camp-3', 'job-tank'] as const;
const places = Array.from({ length: 96 }, (_, i) => ({ x: 30 + (i % 8) * 150, y: 30 + Math.floor(i / 8) * 130 }));

export default (
  <FullPanel title="滚动布局" coins={[]}>
    <Card title="自动排列">
      <Row>
        <hBox var="row" space={10}>
          <picture skin="coin-gold" width={36} height={36} />
          <label var="labGold" size="name" bold text="100" height={36} />
          <picture skin="coin-jade" width={36} height={36} />
          <label size="name" bold text="2500" height={36} />
        </hBox>
      </Row>
    </Card>
    <Card title="两个方向" grow>
      <panel var="panel" scroll="both" grow>
        {places.map((place, i) => (
          <picture skin={skins[(i * 5) % 8]} {...place} />
        ))}
      </panel>
    </Card>
    <Actions>
      <Button var="btnMore" kind="neutral" label="金币翻倍" />
      <Button var="btnEnd" label="到右下角" />
    </Actions>
  </FullPanel>
);

interface View {
  labGold: Label;
  panel: Panel;
  btnMore: ButtonControl;
  btnEnd: ButtonControl;
}

/** The row makes room for a longer number; a scroll bar's value can be tweened. */
export function run({ labGold, panel, btnMore, btnEnd }: View): void {
  btnMore.on('click', panel, () => {
    labGold.text = `${Number(labGold.text) * 2}`;
  });
  btnEnd.on('click', panel, () => {
    for (const bar of [panel.hScrollBar, panel.vScrollBar])
      Tween.to(bar, { value: bar.max }, 600, { ease: Ease.cubicInOut });
  });
}
