import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import type { LordVO } from "../../model/lord/LordVO";

/** The lord's heroes of these ids, each once; whom he no longer has is left out. */
export const heroesOf = (lord: LordVO, ids: readonly number[]): HeroGameVO[] =>
    [...new Set(ids)].map(id => lord.hero.getVO(id)).filter(hero => hero !== null);
