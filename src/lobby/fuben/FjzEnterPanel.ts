/*
 * Opens the ambush window for the level its view has picked, keeps the energy figure current and
 * starts the battle when there is enough energy. The level is held by the view as `info`, and both
 * preparing and entering read it from there.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { FjzEnterUI } from "./FjzEnterUI";
import { FjzHelpPanel } from "./FjzHelpPanel";

/** The next level of the ambush. */
export class FjzEnterPanel extends WindowPanel<FjzEnterUI> {
    protected override readonly view = FjzEnterUI;
    private _help: FjzHelpPanel | null = null;

    constructor() {
        super();
        this.sound_show = null;
    }

    override layout(): void {
        super.layout();
        // Needs the view, so it follows `super.layout()`. The view is passed along because
        // `showEnergy` reads its own fields through `this`.
        this.listen(EventName.REFRESH_ASSET, this._ui.showEnergy, this._ui);
    }

    override show(): void {
        super.show();
        SceneManager.instance.prepareBattle(Location.FJZ, this._ui.info);
    }

    override onPanel({ nameType }: PanelEvent<FjzEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnHelp") {
            // Built on the first request and reused after that; `destroy` skips it if help was
            // never opened.
            this._help ??= new FjzHelpPanel();
            this._help.show();
        } else if (nameType === "btnEnter") this.handleEnter();
    }

    private handleEnter(): void {
        const { info } = this._ui;
        const { needEnergy } = FubenProxy.instance.getVO(Dungeon.FJZ);
        // Energy is only checked here. Using it is left to the callback given to `enterBattle`, so
        // a refused attempt costs nothing.
        if (!LordProxy.instance.hasEnergy(needEnergy)) return;
        void SceneManager.instance.enterBattle(Location.FJZ, info, () => LordProxy.instance.checkEnergyUse(needEnergy));
    }

    override destroy(): void {
        super.destroy();
        this._help?.destroy();
    }
}
