/*
 * Moves silks from the bag to the hero, either into a free slot or as a better version of one he
 * already has. The view sends "btnAdd" with a silk and "selectItem" with a slot; the first leads
 * through handlePut to remove, the second to a tip. Bag, silk list and skill are changed at once,
 * but the hero's window behind is redrawn on closing.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TipManager } from "../../ui/tips/TipManager";
import { Fjz_BagManager } from "./Fjz_BagManager";
import type { Fjz_SilkTopItem } from "./Fjz_SilkTopItem";
import type { FjzGoodVO } from "./FjzGoodVO";
import type { FjzHeroPanel } from "./FjzHeroPanel";
import type { FjzSilkItem } from "./FjzSilkItem";
import { FjzSilkUI } from "./FjzSilkUI";
import { FjzText } from "./FjzText";
import type { TD_Hero } from "./TD_Hero";

/** Puts silks into the hero's slots: each teaches him a skill. */
export class FjzSilkPanel extends TweenPanel<FjzSilkUI> {
    protected override readonly view = FjzSilkUI;
    private hero!: TD_Hero;
    /**
     * Set once a silk has been used since the last initilize; close reads it.
     */
    private changed = false;

    constructor(private readonly parent: FjzHeroPanel) {
        super(true, 0);
    }

    initilize(hero: TD_Hero): void {
        this.hero = hero;
        this.changed = false;
        this.show();
        this._ui.initilize(hero);
    }

    /**
     * The type of data depends on the name of the event, hence the casts below.
     */
    override onPanel({ nameType, data }: PanelEvent<FjzSilkUI | FjzSilkItem, unknown>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnAdd") this.handlePut(data as FjzGoodVO);
        else if (nameType === "selectItem") this.showTip((data as Fjz_SilkTopItem).data);
    }

    handlePut(silk: FjzGoodVO): void {
        const { numSilk, silkList, skill } = this.hero;
        const { baseInfo, value } = silk;
        // Looked up before the slots are counted, so a better silk of a known kind is accepted
        // even when all slots are taken.
        const same = this.getExist(baseInfo.id);
        if (same) {
            // With a silk of value 2 equipped, another of value 2 or 1 is refused and stays in the
            // bag, while one of value 3 raises the equipped one to 3.
            if (same.value.v >= value.v) {
                EffectManager.addPopLang(same.value.v === value.v ? FjzText.SAME_SILK : FjzText.BETTER_SILK);
                return;
            }
            // The equipped object stays in its slot and takes over the higher value; the new silk
            // is merely used up.
            same.value.setv(value.v);
            skill.getByID(baseInfo.effect)?.refreshLevel(value.v);
        } else {
            if (silkList.length >= numSilk.v) {
                EffectManager.addPopLang(FjzText.SILK_FULL);
                return;
            }
            // The same object passes from the bag to the hero, and its effect becomes a new skill.
            silkList.push(silk);
            skill.create(baseInfo.effect, value.v);
        }
        // Refused silks have returned by now, so none of them is lost.
        this.remove(silk);
    }

    remove(silk: FjzGoodVO): void {
        this.changed = true;
        // Must precede the refresh, which reads the bag's silks again.
        Fjz_BagManager.instance.remove(silk);
        this._ui.refresh();
        SoundManager.audio.play("AUDIO_PUT_ON");
    }

    /** The equipped silk of the same kind. */
    getExist(id: number): FjzGoodVO | null {
        return this.hero.silkList.find(silk => silk.baseInfo.id === id) ?? null;
    }

    showTip(silk: FjzGoodVO | null): void {
        // An empty slot carries null and shows no tip.
        if (silk) TipManager.instance.show("PAPER", `${silk.name}\n${silk.des}`);
    }

    override close(): void {
        super.close();
        if (this.changed) this.parent.UI.refreshSilk();
    }
}
