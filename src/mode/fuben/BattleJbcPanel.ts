/*
 * Shows the title, the wave and the losses of a battle and offers the way out of it. The battle
 * opens it through initilize, calls update while it runs and passes a new total to showLost after
 * a loss. The panel keeps no count of its own, so the battle stays the single source of these
 * numbers.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { place } from "../../engine/Place";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ModeText } from "../ModeText";
import type { Battle_Biaoche } from "./Battle_Biaoche";
import { BattleJbcUI } from "./BattleJbcUI";

/** The state of the cart raid: waves, the next one, carts lost. */
export class BattleJbcPanel extends ScenePanel<BattleJbcUI> {
    protected override readonly view = BattleJbcUI;

    constructor(private readonly battle: Pick<Battle_Biaoche, "wave" | "handleQuit">) {
        super(false);
    }

    initilize(title: string): void {
        this.show();
        this._ui.txtTitle.text = title;
    }

    override layout(): void {
        super.layout();
        place(this._ui, { right: 0, top: 0 });
        // Fills the label before the first loss, as showLost is otherwise called only when a cart
        // gets through.
        this.showLost(0);
    }

    update(): void {
        this._ui.seq.showWave(this.battle.wave);
    }

    showLost(count: number): void {
        this._ui.txtLost.text = Lang.load(ModeText.CARTS_MISSED, null, count);
    }

    override onPanel({ nameType }: PanelEvent<BattleJbcUI>): void {
        // The battle is left from the callback of the prompt, not by the touch itself.
        if (nameType === "btnOption") PromptFrame.instance.create(Lang.load(CommonText.ASK_LEAVE_BATTLE), () => this.battle.handleQuit());
    }
}
