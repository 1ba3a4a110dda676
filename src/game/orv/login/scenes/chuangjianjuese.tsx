import { Button } from '#kit';
import { Backdrop } from './_backdrop';

const Look = ({ index, picture, x }: { index: number; picture: `icon/${string}`; x: number }) => (
  <button name={`item${index}`} skin="card" x={x} y={0} width={310} height={434}>
    <picture name="selectBox" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
    <picture skin={picture} x={12} y={14} width={286} height={406} />
  </button>
);

/** The new player's look and name. */
export default (
  <box width={750} height={1334} top={0} bottom={0} ground="ink">
    {/* Until the picture has come, the bar of loading would show through. */}
    <label left={0} right={0} top={0} bottom={0} bgColor="#101425" />
    <Backdrop />
    {/* As high as that of loading, which lies behind and darkens both sides of wide windows. */}
    <picture skin="shade-foot" left={0} right={0} bottom={0} height={420} />
    <box left={0} right={0} centerY={0} height={1000}>
      <label x={0} y={40} width={750} height={90} brush size="ribbon" textAlign="center" outline="dark" text="你是谁" />
      <label
        x={0}
        y={140}
        width={750}
        size="name"
        textAlign="center"
        outline="dark"
        text="雾泽的钟声，等着新的守钟人"
      />
      <picture skin="card-dark" x={22} y={192} width={706} height={490} />
      <tabBar var="tabSex" x={50} y={220} width={650} height={434} selectedIndex={0}>
        <Look index={0} picture="icon/card_9001.webp" x={0} />
        <Look index={1} picture="icon/card_9002.webp" x={340} />
      </tabBar>
      <textInput
        var="txtName"
        skin="field-dark"
        x={155}
        y={700}
        width={440}
        height={72}
        size="name"
        textAlign="center"
        maxChars={12}
        prompt="请输入名字"
      />
      <Button var="btnRandom" kind="neutral" small x={610} y={700} width={110} label="随机" />
      <Button var="btnCreate" kind="gold" x={215} y={820} width={320} height={90} labelSize="head" label="进入雾泽" />
    </box>
  </box>
);
