/*
 * Loads the log together with the current guild state and opens the windows for notice, handover,
 * quitting and dissolution. An answer counts only if the log arrived, the guild check succeeded
 * and the player still has a guild.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowSet } from "../../home/WindowSet";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_Get_Log_Req } from "../../net/req/union/Union_Get_Log_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { UnionHallChildPanel } from "./UnionHallChildPanel";
import { UnionInforUI } from "./UnionInforUI";
import { UnionText } from "./UnionText";

/** The first tab of the hall: the guild, its notice and what happened in it. */
export class UnionInforPanel extends UnionHallChildPanel<UnionInforUI, string> {
    protected override readonly view = UnionInforUI;
    private readonly windows = new WindowSet();

    /** With the guild as it is now: others change its notice and its ranks. */
    protected async fetch(): Promise<[log: string] | null> {
        const log = await ask(new Union_Get_Log_Req());
        // Here log is still the answer's array, so an empty log text counts as a success; the base
        // class unpacks it.
        return log && (await UnionProxy.instance.checkEnter()) && UnionProxy.instance.data ? log : null;
    }

    protected fill(log: string): void {
        this._ui.showLog(log);
        // Goes through the hall so that its frame is updated too; the hall then calls this tab's
        // refreshUnion, as the tab is already shown.
        this._parent.refreshUnion();
    }

    override refreshUnion(): void {
        this._ui.refreshUnion();
    }

    override onPanel({ nameType }: PanelEvent<UnionInforUI>): void {
        if (nameType === "btnDismiss") void this.windows.open("UnionDismissPanel");
        else if (nameType === "btnQuit") void this.windows.open("UnionQuitPanel");
        else if (nameType === "btnNotice") void this.windows.open("UnionNoticePanel", null, [this._parent]);
        else if (UnionProxy.instance.own.members.length <= 1) EffectManager.addPopLang(UnionText.ALONE);
        else void this.windows.open("UnionCessionPanel", null, [this._parent]);
    }

    override destroy(): void {
        this.windows.destroy();
        super.destroy();
    }
}
