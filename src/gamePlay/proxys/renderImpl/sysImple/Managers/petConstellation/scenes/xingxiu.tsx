import { PetConsQualBox } from '#classes';
import { Button, FullList, place, Row, SubTabs, whole } from '#kit';
import { Constellation } from './_constellation';

export const qualityTabs = (dots: boolean) =>
  [
    { label: '全部', tag: '-1' },
    { label: '仙品', tag: '4' },
    { label: '灵品', tag: '3' },
    { label: '珍品', tag: '2' },
  ].map((tab, i) => ({ ...tab, hint: dots ? `imgTip${i}` : undefined }));

const group = (
  <PetConsQualBox width={678} height={240}>
    <label name="boxXingXiuName" {...place(0, 0, 678, 40)} size="name" bold />
    <list
      name="listXingXiuOne"
      cell={<Constellation mouseEnabled />}
      {...place(4, 48, 670, 160)}
      columns={5}
      gapX={36}
      gapY={14}
    />
  </PetConsQualBox>
);

/** All constellations by quality. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="paper">
    <box left={0} right={0} top={120} bottom={0} mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" gap={16} left={36} right={36} top={30} bottom={30}>
        <Row gap={12} height={72}>
          <box grow>
            <SubTabs var="tabBelong" width={520} items={qualityTabs(true)} />
          </box>
          <Button var="btnConsLib" kind="mist" small width={130} label="图鉴" />
        </Row>
        <FullList var="listXingXiu" cell={group} gapY={8} empty="还没有星宿" />
      </box>
    </box>
  </box>
);
