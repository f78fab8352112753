import { Privilege } from "../../config/ids/Privilege";
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { LordProxy } from "../lord/LordProxy";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { VipProxy } from "../pay/VipProxy";

// What a battle teaches: a pair of the lord's experience and that of each of his heroes; patrons learn more.

type Lesson = readonly snum[];

const percent = (): number => VipProxy.instance.getParam(Privilege.BATTLE_EXP);

/** What patrons get on top of this experience. */
export const patronExp = (exp: number): number => Math.ceil((exp * percent()) / 100);

export const learn = (lesson: Lesson, heroes: readonly HeroGameVO[]): void => teach(lesson, heroes, exp => exp + patronExp(exp));

/** Many runs at once, where the patron's share is rounded down. */
export const learnRuns = (lesson: Lesson, heroes: readonly HeroGameVO[], runs: number): void =>
    teach(lesson, heroes, exp => Math.floor((exp * runs * (100 + percent())) / 100));

function teach([lord, hero]: Lesson, heroes: readonly HeroGameVO[], worth: (exp: number) => number): void {
    LordProxy.instance.addExpWithTip(worth(lord.v));
    for (const one of heroes)
        if (one.addExp(worth(hero.v))) Notice.topText(Lang.load(ModelText.HERO_LEVEL_UP, null, one.roleInfo.name, one.level.v));
}
