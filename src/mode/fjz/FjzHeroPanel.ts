/*
 * Runs the window of one hero: the level button spends wood and ore at once, while medicines and
 * silks go through two child panels that are created on first use and then kept. The view holds
 * the hero, so the handlers read the role from there. The medicine panel hands its choice back
 * through confirmMed. The silk panel changes the hero's silk list itself and reaches the view
 * through UI to have the slots redrawn.
 */
import { GatherManager } from "../../battle/gather/GatherManager";
import { RoleEvent } from "../../battle/role/RoleEvent";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AFjzWindow } from "./AFjzWindow";
import { Fjz_BagManager } from "./Fjz_BagManager";
import type { FjzGoodVO } from "./FjzGoodVO";
import { FjzHeroUI } from "./FjzHeroUI";
import { FjzMedPanel } from "./FjzMedPanel";
import { FjzSilkPanel } from "./FjzSilkPanel";
import { FjzText } from "./FjzText";
import type { TD_Hero } from "./TD_Hero";
import { takeMedicine } from "./takeMedicine";

/** A hero on his stand: raised for wood and ore, fed medicine, taught by silks. */
export class FjzHeroPanel extends AFjzWindow<FjzHeroUI> {
    protected override readonly view = FjzHeroUI;
    private _med: FjzMedPanel | null = null;
    private _silk: FjzSilkPanel | null = null;

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(hero: TD_Hero): void {
        this.show();
        this._ui.initilize(hero);
    }

    override get UI(): FjzHeroUI {
        return this._ui;
    }

    override onPanel({ nameType }: PanelEvent<FjzHeroUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnLevel") this.handleUpgrade();
        else if (nameType === "btnUse") this.handleMed();
        else if (nameType === "selectItem") {
            this._silk ??= new FjzSilkPanel(this);
            this._silk.initilize(this._ui.role);
        }
    }

    handleUpgrade(): void {
        // Both prices are read before anything is spent. The stock is not tested here: the view's
        // refreshAtt enables btnLevel from the same two prices.
        const { role, needWood, needMine } = this._ui;
        GatherManager.instance.wood.add(-needWood);
        GatherManager.instance.mine.add(-needMine);
        role.heroStat.levelup();
        this._ui.refreshAtt();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_SUCCESS");
    }

    handleMed(): void {
        const { medicines } = Fjz_BagManager.instance;
        if (!medicines.length) {
            EffectManager.addPopLang(FjzText.NO_MEDICINE);
            return;
        }
        // Reached only with at least one medicine in the bag, so the panel does not open on an
        // empty list.
        this._med ??= new FjzMedPanel(this);
        this._med.initilize(medicines);
    }

    confirmMed(goods: readonly FjzGoodVO[]): void {
        const { role } = this._ui;
        for (const good of goods) {
            takeMedicine(role, good);
            Fjz_BagManager.instance.remove(good);
        }
        // Runs once after the loop, so several medicines taken together share one update, and the
        // HP event goes out after it.
        role.vo.updateAll();
        role.dispatchRoleEvent(RoleEvent.UPDATE_HP);
        this._ui.refreshAtt();
        // Rereads numSilk too, so a change in the number of open slots would show.
        this._ui.refreshSilk();
        SoundManager.audio.play("AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        // Either child is still null if it was not opened.
        this._med?.destroy();
        this._silk?.destroy();
    }
}
