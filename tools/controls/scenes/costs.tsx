import { CostHtmlSingle, Flipper } from '#classes';
import type { Box, Button as ButtonControl } from '#engine';
import { Actions, Button, Card, Cost, FullPanel, Row } from '#kit';
import { CoinIcon } from '#src/script/CoinIcon';
import type { CostHtml } from '#src/script/CostHtml';
import type { CostHtmlSingle as Single } from '#src/script/CostHtmlSingle';
import { CostShow } from '#src/script/costMarkup';
import { gain } from '../loadPlayer';

export default (
  <FullPanel title="拥有与花费" coins={['gold', 'jade']}>
    <Card title="CostHtml">
      <Row height={50}>
        <Cost var="costGold" x={0} y={0} free />
        <Cost var="costJade" x={320} y={0} free />
      </Row>
      <Row height={60}>
        <Cost var="costTwo" two x={0} y={0} free />
        <Cost var="costFramed" framed x={420} y={0} free />
      </Row>
    </Card>
    <Card title="CostHtmlSingle">
      <Row height={30} ground="ink">
        {[0, 1, 2].map((i) => (
          <CostHtmlSingle var={`single${i}`} x={i * 200} y={0} free _color1="#147558" _wordColor="#242424" />
        ))}
      </Row>
    </Card>
    <Card title="Flipper">
      {[true, false].map((isloop) => (
        <Flipper var={isloop ? 'flipLoop' : 'flipEnds'} height={72} isloop={isloop}>
          <Button name="btnPre" skin="btn-minus" x={120} y={4} />
          <label name="labTxt" x={200} y={20} width={240} height={30} textAlign="center" />
          <Button name="btnNext" skin="btn-plus" x={460} y={4} />
        </Flipper>
      ))}
    </Card>
    <Actions>
      <Button var="btnGold" kind="neutral" label="得到灵贝" />
      <Button var="btnJade" label="得到鸣玉" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  costGold: CostHtml;
  costJade: CostHtml;
  costTwo: CostHtml;
  costFramed: CostHtml;
  single0: Single;
  single1: Single;
  single2: Single;
  flipLoop: { setSelections(texts: readonly string[]): void; selectedIndex: number };
  flipEnds: View['flipLoop'];
  btnGold: ButtonControl;
  btnJade: ButtonControl;
}

/** Costs of items and currencies follow what the player has. */
export function run(view: View): void {
  view.costGold.setItem({ type: 1, value: 20_000 });
  view.costJade.setItem({ dwBaseId: 701002, dwCount: 30 });
  view.costFramed.setItem({ dwBaseId: 701002, dwCount: 60 });
  const { costTwo } = view;
  costTwo.Icon!.coinType = 1;
  costTwo.getChildByName('icon1')!.getComponent(CoinIcon)!.coinType = 2;
  costTwo.setCost(500, 1000, { second: { have: 45, cost: 60 } });
  view.single0.setCost(3, 2);
  view.single1.setCost(1, 2);
  view.single2.setCost(3, 2, { show: CostShow.NEED });
  for (const flipper of [view.flipLoop, view.flipEnds]) flipper.setSelections(['简单', '普通', '困难']);
  view.flipEnds.selectedIndex = 2;
  view.btnGold.on('click', view, () => gain(1, 5000));
  view.btnJade.on('click', view, () => gain(2, 10));
}
