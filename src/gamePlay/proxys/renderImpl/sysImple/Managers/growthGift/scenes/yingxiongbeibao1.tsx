import { HeroPicker } from '#kit';

export default <HeroPicker tabs="tabCamp" list="listHero" note="选定后会锁定这位英雄，不能更换。" />;
