import { Button, Caption, Choice, DrawButtons, place, Shine } from '#kit';
import { WishAltar } from '#scenes/_wishAltar';

/** The hero whom the bell is to bring stands on the altar. */
export default (
  <WishAltar
    art="ui/common/summonAltar.webp"
    artAt={place(-149, -521, 976, 1736)}
    foot={
      <box {...place(0, 48, 678, 204)} mouseThrough>
        <label {...place(30, 18, 150, 30)} size="second" text="今日鸣玉还可鸣" />
        <label var="ybTimesLab" {...place(182, 18, 60, 30)} bold tone="gilt" />
        <box {...place(470, 0, 190, 72)}>
          <Choice var="checkCrazy" label="百声连鸣" />
        </box>
        <box {...place(24, 64, 630, 126)} mouseThrough>
          <DrawButtons
            x={0}
            y={0}
            buttons={['btnOne', 'btnTen']}
            costs={['boxCost', 'boxCost1']}
            dots={['imgTipFree', 'imgTipUp']}
            words={['鸣一声', '鸣十声']}
          />
          <Button var="btnCrazy" x={330} y={46} width={300} label="连鸣" visible={false} />
        </box>
      </box>
    }
  >
    <Button var="btnGift" skin="btn-round" {...place(578, 92, 80, 80)}>
      <Shine />
      <picture skin="nav-bag" {...place(14, 12, 52, 52)} />
      <Caption {...place(-20, 76, 120, 28)} size="second" text="行囊" />
    </Button>
  </WishAltar>
);
