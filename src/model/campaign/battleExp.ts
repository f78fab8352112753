import { Privilege } from "../../config/ids/Privilege";
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { LordProxy } from "../lord/LordProxy";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { VipProxy } from "../pay/VipProxy";

// Experience of a battle: a pair of the lord's and that of each hero. The VIP privilege `BATTLE_EXP` adds a percentage.

type Lesson = readonly snum[];

const percent = (): number => VipProxy.instance.getParam(Privilege.BATTLE_EXP);

/** The additional experience of that privilege. */
export const patronExp = (exp: number): number => Math.ceil((exp * percent()) / 100);

export const learn = (lesson: Lesson, heroes: readonly HeroGameVO[]): void => teach(lesson, heroes, exp => exp + patronExp(exp));

/** For several runs at once, rounded down. */
export const learnRuns = (lesson: Lesson, heroes: readonly HeroGameVO[], runs: number): void =>
    teach(lesson, heroes, exp => Math.floor((exp * runs * (100 + percent())) / 100));

function teach([lord, hero]: Lesson, heroes: readonly HeroGameVO[], worth: (exp: number) => number): void {
    LordProxy.instance.addExpWithTip(worth(lord.v));
    for (const one of heroes)
        if (one.addExp(worth(hero.v))) Notice.topText(Lang.load(ModelText.HERO_LEVEL_UP, null, one.roleInfo.name, one.level.v));
}
