import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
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
    /** Only a guild that stands is paid for. */
    protected async submit(name: string): Promise<void> {
        const { need } = this._ui;
        if (NeedUtils.isLack([need])) return;
        await platform.checkSensitive(1, name);
        if (!(await ask(new Union_CheckCreate_Req(), name)) || !(await ask(new Union_Create_Req(), name))) return;
        NeedUtils.useOne(need);
        await StoreProxy.instance.saveAwait();
        if (!(await UnionProxy.instance.checkEnter())) return;
        if (!UnionProxy.instance.data) {
            this.close();
            return;
        }
        EffectManager.addScreenColor(0xffffff, 500);
        ConfirmFrame.instance.create(
            Lang.load(UnionText.FOUNDED),
            () => void SceneManager.instance.create(SceneID.UNION),
            null,
            false,
            "AUDIO_STAR",
        );
    }
}
