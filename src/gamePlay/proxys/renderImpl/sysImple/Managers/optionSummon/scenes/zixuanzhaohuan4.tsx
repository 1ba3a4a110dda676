import { HeroPicker } from '#kit';

export default <HeroPicker tabs="tabType" list="listFmt" note="鸣钟满次，必定等到这位英雄。" />;
