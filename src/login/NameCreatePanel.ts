/*
 * Gets a name for a new lord, typed or put together at random, and hands it to the callback. A
 * random name only fills the input, so the player can change it, and it passes the same checks as
 * a typed one. The panel does not close itself after handing over the name.
 */
import { CommonText } from "../config/CommonText";
import { Lang } from "../config/Lang";
import type { PanelEvent } from "../core/PanelEvent";
import { CenterPanel } from "../core/panel/CenterPanel";
import { SoundManager } from "../core/sound/SoundManager";
import { ArrayUtils } from "../core/utils/ArrayUtils";
import { platform } from "../platform/platform";
import { EffectManager } from "../ui/effects/EffectManager";
import { NameCreateUI } from "./NameCreateUI";

/** Asks the new lord for a name; there is no way round it. */
export class NameCreatePanel extends CenterPanel<NameCreateUI> {
    protected override readonly view = NameCreateUI;
    /**
     * The text holds all the names in one string, parted by "&".
     */
    private readonly families = Lang.load(CommonText.FIRST_NAMES).split("&");
    private readonly givens = Lang.load(CommonText.LAST_NAMES).split("&");

    constructor(
        private readonly callback: (name: string) => void,
        private readonly owner: unknown = null,
    ) {
        super();
    }

    override onPanel({ nameType }: PanelEvent<NameCreateUI>): void {
        if (nameType === "btnOK") return void this.submit();
        this._ui.txtInput.text = ArrayUtils.randomOne(this.families) + ArrayUtils.randomOne(this.givens);
        SoundManager.audio.play("AUDIO_ADD");
    }

    private async submit(): Promise<void> {
        const name = this._ui.txtInput.text.trim();
        // A name of spaces alone is empty after trimming and is refused before the platform is
        // asked.
        if (!name) return EffectManager.addPopLang(CommonText.NAME_EMPTY);
        // The check takes time, so _active is read after the wait: if the panel is no longer
        // active, the name is dropped.
        if ((await platform.checkSensitive(1, name)) && this._active) this.callback.call(this.owner, name);
    }
}
