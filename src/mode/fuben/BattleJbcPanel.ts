import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { place } from "../../engine/Place";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { Battle_Biaoche } from "./Battle_Biaoche";
import { BattleJbcUI } from "./BattleJbcUI";

/** The state of the cart raid: waves, the next one, carts lost. */
export class BattleJbcPanel extends BasePanel {
    private _ui!: BattleJbcUI;

    constructor(private readonly battle: Pick<Battle_Biaoche, "wave" | "handleQuit">) {
        super(false);
    }

    initilize(title: string): void {
        this.show();
        this._ui.txtTitle.text = title;
    }

    override layout(): void {
        super.layout();
        this._ui = new BattleJbcUI();
        this.add(this._ui, Layers.frameLayer);
        place(this._ui, { right: 0, top: 0 });
        this.showLost(0);
    }

    update(): void {
        this._ui.seq.showWave(this.battle.wave);
    }

    showLost(count: number): void {
        this._ui.txtLost.text = Lang.load(802, null, count);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnOption") PromptFrame.instance.create(Lang.load(141), () => this.battle.handleQuit());
    }
}
