/*
 * Leads from the stage's panel into its battle. initilize stores the stage, shows it and prepares
 * the battle ahead of time. A press on the button goes through enter, which checks the entries and
 * asks about a price if needed, and then through start, which reserves the stage, loads the battle
 * and takes the payment.
 */
import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import type { FarwarVO } from "../../model/union/FarwarVO";
import { ask } from "../../net/ask";
import { Farwar_Finish_Req } from "../../net/req/union/Farwar_Finish_Req";
import { Farwar_Start_Req } from "../../net/req/union/Farwar_Start_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { FarwarEnterUI } from "./FarwarEnterUI";
import { FarwarText } from "./FarwarText";

/** The way into a stage of the guild war. */
export class FarwarEnterPanel extends TweenPanel<FarwarEnterUI> {
    protected override readonly view = FarwarEnterUI;
    protected override readonly daily = true;
    private stage!: FarwarVO;

    initilize(stage: FarwarVO): void {
        // Set before show, which passes the stage to the layout.
        this.stage = stage;
        this.show();
        SceneManager.instance.prepareBattle(Location.FARWAR, stage);
    }

    override show(): void {
        super.show();
        this._ui.initilze(this.stage);
    }

    override onPanel({ nameType }: PanelEvent<FarwarEnterUI>): void {
        // Every button except btnClose counts as a wish to enter.
        if (nameType === "btnClose") this.close();
        else this.enter();
    }

    private enter(): void {
        const { mark } = this._ui;
        if (mark.isFinish) return;
        const price = DefineData.FARWAR_BUY_PRICE.v;
        // The first entry is free, as the count is still 0. After that the player has to agree to
        // the price before start runs.
        if (mark.cur.v) PromptFrame.instance.create(Lang.load(FarwarText.ASK_BUY_ENTRY, Ink.accent, price), () => void this.start(price));
        else void this.start(0);
    }

    /** Reserves the stage on the server, pays when the battle starts, and releases the stage if that could not be loaded. */
    private async start(price: number): Promise<void> {
        const { stage } = this;
        // Checked before the server is asked, so a player short of ingots does not reserve a
        // stage.
        if (GoodUtils.isLack(Good.INGOT, price)) return EffectManager.addLackText(Good.INGOT);
        if (!(await ask(new Farwar_Start_Req(), stage.baseInfo.id))) return;
        // Set by the callback when the battle begins, it tells after the await whether loading
        // succeeded.
        let begun = false;
        await SceneManager.instance.enterBattle(Location.FARWAR, stage, () => {
            begun = true;
            // Paid here and not earlier, so a failed load costs nothing. A free entry skips the
            // payment but is still counted by the mark.
            if (price) GoodProxy.instance.useItem(Good.INGOT, price, true);
            this._ui.mark.add();
        });
        if (!begun && this._active) new Farwar_Finish_Req().send(stage.baseInfo.id);
    }
}
