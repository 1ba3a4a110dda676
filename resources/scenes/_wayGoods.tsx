import { HExpdGoodsCell } from '#classes';
import { Button, ItemBox, place, whole } from '#kit';

/** Something that somebody sells on the way. */
export const wayGoods = (
  <HExpdGoodsCell width={280} height={230}>
    <picture skin="row" {...whole} />
    <ItemBox name="imgBg" side={110} x={20} y={18} />
    <label name="labName" {...place(140, 16, 130, 60)} bold wrap />
    <picture name="imgDis" skin="badge" {...place(140, 90, 70, 34)}>
      <label name="labDis" {...whole} size="note" bold ground="ink" textAlign="center" />
    </picture>
    <picture name="imgSold" skin="check-on" {...place(52, 50, 48, 48)} visible={false} />
    <picture name="imgNOTBuy" skin="lock" {...place(226, 92, 36, 36)} visible={false} />
    <Button name="btnBuy" kind="gold" small {...place(65, 144, 150, 66)} label="">
      <hBox name="boxCost" centerX={0} centerY={0} height={34} space={6}>
        <picture name="imgCost" width={34} height={34} />
        <label name="labCost" height={34} bold color="#4B2E1D" />
      </hBox>
    </Button>
  </HExpdGoodsCell>
);
