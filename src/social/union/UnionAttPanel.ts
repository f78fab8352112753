import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { NeedUtils } from "../../model/good/NeedUtils";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import type { UnionAttVO } from "../../model/lord/UnionAttVO";
import { AUnionWindow } from "./AUnionWindow";
import { UnionAttUI } from "./UnionAttUI";

/** Teaches the lord's heroes what only guilds know. */
export class UnionAttPanel extends AUnionWindow<UnionAttUI> {
    protected override readonly view = UnionAttUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionAttUI>): void {
        if (nameType === "btnClose") this.close();
        else this.upgrade(data as UnionAttVO);
    }

    private upgrade({ baseInfo, level, isMaxLevel, curNeed }: UnionAttVO): void {
        if (isMaxLevel || LordProxy.instance.vo.level.v < baseInfo.needLv || NeedUtils.isLack(curNeed)) return;
        NeedUtils.useMulti(curNeed);
        level.add(1);
        HeroProxy.instance.updateAllAtt();
        this._ui.refresh();
        SoundManager.audio.play("AUDIO_SUCCESS");
    }
}
