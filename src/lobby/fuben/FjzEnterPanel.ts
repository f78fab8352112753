import type { PanelEvent } from "../../core/PanelEvent";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { AEnterPanel } from "./AEnterPanel";
import { enterBattle } from "./enterBattle";
import { FjzEnterUI } from "./FjzEnterUI";
import { FjzHelpPanel } from "./FjzHelpPanel";

const BATTLE = 102;

/** The next level of the ambush. */
export class FjzEnterPanel extends AEnterPanel<FjzEnterUI> {
    protected readonly view = FjzEnterUI;
    private _help: FjzHelpPanel | null = null;

    constructor() {
        super();
        this.sound_show = null;
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnHelp") {
            this._help ??= new FjzHelpPanel();
            this._help.show();
        } else if (nameType === "btnEnter") this.handleEnter();
    }

    private handleEnter(): void {
        const { info } = this._ui;
        const { needEnergy } = FubenProxy.instance.getVO(4);
        if (LordProxy.instance.checkEnergyUse(needEnergy)) void enterBattle(BATTLE, info);
    }

    override destroy(): void {
        super.destroy();
        this._help?.destroy();
    }
}
