/*
 * Founds a guild under the submitted name, for a price. The price and the name are checked first,
 * then the creation request is sent, and then checkEnter brings the guild's state up to date. That
 * state, not the reply to the creation, decides whether the player is led to the guild scene.
 */
import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_CheckCreate_Req } from "../../net/req/union/Union_CheckCreate_Req";
import { Union_Create_Req } from "../../net/req/union/Union_Create_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { AWordPanel } from "./AWordPanel";
import { UnionCreateUI } from "./UnionCreateUI";
import { UnionText } from "./UnionText";

/** Founds a guild. */
export class UnionCreatePanel extends AWordPanel<UnionCreateUI> {
    protected override readonly view = UnionCreateUI;

    /** Checks on the server afterwards, as the guild may have been founded although the reply was lost. */
    protected async submit(name: string): Promise<void> {
        if (NeedUtils.isLack([this._ui.need])) return;
        // The short circuit keeps the order: a name that the platform rejects is not sent to the
        // game server.
        if (!(await platform.checkSensitive(1, name)) || !(await ask(new Union_CheckCreate_Req(), name))) return;
        const accepted = await ask(new Union_Create_Req(), name);
        if (!(await UnionProxy.instance.checkEnter())) return;
        // Still no guild: an accepted request hides the window, while a refused one leaves it open
        // for another try. If data exists, the code goes on even when accepted is false.
        if (!UnionProxy.instance.data) {
            if (accepted) this.setVisible(false);
            return;
        }
        await StoreProxy.instance.saveAwait();
        EffectManager.addScreenColor(Ink.plain, 500);
        ConfirmFrame.instance.create(
            Lang.load(UnionText.FOUNDED),
            () => void SceneManager.instance.create(SceneID.UNION),
            null,
            false,
            "AUDIO_STAR",
        );
    }
}
