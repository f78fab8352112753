/*
 * Asks for a new name, proposes random ones and pays for the change with a card. A name has to
 * pass the local checks, then the platform's check, then the server request; only after that is
 * the card used and the store saved. The callback lets the opener react once the save is done.
 */
import { CommonText } from "../../config/CommonText";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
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
import { OptionText } from "./OptionText";
import { RenameUI } from "./RenameUI";

/** Lets the lord take a new name for one card. */
export class RenamePanel extends TweenPanel<RenameUI> {
    protected override readonly view = RenameUI;
    /**
     * Each text holds many names joined by "&", split once here so that repeated draws need no
     * further work.
     */
    private readonly families = Lang.load(CommonText.FIRST_NAMES).split("&");
    private readonly givens = Lang.load(CommonText.LAST_NAMES).split("&");
    private readonly req = new Rename_Req();

    constructor(private readonly callback: () => void) {
        super(true, 1);
        this.sound_close = null;
    }

    override onPanel({ nameType }: PanelEvent<RenameUI>): void {
        if (nameType === "btnRand") this.drawName();
        else if (nameType === "btnOK") void this.rename(this._ui.txtInput.text.trim());
        else this.close();
    }

    private drawName(): void {
        const { randomOne } = ArrayUtils;
        // One part from the first list and two from the second. The two draws are independent, so
        // the same part can come twice.
        this._ui.txtInput.text = randomOne(this.families) + randomOne(this.givens) + randomOne(this.givens);
        SoundManager.audio.play("AUDIO_ADD");
    }

    private async rename(name: string): Promise<void> {
        // These three checks need no waiting and each tells the player why nothing happens, so
        // they come before the calls that do wait.
        if (!name) return EffectManager.addPopLang(CommonText.NAME_EMPTY);
        if (name === StoreProxy.instance.store.nickname) return EffectManager.addPopLang(OptionText.NAME_UNCHANGED);
        if (GoodUtils.isLack(Good.RENAME_CARD, 1)) return EffectManager.addLackText(Good.RENAME_CARD);
        // The request is sent only if the platform's check passes. If either fails, the panel
        // stays open with the name still in the input and no card is used.
        if (!(await platform.checkSensitive(1, name)) || !(await ask(this.req, name))) return;
        GoodProxy.instance.useItem(Good.RENAME_CARD, 1, true);
        await StoreProxy.instance.saveAwait();
        // Runs after the save and before the panel closes.
        this.callback();
        this.close();
    }
}
