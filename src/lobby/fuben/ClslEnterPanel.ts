import type { PanelEvent } from "../../core/PanelEvent";
import { openModule } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AEnterPanel } from "./AEnterPanel";
import { ClslEnterUI } from "./ClslEnterUI";
import { canPay } from "./checkEntry";
import { enterBattle } from "./enterBattle";

const BATTLE = 110;

/** The trial of the pets; a victory pays for it. */
export class ClslEnterPanel extends AEnterPanel<ClslEnterUI> {
    protected readonly view = ClslEnterUI;
    private readonly _windows = new WindowSet();

    constructor() {
        super();
        this.sound_show = null;
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
        else if (nameType === "btnPet") openModule("btnPet", this._windows);
    }

    private handleEnter(): void {
        const dungeon = FubenProxy.instance.getVO(12);
        if (!LordProxy.instance.vo.pet.hasBattlePet) EffectManager.addPopLang(811);
        else if (dungeon.leftEnterNum <= 0) EffectManager.addPopLang(418);
        else if (dungeon.isFree || canPay(dungeon.enterPrice)) void enterBattle(BATTLE, this._ui.curItem.info);
    }

    override destroy(): void {
        super.destroy();
        this._windows.destroy();
    }
}
