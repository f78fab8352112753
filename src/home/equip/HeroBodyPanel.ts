/*
 * Coordinates the screen of a hero's slots: it opens pages and the chooser for the selected slot,
 * and takes off or puts on whole sets. The events of the view arrive in onPanel, and the slot to
 * work on is the one held by the view's curItem. Pages and chooser are created on first use, kept
 * for the next time and destroyed with the panel. Taking off and putting on change the slots first
 * and then go through showChange once, however many slots are affected.
 */
import { CommonText } from "../../config/CommonText";
import { Feature } from "../../config/ids/Feature";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { EquipVO } from "../../model/equip/EquipVO";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { isBetterEquip } from "../../model/hero/isBetterEquip";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { HeroChildPanel } from "../hero/HeroChildPanel";
import { announceRating } from "./announceRating";
import { BodyForgePanel } from "./BodyForgePanel";
import type { BodyFuncPanel } from "./BodyFuncPanel";
import { BodyGemPanel } from "./BodyGemPanel";
import { BodyQualityPanel } from "./BodyQualityPanel";
import { EquipChoosePanel } from "./EquipChoosePanel";
import { EquipRefinePanel } from "./EquipRefinePanel";
import { EquipText } from "./EquipText";
import { HeroBodyUI } from "./HeroBodyUI";

/**
 * Ties a page to the feature that must be unlocked for it. The object is also the key under which
 * the panel keeps the page.
 */
interface Door {
    feature: Feature;
    page: new (owner: HeroBodyPanel) => BodyFuncPanel;
}

/** The pages that the buttons of the selected slot open. */
const PAGES: Record<string, Door | undefined> = {
    btnForge: { feature: Feature.FORGE, page: BodyForgePanel },
    btnGem: { feature: Feature.GEMS, page: BodyGemPanel },
    btnRefine: { feature: Feature.REFINE, page: EquipRefinePanel },
    btnQuality: { feature: Feature.SLOT_QUALITY, page: BodyQualityPanel },
};

/** What a hero wears, and all that makes his slots stronger. */
export class HeroBodyPanel extends HeroChildPanel<HeroBodyUI> implements IRender {
    protected override readonly view = HeroBodyUI;
    private readonly pages = new Map<Door, BodyFuncPanel>();
    private chooser: EquipChoosePanel | null = null;

    initilize(slot: HeroBodyVO): void {
        this.show();
        this._ui.initilize(slot);
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    override get UI(): HeroBodyUI {
        return this._ui;
    }

    /**
     * Keeps the arrow in step with the scroll position, and does nothing while the panel is
     * closed.
     */
    update(): void {
        if (this.isOpen) this._ui.showMore();
    }

    override onPanel({ nameType }: PanelEvent<HeroBodyUI>): void {
        // An event name without a page gives undefined and goes on to the tests below.
        const door = PAGES[nameType];
        if (door) this.openPage(door);
        else if (nameType === "btnClose") this.close();
        else if (nameType === "btnOff") this.takeAllOff();
        else if (nameType === "btnPut") this.wearBest();
        else if (nameType === "selectBody") this.updateChoose();
        else if (nameType === "btnEquip") {
            this.chooser ??= new EquipChoosePanel(this);
            this.chooser.initilize(this._ui.curItem.data);
        }
    }

    /** An open chooser follows the selected slot. */
    updateChoose(): void {
        if (this.chooser?.isOpen) this.chooser.changeBody(this._ui.curItem.data);
    }

    /** The piece of the bag that serves the hero best in this slot; none when he wears it already. */
    getBestEquip(slot: HeroBodyVO, bag: readonly EquipVO[]): EquipVO | null {
        // Starting with the worn piece means that a candidate has to beat it, and a later one the
        // best so far. If the worn piece ranks 50 and the bag has 40, 70 and 60, the 70 is
        // returned; with just the 40, best stays the worn piece and the result is null.
        let best = slot.equip;
        for (const equip of bag) if (equip.isBodyRight(slot) && isBetterEquip(equip, best, slot)) best = equip;
        return best === slot.equip ? null : best;
    }

    private openPage(door: Door): void {
        const slot = this._ui.curItem.data;
        // The lock is enforced here at the tap, whatever the button looks like.
        if (!UnlockProxy.instance.isOpen(door.feature, true)) return;
        // The refine page fills its view from the worn piece without a check of its own, so an
        // empty slot has to stop here.
        if (door.page === EquipRefinePanel && !slot.equip) return;
        const page = this.pages.get(door) ?? new door.page(this);
        // Stores a new page so that destroy can reach it; for one already kept this changes
        // nothing.
        this.pages.set(door, page);
        page.initilize(slot);
    }

    private takeAllOff(): void {
        const { vo } = this._ui;
        const worn = vo.body.list.filter(slot => slot.equip);
        if (!worn.length) return;
        // Checked for all pieces together before the first comes off, so the hero is never left
        // half undressed: with 5 worn and too little room for 5, all stay on.
        if (EquipProxy.instance.checkFull(worn.length)) {
            EffectManager.addPopLang(CommonText.EQUIP_BAG_FULL);
            return;
        }
        for (const slot of worn) slot.handleOff(false);
        this.showChange("AUDIO_GET_OFF");
        // Without a worn piece the right side is shorter, so it starts from the top again.
        this._ui.resetScroll();
        // The bag has changed, so an open chooser is given the slot again.
        this.updateChoose();
    }

    private wearBest(): void {
        const { vo } = this._ui;
        const bag = EquipProxy.instance.list;
        let changed = false;
        for (const slot of vo.body.list) {
            const equip = this.getBestEquip(slot, bag);
            if (!equip) continue;
            // getBestEquip has finished its loop over the bag by now, so a change to the bag can't
            // disturb it.
            slot.handlePut(equip, false);
            changed = true;
        }
        if (changed) this.showChange("AUDIO_PUT_ON");
        else EffectManager.addPopLang(EquipText.NOTHING_BETTER);
        this.updateChoose();
    }

    private showChange(sound: string): void {
        const { vo } = this._ui;
        // Must be read before updateAtt, because announceRating takes it as the value before the
        // change.
        const before = vo.br.v;
        vo.updateAtt();
        announceRating(vo, before);
        this._ui.refreshLeft();
        this._ui.refreshRight();
        this.needRefresh = true;
        SoundManager.audio.play(sound);
    }

    override close(): void {
        super.close();
        // The chooser is hidden but kept, and the next btnEquip uses it again.
        this.chooser?.setVisible(false);
    }

    override destroy(): void {
        super.destroy();
        // Only pages that were opened at least once are in the map, and a chooser never asked for
        // is still null.
        for (const page of this.pages.values()) page.destroy();
        this.chooser?.destroy();
    }
}
