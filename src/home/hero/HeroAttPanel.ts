/*
 * Shows a hero's attributes and bonds as a page of the hero window, and lets that hero be turned
 * into a vassal. Events from HeroAttUI arrive in onPanel. A removal runs through handleRemove, a
 * prompt and then confirmRemove, while a tap on an inactive bond opens the unlock panel, which is
 * handed this page.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { makeVassal } from "../../model/hero/makeVassal";
import type { KarmaVO } from "../../model/lord/KarmaVO";
import { PracticeProxy } from "../../model/town/PracticeProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { AHeroPage } from "./AHeroPage";
import { HeroAttUI } from "./HeroAttUI";
import { HeroText } from "./HeroText";
import { HeroUI } from "./HeroUI";
import { KarmaUnlockPanel } from "./KarmaUnlockPanel";

/** How many fighting heroes a lord keeps at least. */
const LEAST = 5;

/** A hero's attributes and bonds, and the way out of the army. */
export class HeroAttPanel extends AHeroPage<HeroAttUI> {
    protected override readonly view = HeroAttUI;
    private unlock: KarmaUnlockPanel | null = null;

    override onPanel({ nameType, data }: PanelEvent<HeroAttUI, KarmaVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRemove") this.handleRemove();
        else if (nameType === "selectItem" && !data.isActive) {
            // Built on the first such tap and then kept, so later bonds reuse the same panel.
            this.unlock ??= new KarmaUnlockPanel(this);
            this.unlock.initilize(data);
        }
    }

    unlockCallback(): void {
        this._ui.refreshAtt();
        this._ui.scroll.refresh();
        this.needRefresh = true;
    }

    private handleRemove(): void {
        const { owner, body, roleInfo } = this.hero;
        // The first reason that holds is the one shown. With 5 heroes the removal is refused; with
        // 6 it passes this test and leaves 5.
        const refusal =
            owner.hero.list.length <= LEAST
                ? HeroText.TOO_FEW_LEFT
                : body.hasEquip
                  ? HeroText.EQUIP_WORN
                  : PracticeProxy.instance.hasHero(roleInfo.id)
                    ? HeroText.IN_PRACTICE
                    : null;
        if (refusal) EffectManager.addPopLang(refusal);
        else PromptFrame.instance.create(Lang.load(HeroText.ASK_MAKE_VASSAL, null, roleInfo.name), this.confirmRemove, this);
    }

    private confirmRemove(): void {
        // Held in a constant because the getter reads the window's current hero, which may be
        // another one once the window is set up anew, and the name is still needed then.
        const { hero } = this;
        makeVassal(hero);
        // Cleared before closing, as the window is set up from scratch below.
        this.needRefresh = false;
        this.close();
        HeroUI.shown?.initilize();
        ConfirmFrame.instance.create(Lang.load(HeroText.BECAME_VASSAL, Ink.accent, hero.roleInfo.name), null, null, false, null);
        EffectManager.addScreenColor(Ink.plain);
    }

    override destroy(): void {
        super.destroy();
        this.unlock?.destroy();
    }
}
