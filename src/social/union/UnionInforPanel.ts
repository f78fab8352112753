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

    protected fetch(): Promise<[log: string] | null> {
        return ask(new Union_Get_Log_Req());
    }

    protected fill(log: string): void {
        this._ui.showLog(log);
        this.refreshUnion();
    }

    refreshUnion(): void {
        this._ui.refreshUnion();
    }

    override onPanel({ nameType }: PanelEvent<UnionInforUI>): void {
        if (nameType === "btnDismiss") void this.windows.open("UnionDismissPanel");
        else if (nameType === "btnQuit") void this.windows.open("UnionQuitPanel");
        else if (nameType === "btnNotice") void this.windows.open("UnionNoticePanel", null, [this]);
        else if (UnionProxy.instance.own.members.length <= 1) EffectManager.addPopLang(UnionText.ALONE);
        else void this.windows.open("UnionCessionPanel", null, [this]);
    }

    override destroy(): void {
        this.windows.destroy();
        super.destroy();
    }
}
