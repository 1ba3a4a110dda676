import { DrawButtons, place } from '#kit';
import { WishAltar } from '#scenes/_wishAltar';

/** The gate is open for the hero who was asked to come. */
export default (
  <WishAltar
    art="ui/arrival/arrivalGate.webp"
    artAt={place(0, 0, 678, 1060)}
    foot={
      <box {...place(0, 48, 678, 204)} mouseThrough>
        <label
          var="labNextFree"
          {...place(24, 30, 630, 28)}
          size="second"
          color="#EDEEF0"
          outline="dark"
          textAlign="center"
        />
        <DrawButtons
          x={24}
          y={64}
          buttons={['btnOne', 'btnTen']}
          costs={['boxCost1', 'boxCost10']}
          dots={['imgTipFree', 'imgTipUp']}
          words={['敲一次门', '敲十次门']}
        />
      </box>
    }
  />
);
