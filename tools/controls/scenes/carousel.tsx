import { ClickPosReceiver, ClickPosSender, ClickSlidingPanel } from '#classes';
import type { Box, Label, Panel } from '#engine';
import { Card, FullPanel } from '#kit';
import type { ClickPos } from '#src/script/ClickPosReceiver';
import { ClickPosReceiver as Receiver } from '#src/script/ClickPosReceiver';
import { ClickSlidingPanel as Carousel } from '#src/script/ClickSlidingPanel';

const heroes = ['沧九', '沈霜弦', '黎烟', '江无舟', '菱歌', '韩堰', '杜鹿笙', '莫三弦'];

const left = <picture var="btnLeft" skin="btn-arrow" x={20} y={76} anchorX={0.5} anchorY={0.5} scaleX={-1} />;
const right = <picture var="btnRight" skin="btn-arrow" x={552} y={76} anchorX={0.5} anchorY={0.5} />;
const cover = <box var="boxTouch" x={110} y={0} width={420} height={220} />;

export default (
  <FullPanel title="轮播" coins={[]}>
    <Card title="拖动、点击或按箭头：ClickSlidingPanel">
      <box height={220}>
        <panel var="panelHero" x={110} y={0} width={420} height={220}>
          <ClickSlidingPanel
            _leftTarget={left}
            _rightTarget={right}
            _clickNode={cover}
            _isVertical={false}
            _cellSpace={10}
          />
          <box name="cell" x={0} y={10} width={150} height={200} anchorX={0.5} anchorY={0.5}>
            <picture skin="card-parchment" left={0} right={0} top={0} bottom={0} />
            <label name="name" left={0} right={0} centerY={0} size="head" brush textAlign="center" />
          </box>
        </panel>
        {cover}
        {left}
        {right}
      </box>
      <label var="labHero" tone="soft" textAlign="center" />
    </Card>
    <Card title="别的面板听见点击：ClickPosSender">
      <box height={120}>
        {['coin-gold', 'coin-jade', 'coin-exp'].map((skin, i) => (
          <picture name={skin} skin={`ui/kit/${skin}.png`} x={60 + i * 200} y={20} width={72} height={72} mouseEnabled>
            <ClickPosSender _eventName="showCoin" />
          </picture>
        ))}
      </box>
      <label var="labClick" tone="soft" textAlign="center" text="点一枚">
        <ClickPosReceiver _eventName="showCoin" />
      </label>
    </Card>
  </FullPanel>
);

interface View extends Box {
  panelHero: Panel;
  labHero: Label;
  labClick: Label;
}

export function run(view: View): void {
  const items = heroes.map((name) => ({ name }));
  view.panelHero.once('display', view, () => {
    view.panelHero.getComponent(Carousel<{ name: string }>)?.setData(
      items,
      (index, { name }) => {
        view.labHero.text = `选中第 ${index + 1} 位：${name}`;
      },
      { selectIndex: 2 },
    );
  });
  Object.assign(view.labClick.getComponent(Receiver)!, {
    onRecvClick({ x, y }: ClickPos): void {
      view.labClick.text = `点在舞台的 ${Math.round(x)}, ${Math.round(y)}`;
    },
  });
}
