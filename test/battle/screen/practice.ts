import { CampManager } from "../../../src/battle/manager/CampManager";
import { PackManager } from "../../../src/battle/manager/PackManager";
import { SkillPutManager } from "../../../src/battle/manager/SkillPutManager";
import { PracticeBattle } from "../../../src/battle/practice/PracticeBattle";
import { PracticeSetup } from "../../../src/battle/practice/PracticeSetup";
import { BattleFivePanel } from "../../../src/battle/screen/BattleFivePanel";
import { seed } from "../../worlds/arena";

/** A fight with the game's own tables, in which heroes only use skills when the player taps them, with the bar for five heroes. */
export function openBar(fighters: string): { battle: PracticeBattle; bar: BattleFivePanel } {
    seed(1);
    const battle = new PracticeBattle(new PracticeSetup(fighters));
    battle.initilize();
    SkillPutManager.instance.initilize();
    const bar = new BattleFivePanel();
    bar.show();
    for (const hero of CampManager.instance.friendHero) {
        hero.skill.open_auto = false;
        bar.heroGroup.addHero(hero);
    }
    battle.screen.push(bar);
    return { battle, bar };
}

export function closeBar({ battle, bar }: ReturnType<typeof openBar>): void {
    bar.destroy();
    SkillPutManager.instance.clean();
    PackManager.instance.clean();
    battle.destroy();
}
