import type { PanelEvent } from "../../core/PanelEvent";
import { NeedUtils } from "../../model/good/NeedUtils";
import { TaskProxy } from "../../model/task/TaskProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AHeroPage } from "./AHeroPage";
import { HeroViscusUI } from "./HeroViscusUI";

/** Trains a hero's inner force, stage by stage. */
export class HeroViscusPanel extends AHeroPage<HeroViscusUI> {
    protected readonly view = HeroViscusUI;

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        const { level: learned } = this.hero.viscus;
        const { level: stage, baseInfo } = this._ui.curVO;
        if (stage.v - learned.v >= 2) {
            EffectManager.addPopLang(305);
            return;
        }
        if (NeedUtils.isLack(baseInfo.needArr)) return;
        NeedUtils.useMulti(baseInfo.needArr);
        learned.add(1);
        this.hero.updateAtt();
        TaskProxy.instance.setFinish(19);
        this._ui.learnCallback();
        this.needRefresh = true;
        EffectManager.addScreenColor(0xffffff, 500, "AUDIO_SUCCESS");
    }
}
