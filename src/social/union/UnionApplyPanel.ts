/*
 * Lets the guild's deciders accept or refuse applicants. fetch asks the server for the list and
 * fill hands it to the view. A press in a row arrives in onPanel with its applicant, goes out as a
 * request, and removes the row once the server has agreed.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_Agreeapply_Req } from "../../net/req/union/Union_Agreeapply_Req";
import { Union_Get_Apply_Req } from "../../net/req/union/Union_Get_Apply_Req";
import { Union_Refuseapply_Req } from "../../net/req/union/Union_Refuseapply_Req";
import type { UnionApplyData } from "../../net/req/union/UnionApplyData";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { UnionApplyItem } from "./UnionApplyItem";
import { UnionApplyUI } from "./UnionApplyUI";
import { UnionHallChildPanel } from "./UnionHallChildPanel";
import { UnionText } from "./UnionText";

/** The third tab of the hall: who wants to join, for those who decide it. */
export class UnionApplyPanel extends UnionHallChildPanel<UnionApplyUI, UnionApplyData[]> {
    protected override readonly view = UnionApplyUI;

    protected fetch(): Promise<[UnionApplyData[]] | null> {
        return ask(new Union_Get_Apply_Req());
    }

    protected fill(applicants: UnionApplyData[]): void {
        this._ui.initilize(applicants);
    }

    /**
     * Events of the view and of its rows both come here; the applicant belongs to the row that was
     * pressed.
     */
    override onPanel({ nameType, data: applicant }: PanelEvent<UnionApplyUI | UnionApplyItem, UnionApplyData>): void {
        if (nameType === "btnAgree") void this.accept(applicant);
        else if (nameType === "btnRefuse") void this.refuse(applicant);
    }

    private async accept(applicant: UnionApplyData): Promise<void> {
        const { own, curInfo } = UnionProxy.instance;
        // Checked before asking: with room for 30, a guild of 30 gets the message and no request
        // is sent.
        if (own.members.length >= curInfo.amount) EffectManager.addPopLang(UnionText.MEMBERS_FULL);
        else if (await ask(new Union_Agreeapply_Req(), applicant.uid)) this.remove(applicant, "AUDIO_STAR");
    }

    private async refuse(applicant: UnionApplyData): Promise<void> {
        // Without an answer the row stays, so the player can try again.
        if (await ask(new Union_Refuseapply_Req(), applicant.uid)) this.remove(applicant, "AUDIO_CANCEL");
    }

    /**
     * Takes out the single row instead of fetching the whole list again.
     */
    private remove(applicant: UnionApplyData, sound: string): void {
        this._ui.remove(applicant);
        SoundManager.audio.play(sound);
    }
}
