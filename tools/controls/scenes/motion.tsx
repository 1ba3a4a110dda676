import { UIStateComp } from '#classes';
import type { Box, Button as ButtonControl, Label, Picture, Sprite } from '#engine';
import { Actions, Button, Card, FullPanel } from '#kit';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { YYBling } from '#src/game/orv/render/sysTools/utils/YYBling';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';

export default (
  <FullPanel title="动作" coins={[]}>
    <Card title="循环和闪烁：YYTween、YYBling">
      <box height={110}>
        <picture var="imgBob" skin="arrow-down" x={80} y={20} />
        <picture var="imgTurn" skin="burst" x={265} y={0} width={110} height={110} anchorX={0.5} anchorY={0.5} />
        <picture var="imgBlink" skin="lamp-hot" x={520} y={20} />
      </box>
    </Card>
    <Card title="点一下：抖动、旋转、省略号、飞行、手指">
      <box height={230}>
        <picture var="imgShake" skin="chest" x={60} y={10} width={100} height={100} mouseEnabled />
        <picture var="imgSpin" skin="btn-arrow" x={284} y={20} anchorX={0.5} anchorY={0.5} mouseEnabled />
        <picture var="imgCoin" skin="coin-gold" x={480} y={30} width={60} height={60} mouseEnabled />
        <label var="labWait" x={60} y={160} width={200} text="加载中" mouseEnabled />
        <Button var="btnGoal" small kind="gold" label="得到" x={440} y={150} width={140} />
      </box>
    </Card>
    <Card title="状态：UIStateComp">
      <box var="boxState" height={120}>
        <picture var="imgState" skin="camp-1" x={0} y={20} width={80} height={80}>
          <UIStateComp name="middle" CenterX={0} CenterY={0} Skin="ui/kit/camp-2.png" />
          <UIStateComp name="end" Right={0} Bottom={0} Width={110} Height={110} Skin="ui/kit/camp-3.png" />
        </picture>
      </box>
    </Card>
    <Actions>
      <Button var="btnHand" kind="neutral" label="指给我看" />
      <Button var="btnState" label="换个状态" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  imgBob: Picture;
  imgTurn: Picture;
  imgBlink: Picture;
  imgShake: Sprite;
  imgSpin: Sprite;
  imgCoin: Sprite;
  labWait: Label;
  btnGoal: ButtonControl;
  imgState: Sprite;
  btnHand: ButtonControl;
  btnState: ButtonControl;
}

const states = ['middle', 'end', ''];

export function run(view: View): void {
  const { imgBob, imgTurn, imgBlink, imgShake, imgSpin, imgCoin, labWait, btnGoal } = view;
  YYTween.to(imgBob, { y: imgBob.y + 20 }, 600);
  YYTween.to(imgTurn, { rotation: 360 }, 4000, undefined, undefined, true, 0, true);
  YYBling.register(imgBlink);
  imgShake.on('click', view, () => UITools.shake(imgShake));
  imgSpin.on('click', view, () => UITools.spin(imgSpin, { targetRotation: 90, pause: true }));
  labWait.on('click', view, () => UITools.startEllipsis(labWait, '加载中', { field: 'text' }));
  imgCoin.on('click', view, () => {
    const { x, y } = imgCoin;
    UITools.flyUI(imgCoin, btnGoal, {
      duration: 600,
      endOffsetX: 40,
      onCompleted: () => {
        Object.assign(imgCoin, { x, y });
        UITools.btn2contract(btnGoal, 1.1, 1.1, 50, btnGoal, 2);
      },
    });
  });
  view.btnHand.on('click', view, () => UITools.addGuideHand(view.btnState));
  let state = 0;
  view.btnState.on('click', view, () => UITools.showState(view.imgState, states[state++ % states.length]));
}
