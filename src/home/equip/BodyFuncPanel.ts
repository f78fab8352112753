import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { TextID } from "../../core/texts";
import { Ink } from "../../engine/inks";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { HeroBodyPanel } from "./HeroBodyPanel";

/** A page about one slot, over the equipment page. */
export abstract class BodyFuncPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    protected slot!: HeroBodyVO;

    constructor(protected readonly owner: HeroBodyPanel) {
        super();
        this.sound_show = null;
    }

    initilize(slot: HeroBodyVO): void {
        this.slot = slot;
        this.show();
        this.fill();
    }

    /** Shows the slot in the view. */
    protected abstract fill(): void;

    /** The equipment page and the hero window show what this page changed. */
    protected refreshOwner(): void {
        this.owner.needRefresh = true;
        this.owner.UI.refresh();
    }

    showSuccess(): void {
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_SUCCESS");
    }

    showFail(text: TextID): void {
        EffectManager.addPopLang(text, "AUDIO_FAIL");
        EffectManager.addScreenColor(Ink.bad, 500);
    }
}
