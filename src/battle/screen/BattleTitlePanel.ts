import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { place } from "../../engine/Place";
import type { ABattle } from "../ABattle";
import { BattlePausePanel } from "./BattlePausePanel";
import { BattleTitleUI } from "./BattleTitleUI";

/** The title of a battle, or what its mode counts, with the button that pauses it. */
export class BattleTitlePanel extends ScenePanel<BattleTitleUI> {
    protected override readonly view = BattleTitleUI;
    private readonly pause: BattlePausePanel;

    /** `func` takes the place of the pause dialog. */
    constructor(
        battle: ABattle,
        private func: (() => void) | null = null,
        private readonly owner: unknown = null,
    ) {
        super(false);
        this.pause = new BattlePausePanel(battle);
    }

    initilize(title: string): void {
        this.show();
        this.changeTitle(title);
    }

    changeTitle(text: string): void {
        this._ui.txtTitle.text = text;
    }

    /** Shows or hides the pause button. */
    showButton(on: boolean): void {
        this._ui.btnOption.visible = on;
    }

    override layout(): void {
        super.layout();
        place(this._ui, { right: 0, top: 0 });
    }

    override onPanel({ nameType }: PanelEvent<BattleTitleUI>): void {
        if (nameType !== "btnOption") return;
        if (this.func) this.func.call(this.owner);
        else this.pause.show();
    }

    override destroy(): void {
        super.destroy();
        this.pause.destroy();
        this.func = null;
    }
}
