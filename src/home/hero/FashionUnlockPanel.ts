import { HonorGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { FashionVO } from "../../model/lord/FashionVO";
import { HonorProxy } from "../../model/task/HonorProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { FashionUnlockUI } from "./FashionUnlockUI";
import type { HeroFashionPanel } from "./HeroFashionPanel";
import { HeroText } from "./HeroText";

/** Has a costume made. */
export class FashionUnlockPanel extends TweenPanel<FashionUnlockUI> {
    protected override readonly view = FashionUnlockUI;

    constructor(private readonly page: HeroFashionPanel) {
        super();
    }

    initilize(fashion: FashionVO): void {
        this.show();
        this._ui.initilize(fashion);
    }

    override onPanel({ nameType }: PanelEvent<FashionUnlockUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        const { status, baseInfo } = this._ui.vo;
        if (NeedUtils.isLack(baseInfo.needArr)) return;
        NeedUtils.useMulti(baseInfo.needArr);
        status.setv(1);
        HonorProxy.instance.addProcess(HonorGoal.FASHION);
        this.setVisible(false);
        this.page.unlockCallback();
        EffectManager.addScreenColor(Ink.plain);
        const name = baseInfo.name + row("role", baseInfo.heroID).name;
        EffectManager.addPopText(Lang.load(HeroText.FASHION_RECEIVED, Ink.good, name), "AUDIO_REWARD_FUNC");
    }
}
