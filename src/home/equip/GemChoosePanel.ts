/*
 * Opens a list of the gems it is given and hands the id of the chosen one to a callback, run with
 * owner as its this.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import type { GoodVO } from "../../model/good/GoodVO";
import { GemChooseUI } from "./GemChooseUI";

/** Lets the player choose one of his gems. */
export class GemChoosePanel extends CenterPanel<GemChooseUI> {
    protected override readonly view = GemChooseUI;

    constructor(
        private readonly callback: (gemID: number) => void,
        private readonly owner: unknown,
    ) {
        super();
        this.open_mask_touch = true;
        this.sound_show = "AUDIO_CLICK";
    }

    /**
     * The caller settles which gems fit, since they go to the view unfiltered.
     */
    initilize(gems: GoodVO[]): void {
        this.show();
        this._ui.initilize(gems);
    }

    override onPanel({ nameType }: PanelEvent<GemChooseUI>): void {
        const gem = this._ui.selectGem;
        // A btnOK event without a selected gem is ignored and leaves the panel open.
        if (nameType !== "btnOK" || !gem) return;
        this.callback.call(this.owner, gem.baseInfo.id);
        this.close();
    }
}
