import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { enterBattle } from "./enterBattle";
import { JxtEnterUI } from "./JxtEnterUI";

const BATTLE = 106;
const HONOR = 311;

/** The mirror: which of his heroes does the player want to meet? */
export class JxtEnterPanel extends TweenPanel {
    private _ui!: JxtEnterUI;

    override layout(): void {
        super.layout();
        this._ui = new JxtEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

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
