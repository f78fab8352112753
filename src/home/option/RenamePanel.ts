import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { ask } from "../../net/ask";
import { Rename_Req } from "../../net/req/account/Rename_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { EffectManager } from "../../ui/effects/EffectManager";
import { RenameUI } from "./RenameUI";

const CARD = 1016;

/** Lets the lord take a new name for one card. */
export class RenamePanel extends TweenPanel {
    private _ui!: RenameUI;
    private readonly families = Lang.load(100).split("&");
    private readonly givens = Lang.load(101).split("&");
    private readonly req = new Rename_Req();

    constructor(private readonly callback: () => void) {
        super(true, 1);
        this.sound_close = null;
    }

    override layout(): void {
        super.layout();
        this._ui = new RenameUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnRand") this.drawName();
        else if (nameType === "btnOK") void this.rename(this._ui.txtInput.text.trim());
        else this.close();
    }

    private drawName(): void {
        const { randomOne } = ArrayUtils;
        this._ui.txtInput.text = randomOne(this.families) + randomOne(this.givens) + randomOne(this.givens);
        SoundManager.audio.play("AUDIO_ADD");
    }

    private async rename(name: string): Promise<void> {
        if (!name) return EffectManager.addPopLang(295);
        if (name === StoreProxy.instance.store.nickname) return EffectManager.addPopLang(297);
        if (GoodUtils.isLack(CARD, 1)) return EffectManager.addLackText(CARD);
        await platform.checkSensitive(1, name);
        if (!(await ask(this.req, name))) return;
        GoodProxy.instance.useItem(CARD, 1, true);
        await StoreProxy.instance.saveAwait();
        this.callback();
        this.close();
    }
}
