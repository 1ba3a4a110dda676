import { CardGrid } from '#classes';
import { Button, CampTabs, ItemBox } from '#kit';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

const hero = (
  <CardGrid width={126} height={158}>
    <ItemBox name="ctn" side={126} />
    <picture name="selectBox" skin="cell-selected" x={-8} y={-8} width={142} height={142} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </CardGrid>
);

export default (
  <box width={740} height={890}>
    <picture skin="dialog" x={0} y={12} width={740} height={878} />
    <picture skin="title-label" centerX={0} top={0}>
      <label {...whole} size="title" brush textAlign="center" text="选择英雄" />
    </picture>
    <CampTabs var="tabCamp" x={52} y={104} width={636} />
    <list
      var="listHero"
      x={76}
      y={196}
      width={588}
      height={500}
      columns={4}
      gapX={28}
      gapY={14}
      scroll="vertical"
      selectEnabled
      cell={hero}
    />
    <label
      x={76}
      y={704}
      width={588}
      height={30}
      tone="soft"
      textAlign="center"
      text="选定后会锁定这位英雄，不能更换。"
    />
    <Button var="btnCancel" kind="neutral" x={126} y={744} label="取消" />
    <Button var="btnSure" x={394} y={744} label="选定" />
  </box>
);
