import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { enterBattle } from "./enterBattle";
import { FjzEnterUI } from "./FjzEnterUI";
import { FjzHelpPanel } from "./FjzHelpPanel";

const BATTLE = 102;

/** The next level of the ambush. */
export class FjzEnterPanel extends TweenPanel {
    private _ui!: FjzEnterUI;
    private _help: FjzHelpPanel | null = null;

    constructor() {
        super();
        this.sound_show = null;
    }

    override layout(): void {
        super.layout();
        this._ui = new FjzEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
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
