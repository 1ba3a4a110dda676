import { YYHeroCell } from '#classes';
import { Dialog, FullList, ItemBox, SubTabs } from '#kit';

const hero = (
  <YYHeroCell width={108} height={142} mouseEnabled>
    <ItemBox name="ctn" side={108} />
    <picture name="lock" skin="lock" left={4} top={34} width={30} height={30} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </YYHeroCell>
);

/** Heroes that can be changed. */
export default (
  <Dialog grows title="选择英雄">
    <SubTabs var="tabType" items={['全部', '魔族', '神族']} />
    <box flow="column" width={470} height={438}>
      <FullList
        empty="没有五星的魔族或神族英雄"
        emptyVar="imgNull"
        var="listBag"
        cell={hero}
        columns={4}
        selectEnabled
      />
    </box>
  </Dialog>
);
