import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_Notice_Req } from "../../net/req/union/Union_Notice_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AWordPanel } from "./AWordPanel";
import type { UnionInforPanel } from "./UnionInforPanel";
import { UnionNoticeUI } from "./UnionNoticeUI";

/** Writes what all members are to read. */
export class UnionNoticePanel extends AWordPanel {
    constructor(private readonly _parent: Pick<UnionInforPanel, "refreshUnion">) {
        super();
    }

    protected newUI(): UnionNoticeUI {
        return new UnionNoticeUI();
    }

    protected async submit(notice: string): Promise<void> {
        if (!(await ask(new Union_Notice_Req(), notice))) return;
        UnionProxy.instance.data!.notice = notice;
        this._parent.refreshUnion();
        this.close();
        EffectManager.addWordText(Lang.load(582), Layers.hw, Layers.hh, Layers.popLayer, 0x99ff00);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
