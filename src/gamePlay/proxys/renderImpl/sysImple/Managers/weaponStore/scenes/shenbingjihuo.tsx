import { Arrives } from '#classes';
import { Button, Glory, Overlay, Ribbon } from '#kit';
import { Weapon } from './_weapon';

/** A weapon is whole again. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <box name="boxAll" centerX={0} centerY={0} width={750} height={800} mouseThrough>
      <picture var="imgBg" skin="band" left={0} right={0} top={60} height={560} />
      <Glory of="night" y={62} />
      <Ribbon text="神兵入阁" top={0} />
      <box centerX={0} top={160} width={230} height={266}>
        <Arrives />
        <Weapon var="boxShenbing" side={230} x={0} y={0} />
      </box>
      <label
        var="labName"
        left={0}
        right={0}
        top={486}
        height={56}
        size="title"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />
      <label
        var="htmlDesc"
        left={0}
        right={0}
        top={548}
        height={34}
        tone="gain"
        outline="dark"
        textAlign="center"
        text="全体英雄都更强了"
      />
      <Button var="btnConfirm" label="确定" centerX={0} top={660} />
    </box>
  </Overlay>
);
