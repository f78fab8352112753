import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { Notice } from "../../model/notify";
import { ask } from "../../net/ask";
import { Gm_Copy_Req } from "../../net/req/gm/Gm_Copy_Req";
import { emptyFields, readFields, WORD, wholeOf } from "../readFields";
import { AGmToolPanel } from "./AGmToolPanel";
import { GmCopyUI } from "./GmCopyUI";

/** Copies a save to another account. */
export class GmCopyPanel extends AGmToolPanel<GmCopyUI> {
    protected override readonly view = GmCopyUI;
    private readonly request = new Gm_Copy_Req();

    protected override reset(): void {
        emptyFields(...this._ui.fields);
    }

    override onPanel({ nameType }: PanelEvent<GmCopyUI>): void {
        if (nameType === "btnClose") this.close();
        else void this.copy();
    }

    private async copy(): Promise<void> {
        const filled = readFields(...this._ui.fields);
        if (!filled || filled[1] === filled[3]) return;
        const [fromSid, fromUid, toSid, toUid] = filled.map(wholeOf);
        if (!(await ask(this.request, fromSid, fromUid, toSid, toUid))) return;
        this.reset();
        Notice.wordText("存档复制成功！", WORD.good, WORD.size);
        SoundManager.audio.play("AUDIO_STAR");
    }
}
