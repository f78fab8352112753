import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { RankBrUI } from "./RankBrUI";
import { RankChildPanel } from "./RankChildPanel";
import type { RankPanel } from "./RankPanel";

/** The lords by the rating of their ten best. */
export class RankBrPanel extends RankChildPanel {
    constructor(window: RankPanel) {
        super(window, 1);
    }

    protected newUI(): RankBrUI {
        return new RankBrUI();
    }

    override get myNum(): number {
        return HeroProxy.instance.brTen.v;
    }

    protected override overSubmit(): void {
        this.submit(0, this.myNum, LordProxy.instance.vo.hero.sortList[0]);
    }
}
