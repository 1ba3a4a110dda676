import { posts } from '#art/backdrop/nationWar';
import { CityBox, ModelBox } from '#classes';
import { Button, ModeFoot, Overlay, place, whole } from '#kit';

/** A city from within: its guards, what it brings, and what to do there. */
export default (
  <Overlay ground="ink" decoration="无" mouseThrough={false}>
    <box var="boxMap" {...whole}>
      <picture var="imgMap" skin="ui/guozhan/warCourt.webp" {...place(0, 0, 1100, 1600)} mouseEnabled>
        {posts.map(([x, y], i) => (
          <CityBox var={`boxCity${i}`} {...place(x - 100, y - 90, 200, 110)} mouseEnabled>
            <box name="boxEff" {...place(100, 86, 1, 1)} scaleX={0.8} scaleY={0.3} />
            <box name="model" {...place(100, 86, 1, 1)} scaleX={0.6} scaleY={0.6}>
              <ModelBox />
            </box>
            <box name="bg" {...place(0, 60, 200, 40)} mouseThrough>
              <picture skin="pill" centerX={0} y={0} width={200} height={40} />
            </box>
            <label name="name" {...place(0, 62, 200, 36)} size="second" bold textAlign="center" />
          </CityBox>
        ))}
      </picture>
    </box>
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <picture skin="title-label" x={235} y={26} width={280} height={66}>
      <label var="labMainName" {...whole} size="title" brush ground="paper" textAlign="center" />
    </picture>
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Button var="btnRefresh" kind="mist" small x={588} y={24} width={140} label="刷新" />
    <box var="boxOcuppy" {...place(225, 98, 300, 36)} mouseThrough>
      <label {...place(0, 0, 130, 36)} size="second" outline="dark" textAlign="right" text="已占领" />
      <label var="labOccupyTime" {...place(140, 0, 150, 36)} bold tone="notice" outline="dark" />
    </box>
    <richText var="labDesc" {...place(125, 140, 500, 34)} color="#242424" size="second" textAlign="center" />
    <box var="boxHide" {...place(0, 190, 360, 390)}>
      <picture var="imgHideBg" skin="tip" {...whole} />
      <picture var="imgMainBg" {...place(16, 14, 130, 124)} />
      <label {...place(160, 24, 60, 30)} size="second" tone="soft" text="阵营" />
      <label var="labCamp" {...place(224, 24, 120, 30)} bold />
      <label {...place(160, 66, 60, 30)} size="second" tone="soft" text="守军" />
      <label var="labCount" {...place(224, 66, 120, 30)} bold />
      <label var="labRwd" {...place(22, 146, 120, 30)} size="second" tone="soft" text="每小时产出" />
      <richText var="htmlScore" {...place(22, 176, 316, 30)} size="second" />
      <richText var="htmlRwd" {...place(22, 206, 316, 30)} size="second" />
      <richText var="htmlAttr" {...place(22, 238, 316, 140)} size="second" wrap />
      <Button var="btnHide" skin="btn-arrow" {...place(318, 110, 40, 40)} scaleX={-1} />
    </box>
    <Button var="btnShop" kind="gold" small x={586} y={200} width={150} label="神秘商人" />
    <Button var="btnPrev" skin="btn-arrow" left={20} bottom={180} width={64} height={64} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" right={20} bottom={180} width={64} height={64} />
    <ModeFoot>
      <Button var="btnFormat" kind="neutral" {...place(20, 42, 220, 80)} label="布阵" />
      <Button var="btnMove" kind="gold" {...place(265, 42, 220, 80)} label="前往" />
      <Button var="btnAtk" {...place(510, 42, 220, 80)} label="进攻" />
    </ModeFoot>
  </Overlay>
);
