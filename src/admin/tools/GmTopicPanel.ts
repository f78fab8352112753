import type { PanelEvent } from "../../core/PanelEvent";
import { ask } from "../../net/ask";
import { Gm_Topic_Req } from "../../net/req/gm/Gm_Topic_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { emptyFields, readFields } from "../readFields";
import { AGmToolPanel } from "./AGmToolPanel";
import { GmTopicUI } from "./GmTopicUI";

/** Sets what everybody talks about in the chat. */
export class GmTopicPanel extends AGmToolPanel<GmTopicUI> {
    protected override readonly view = GmTopicUI;
    private readonly request = new Gm_Topic_Req();

    protected override reset(): void {
        emptyFields(this._ui.txt);
    }

    override onPanel({ nameType }: PanelEvent<GmTopicUI>): void {
        if (nameType === "btnClose") this.close();
        else void this.publish();
    }

    private async publish(): Promise<void> {
        const filled = readFields(this._ui.txt);
        if (!filled || !(await ask(this.request, ...filled))) return;
        this.reset();
        EffectManager.addPopText("话题发布成功！", "AUDIO_STAR");
    }
}
