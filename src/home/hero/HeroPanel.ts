/*
 * Runs the hero window and opens everything reached from it. Events from HeroUI come to onPanel,
 * which looks for a page in the table first and then handles the remaining names itself. Pages are
 * built on first use and kept until the window is destroyed. Changes elsewhere arrive as global
 * events: a grail event redraws the hero at once, while a red dot event waits for the next update.
 */
import { Feature } from "../../config/ids/Feature";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import type { GrailVO } from "../../model/grail/GrailVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { WindowSet } from "../WindowSet";
import { HeroAddPanel } from "./HeroAddPanel";
import { HeroArmyPanel } from "./HeroArmyPanel";
import { HeroAttPanel } from "./HeroAttPanel";
import type { HeroChildPanel } from "./HeroChildPanel";
import { HeroFashionPanel } from "./HeroFashionPanel";
import { HeroOfficePanel } from "./HeroOfficePanel";
import { HeroSkillPanel } from "./HeroSkillPanel";
import { HeroStarPanel } from "./HeroStarPanel";
import { HeroText } from "./HeroText";
import { HeroUI } from "./HeroUI";
import { HeroViscusPanel } from "./HeroViscusPanel";

interface Page {
    /**
     * The class and not an instance, so loading the table builds no page; it is also the key under
     * which the built page is kept.
     */
    type: new () => HeroChildPanel;
    /** The feature that must be open. */
    feature?: Feature;
    /** No message when the feature is locked. */
    silent?: boolean;
}

/** The pages that the buttons of the window open. */
const PAGES: Record<string, Page | undefined> = {
    btnArmy: { type: HeroArmyPanel, feature: Feature.TRAIN_TROOPS, silent: true },
    btnHero: { type: HeroAttPanel },
    btnInfo: { type: HeroAttPanel },
    btnAdd: { type: HeroAddPanel, feature: Feature.FEED_HEROES },
    btnSkill: { type: HeroSkillPanel },
    btnStar: { type: HeroStarPanel },
    btnViscus: { type: HeroViscusPanel, feature: Feature.VISCUS },
    btnOffice: { type: HeroOfficePanel, feature: Feature.OFFICES },
};

/** The window of the fighting heroes, from which each of them is made stronger. */
export class HeroPanel extends WindowPanel<HeroUI> implements IRender {
    protected override readonly view = HeroUI;

    /** The view of the open window. */
    static get UI(): HeroUI {
        // Callers must be sure that the window is open, as the assertion hides a null from the
        // compiler.
        return HeroUI.shown!;
    }

    /**
     * Keyed by class, so btnHero and btnInfo, which name the same one, share a single page.
     */
    private readonly pages = new Map<Page["type"], HeroChildPanel>();
    /** Equipment and grails. */
    private readonly windows = new WindowSet();
    private stale = false;

    constructor() {
        super(false);
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_HERO";
    }

    /** Opens with a hero selected. */
    initilize(hero: HeroGameVO): void {
        // Shown first, since the view has to be there before a hero can be chosen in it.
        this.show();
        this._ui.choose(hero);
    }

    override layout(): void {
        super.layout();
        this.animate("unpaused");
        this.listen(EventName.REFRESH_GRAIL, this.refreshGrail);
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
    }

    update(): void {
        // A flag set while the window is closed is kept, so the dots are redrawn at the first
        // update after it opens.
        if (!this.isOpen) return;
        if (this.stale) this._ui.refreshDot();
        this.stale = false;
        this._ui.update();
    }

    override onPanel({ nameType, data }: PanelEvent<HeroUI>): void {
        const hero = this._ui.vo;
        // Names that are not in the table give undefined and fall through to the branches below.
        const page = PAGES[nameType];
        if (page) this.showPage(page);
        else if (nameType === "btnClose") this.close();
        else if (nameType === "btnSkin") this.handleFahsion(hero);
        else if (nameType === "selectBody") void this.windows.open("HeroBodyPanel", [data]);
        else if (nameType === "btnGrail") {
            // A hero with a grail sees its details; one without gets the choice, and the pick
            // comes back through chooseGrail.
            if (hero.grailVO) void this.windows.open("GrailDetailPanel", [hero.grailVO], [false]);
            else void this.windows.open("GrailChoosePanel", [hero], [this.chooseGrail, this]);
        }
    }

    private showPage({ type, feature, silent }: Page): void {
        // The second argument asks for a message, so a locked btnAdd explains itself while a
        // locked btnArmy does nothing.
        if (feature && !UnlockProxy.instance.isOpen(feature, !silent)) return;
        const page = this.pages.get(type) ?? new type();
        this.pages.set(type, page);
        page.show();
    }

    private handleFahsion({ owner, roleInfo }: HeroGameVO): void {
        // Opened without a table entry, so no feature is tested; the costumes are. The wardrobe
        // cannot show an empty list.
        if (owner.fashion.isExist(roleInfo.id)) this.showPage({ type: HeroFashionPanel });
        else EffectManager.addPopLang(HeroText.NO_FASHION);
    }

    private chooseGrail(grail: GrailVO): void {
        // The model changes first, because the refresh reads the hero again.
        HeroProxy.instance.changeGrail(this._ui.vo, grail);
        this._ui.refreshHero();
        this.windows.hide("GrailChoosePanel");
    }

    private refreshGrail(): void {
        // The listener may be called while the window is closed, when there is nothing to redraw.
        if (this.isOpen) this._ui.refreshHero();
    }

    /** Only sets a flag, as several changes may come in one frame. */
    private refreshDot(): void {
        this.stale = true;
    }

    override destroy(): void {
        super.destroy();
        // Pages opened from here are held in this map, so they are destroyed along with the
        // window.
        for (const page of this.pages.values()) page.destroy();
        this.windows.destroy();
    }
}
