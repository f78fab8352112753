/*
 * Runs the pet trial's window: it prepares a battle on opening and starts one for the level chosen
 * in the view. The view owns the choice as `curItem`; this class reads it at the moment of use and
 * keeps no copy.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { openModule } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ClslEnterUI } from "./ClslEnterUI";
import { canPay } from "./checkEntry";
import { FubenText } from "./FubenText";

/** The trial of the pets; a victory pays for it. */
export class ClslEnterPanel extends WindowPanel<ClslEnterUI> {
    protected override readonly view = ClslEnterUI;
    protected override readonly daily = true;
    /**
     * Holds the windows opened from here, so they can be destroyed together with this panel.
     */
    private readonly _windows = new WindowSet();

    constructor() {
        super();
        this.sound_show = null;
    }

    override show(): void {
        super.show();
        // `curItem` is set only once the view's `initilize` has run, so this must stay after
        // `super.show()`. At this point it is the first level.
        SceneManager.instance.prepareBattle(Location.CLSL, this._ui.curItem.info);
    }

    override onPanel({ nameType }: PanelEvent<ClslEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
        else if (nameType === "btnPet") openModule("btnPet", this._windows);
    }

    private handleEnter(): void {
        const dungeon = FubenProxy.instance.getVO(Dungeon.CLSL);
        // The checks run from pet to chances to price, and the first that fails ends the attempt.
        // A free entry skips `canPay` altogether.
        if (!LordProxy.instance.vo.pet.hasBattlePet) EffectManager.addPopLang(FubenText.NO_PET_IN_BATTLE);
        else if (dungeon.leftEnterNum <= 0) EffectManager.addPopLang(FubenText.NO_CHANCE_LEFT);
        else if (dungeon.isFree || canPay(dungeon.enterPrice))
            void SceneManager.instance.createBattle(Location.CLSL, this._ui.curItem.info);
    }

    override destroy(): void {
        super.destroy();
        this._windows.destroy();
    }
}
