/*
 * Takes a tap on the forge button through its checks to the result. A recipe must be selected, its
 * grail not yet owned and nothing missing; a chance below 100 also needs the player's consent.
 * Then makeGrail does the work, the change of assets is announced, the game is saved, and only
 * after that the outcome is shown. The selected recipe and the chance live in the view and are
 * read from there at each step.
 */
import { CommonText } from "../../config/CommonText";
import type { Grail_Make_Infor_VO } from "../../config/goods/Grail_Make_Infor_VO";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { NeedVO } from "../../model/good/NeedVO";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { findShort, makeGrail } from "../../model/grail/grailSmith";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ANpcPage } from "../street/ANpcPage";
import { TownText } from "../TownText";
import { GrailMakeUI } from "./GrailMakeUI";

/** The forge for grails; the materials are used up even if it fails. */
export class GrailMakePanel extends ANpcPage<GrailMakeUI> {
    protected override readonly view = GrailMakeUI;

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_QUICK, this._ui.refreshInputs, this._ui);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent<GrailMakeUI>): void {
        const { info, chance } = this._ui;
        // isLack stands last because it shows a message: the tests before it keep that message
        // from coming up for another button, without a recipe or for a grail already owned.
        if (nameType !== "btnOK" || !info || GrailProxy.instance.isExist(info.id) || this.isLack(info)) return;
        // Only a chance of 100 or more skips the question; 99 still asks and names the chance.
        if (chance >= 100) void this.confirmOK();
        else
            PromptFrame.instance.create(Lang.load(CommonText.ASK_RISK, null, chance, Lang.load(TownText.MAKE_GRAIL)), this.confirmOK, this);
    }

    /** True when something is missing, after a message that names the first such material. */
    private isLack(recipe: Grail_Make_Infor_VO): boolean {
        // There are three outcomes: a NeedVO is reported by id and amount, anything else found is
        // reported by its name, and an empty result means that nothing is missing.
        const short = findShort(recipe);
        if (short instanceof NeedVO) EffectManager.addLackText(short.id, short.amount);
        else if (short) EffectManager.addPopText(Lang.load(TownText.GRAILS_MISSING, Ink.accent, short.name));
        return !!short;
    }

    async confirmOK(): Promise<void> {
        // Read again here, as the player may have answered the prompt some time after the tap.
        const { info, chance, stoneItem } = this._ui;
        if (!info) return;
        const success = makeGrail(info, chance, stoneItem.price);
        // Only null ends here. false is a failed attempt, which still has to be announced, saved
        // and shown, so a plain falsy test would be wrong.
        if (success === null) return;
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        await StoreProxy.instance.saveAwait();
        // The rows are refreshed for the mark of owned grails, the right side for the materials
        // and the owned state. The message below uses the recipe taken before the save, so it
        // names the grail that was forged even if another has been selected since.
        this._ui.scroll.refresh(true);
        this._ui.refreshRight();
        const text = success ? Lang.load(TownText.GRAIL_MADE, Ink.good, info.grailInfo!.name) : Lang.load(TownText.GRAIL_FAILED);
        ConfirmFrame.instance.create(text, null, null, false, success ? "AUDIO_LEVELUP" : "AUDIO_FAIL");
        EffectManager.addScreenColor(success ? Ink.good : Ink.bad, 500);
    }
}
