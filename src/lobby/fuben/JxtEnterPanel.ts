import type { PanelEvent } from "../../core/PanelEvent";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AEnterPanel } from "./AEnterPanel";
import { enterBattle } from "./enterBattle";
import { JxtEnterUI } from "./JxtEnterUI";

const BATTLE = 106;
const HONOR = 311;

/** The mirror: which of his heroes does the player want to meet? */
export class JxtEnterPanel extends AEnterPanel<JxtEnterUI> {
    protected readonly view = JxtEnterUI;

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
    }

    private handleEnter(): void {
        const dungeon = FubenProxy.instance.getVO(8);
        const { curHero } = this._ui;
        if (!curHero) return;
        if (dungeon.leftEnterNum <= 0) {
            EffectManager.addPopLang(137);
            return;
        }
        void enterBattle(BATTLE, curHero, () => {
            dungeon.curNum.add(1);
            HonorProxy.instance.addProcess(HONOR);
        });
    }
}
