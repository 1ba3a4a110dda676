import { IconBox } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';

/** What a tier gives once. */
export default (
  <Dialog title="首达奖励">
    <label var="labRankName" size="head" brush textAlign="center" />
    <list
      centred
      var="listPrevRwd"
      width={450}
      height={106}
      columns={4}
      gapX={14}
      cell={
        <IconBox width={106} height={106}>
          <ItemBox name="ctn" side={106} />
        </IconBox>
      }
    />
    <label size="second" tone="soft" textAlign="center" text="第一次到这里，战后便会送到手上。" />
    <Actions>
      <Button var="btnGet" label="知道了" />
    </Actions>
  </Dialog>
);
