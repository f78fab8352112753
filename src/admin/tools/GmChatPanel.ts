import type { PanelEvent } from "../../core/PanelEvent";
import { escapeText } from "../../engine/markup";
import type { ChatData } from "../../model/chat/ChatData";
import { ask } from "../../net/ask";
import { Gm_Chat_Addblack_Req } from "../../net/req/gm/Gm_Chat_Addblack_Req";
import { Gm_Chat_Delblack_Req } from "../../net/req/gm/Gm_Chat_Delblack_Req";
import { Gm_Chat_Getall_Req } from "../../net/req/gm/Gm_Chat_Getall_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { emptyFields, readFields } from "../readFields";
import { AGmToolPanel } from "./AGmToolPanel";
import { GmChatUI } from "./GmChatUI";

/** By the numbers of the buttons. */
const LENGTHS = ["2小时", "1天", "3天", "7天", "30天"];

/** Watches the chat and mutes who spoils it. */
export class GmChatPanel extends AGmToolPanel<GmChatUI> {
    protected override readonly view = GmChatUI;
    private readonly lines = new Gm_Chat_Getall_Req();
    private readonly mute = new Gm_Chat_Addblack_Req();
    private readonly free = new Gm_Chat_Delblack_Req();

    protected override reset(): void {
        emptyFields(this._ui.txtUid);
        this._ui.scroll.dataList = [];
        void this.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<GmChatUI, ChatData>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnReset") void this.refresh();
        else if (nameType === "btnFree") void this.unmute();
        else this.askMute(data, Number(nameType.slice("btnBan".length)));
    }

    private async refresh(): Promise<void> {
        const answer = await ask(this.lines);
        if (!answer) return;
        this._ui.showLines(answer[0]);
        EffectManager.addPopText("聊天记录已刷新！", "AUDIO_STAR");
    }

    private askMute({ uid, nickname }: ChatData, index: number): void {
        PromptFrame.instance.create(`确定将${escapeText(nickname)}禁言${LENGTHS[index]}？`, async () => {
            if (await ask(this.mute, uid, index)) EffectManager.addPopText("已禁言!", "AUDIO_CONFIRM");
        });
    }

    private async unmute(): Promise<void> {
        const filled = readFields(this._ui.txtUid);
        if (!filled || !(await ask(this.free, Number(filled[0])))) return;
        emptyFields(this._ui.txtUid);
        EffectManager.addPopText("已解除禁言", "AUDIO_CONFIRM");
    }
}
