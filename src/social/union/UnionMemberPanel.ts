/*
 * Lists the guild's members and carries out promotions, demotions and kicks. A tap on a row's
 * button arrives in onPanel, which asks for confirmation; the matching method then sends the
 * request and changes the shared guild data only when the reply is truthy. Promotion and demotion
 * end in setRank, while a kick rebuilds the list.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { escapeText } from "../../engine/markup";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { UnionProxy } from "../../model/union/UnionProxy";
import { UnionRank } from "../../net/api/UnionRank";
import { ask } from "../../net/ask";
import { Union_Fire_Req } from "../../net/req/union/Union_Fire_Req";
import { Union_Get_Member_Req } from "../../net/req/union/Union_Get_Member_Req";
import { Union_Hire_Req } from "../../net/req/union/Union_Hire_Req";
import { Union_Kick_Req } from "../../net/req/union/Union_Kick_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { UnionHallChildPanel } from "./UnionHallChildPanel";
import type { UnionMemberItem } from "./UnionMemberItem";
import { UnionMemberUI } from "./UnionMemberUI";
import { UnionText } from "./UnionText";

/** The second tab of the hall: the members and their ranks. */
export class UnionMemberPanel extends UnionHallChildPanel<UnionMemberUI, unknown> {
    protected override readonly view = UnionMemberUI;

    protected fetch(): Promise<[unknown] | null> {
        return ask(new Union_Get_Member_Req());
    }

    /**
     * Takes nothing from the reply: the members are read from UnionProxy, which must be up to date
     * by now. The scroller is reset after it has its new data.
     */
    protected fill(): void {
        this.refreshUnion();
        this._ui.scroll.reset();
    }

    override refreshUnion(): void {
        this._ui.initilize(UnionProxy.instance.own.members);
    }

    override onPanel({ nameType, data: member }: PanelEvent<UnionMemberUI | UnionMemberItem, UnionMemberData>): void {
        // The methods are passed unbound, hence act.call(this, member). The nickname is free text
        // inside marked-up text, so it is escaped first.
        const confirm = (text: TextID, act: (member: UnionMemberData) => Promise<void>): void =>
            PromptFrame.instance.create(Lang.load(text, Ink.accent, escapeText(member.nickname)), () => void act.call(this, member));
        if (nameType === "btnHire") confirm(UnionText.ASK_HIRE_DEPUTY, this.hire);
        else if (nameType === "btnFire") confirm(UnionText.ASK_FIRE_DEPUTY, this.fire);
        else if (nameType === "btnKick") confirm(UnionText.ASK_KICK, this.kick);
    }

    private async hire(member: UnionMemberData): Promise<void> {
        // With all deputy posts taken a hint pops up and no request is sent.
        if (UnionProxy.instance.own.isMaxTwo) EffectManager.addPopLang(UnionText.DEPUTIES_FULL);
        else if (await ask(new Union_Hire_Req(), member.uid)) this.setRank(member, UnionRank.DEPUTY, "AUDIO_CONFIRM");
    }

    private async fire(member: UnionMemberData): Promise<void> {
        if (await ask(new Union_Fire_Req(), member.uid)) this.setRank(member, UnionRank.MEMBER, "AUDIO_CANCEL");
    }

    /**
     * Changes the member in place and redraws the rows without sorting again, so the row keeps its
     * position until the next refreshUnion.
     */
    private setRank(member: UnionMemberData, level: number, sound: string): void {
        member.level = level;
        this._ui.scroll.refresh();
        SoundManager.audio.play(sound);
    }

    private async kick(member: UnionMemberData): Promise<void> {
        if (!(await ask(new Union_Kick_Req(), member.uid))) return;
        // The member leaves the shared array first, since refreshUnion reads that same list again.
        ArrayUtils.remove(member, UnionProxy.instance.own.members);
        this.refreshUnion();
        SoundManager.audio.play("AUDIO_CANCEL");
    }
}
