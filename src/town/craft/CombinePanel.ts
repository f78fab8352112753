/*
 * Connects the crafting view with the model. Each button asks for a number of the selected recipe,
 * the whole stock only after a question, and a successful craft refreshes the view and announces
 * the goods made.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { craft } from "../../model/town/market";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ANpcPage } from "../street/ANpcPage";
import { TownText } from "../TownText";
import { CombineUI } from "./CombineUI";

/**
 * An upper limit, not an expected number; the materials decide how many are really made.
 */
const ALL = 99999;

/** The craftsman's service: makes goods of others. */
export class CombinePanel extends ANpcPage<CombineUI> {
    protected override readonly view = CombineUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent<CombineUI>): void {
        if (nameType === "btnOne") this.craft(1);
        else if (nameType === "btnFive") this.craft(5);
        else if (nameType === "btnAll") PromptFrame.instance.create(Lang.load(TownText.ASK_MAKE_ALL), () => this.craft(ALL), this);
    }

    /** Makes the given number, or as many as the materials allow. */
    private craft(limit: number): void {
        const { info } = this._ui;
        // This calls the imported `craft`, not the method. No recipe or a count of 0 ends here,
        // with neither a refresh nor a reward text.
        const count = info && craft(info, limit);
        if (!info || !count) return;
        this._ui.refresh();
        EffectManager.addRewardText(info.id, count);
    }
}
