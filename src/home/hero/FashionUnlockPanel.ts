import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { FashionVO } from "../../model/lord/FashionVO";
import { HonorProxy } from "../../model/task/HonorProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { FashionUnlockUI } from "./FashionUnlockUI";
import type { HeroFashionPanel } from "./HeroFashionPanel";

/** Has a costume made. */
export class FashionUnlockPanel extends TweenPanel {
    private _ui!: FashionUnlockUI;

    constructor(private readonly page: HeroFashionPanel) {
        super();
    }

    initilize(fashion: FashionVO): void {
        this.show();
        this._ui.initilize(fashion);
    }

    override layout(): void {
        super.layout();
        this._ui = new FashionUnlockUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        const { status, baseInfo } = this._ui.vo;
        if (NeedUtils.isLack(baseInfo.needArr)) return;
        NeedUtils.useMulti(baseInfo.needArr);
        status.setv(1);
        HonorProxy.instance.addProcess(207);
        this.setVisible(false);
        this.page.unlockCallback();
        EffectManager.addScreenColor(0xffffff);
        const name = baseInfo.name + ConfigGame.instance.getRoleInfo(baseInfo.heroID)!.name;
        EffectManager.addPopText(Lang.load(358, "99ff00", name), "AUDIO_REWARD_FUNC");
    }
}
