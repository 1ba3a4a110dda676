import { TabNav } from '#classes';
import { Button, PassPanel, RedDot } from '#kit';
import { stage, tones } from '#kit/style';

/** Where the arrows stand; five tabs fit between them. */
const SIDE = 50;
const WIDTH = stage.width - 2 * SIDE;
const TAB = WIDTH / 5;
const colours = `${tones.ink.soft},${tones.ink.soft},${tones.paper.normal}`;
const labels = ['日课', '征战', '英雄', '登梯', '自选', '霸主', '霓裳', '限时', '听潮'];

/** A pass with a panel of its own covers everything but the tabs. */
const place = (name: string) => <box var={name} left={0} right={0} top={0} bottom={96} mouseThrough />;

export default (
  <PassPanel
    list="listTask"
    more={
      <box x={0} y={452} width={stage.width} height={100} mouseThrough>
        <Button var="btnBuy" skin="btn-plus" x={176} y={30} width={52} height={52} />
        <Button var="btnGo" kind="mist" small x={548} y={14} width={166} label="" />
      </box>
    }
    tabs={
      <box left={0} right={0} top={0} bottom={0} mouseThrough>
        <panel var="x_panel" left={SIDE} width={WIDTH} bottom={18} height={96} scroll="horizontal">
          <TabNav var="tabReward" x={0} y={0} width={WIDTH} height={96}>
            {labels.map((label, i) => (
              <button
                name={`item${i}`}
                skin="tab"
                x={i * TAB}
                width={TAB}
                height={96}
                label={label}
                labelColors={colours}
                visible={false}
              >
                <RedDot name="tip" right={8} top={22} />
              </button>
            ))}
          </TabNav>
        </panel>
        <picture
          var="imgLeft"
          skin="btn-arrow"
          x={3}
          bottom={32}
          width={44}
          height={44}
          rotation={180}
          anchorX={0.5}
          anchorY={0.5}
        />
        <picture var="imgRight" skin="btn-arrow" right={3} bottom={32} width={44} height={44} />
        <picture var="imgTipLeft" skin="red-dot" left={2} bottom={64} />
        <picture var="imgTipRight" skin="red-dot" right={2} bottom={64} />
      </box>
    }
  >
    {['boxContent', 'boxOpRwd', 'boxFashionRwd', 'boxTimezl', 'boxTimezl1'].map(place)}
  </PassPanel>
);
