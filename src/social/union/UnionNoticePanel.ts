/*
 * Sends the typed notice and, once the server has accepted it, updates the guild's data, redraws
 * the parent, closes and confirms with a text and a sound. On a failed request the panel stays
 * open and nothing changes.
 */
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_Notice_Req } from "../../net/req/union/Union_Notice_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AWordPanel } from "./AWordPanel";
import type { UnionHallPanel } from "./UnionHallPanel";
import { UnionNoticeUI } from "./UnionNoticeUI";
import { UnionText } from "./UnionText";

/** Edits the guild's notice. */
export class UnionNoticePanel extends AWordPanel {
    protected override readonly view = UnionNoticeUI;

    /**
     * Needs no more of its parent than refreshUnion, so a plain object with that method will do.
     */
    constructor(private readonly _parent: Pick<UnionHallPanel, "refreshUnion">) {
        super();
    }

    protected async submit(notice: string): Promise<void> {
        if (!(await ask(new Union_Notice_Req(), notice))) return;
        // Written before refreshUnion, so that a redraw from the guild's data finds the new text.
        UnionProxy.instance.own.notice = notice;
        this._parent.refreshUnion();
        this.close();
        EffectManager.addWordText(Lang.load(UnionText.NOTICE_CHANGED), Layers.hw, Layers.hh, Layers.popLayer, Ink.good);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
