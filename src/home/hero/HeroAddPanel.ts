/*
 * Turns three feeding buttons into calls of feedHero that differ in the test for wanting more. A
 * handler notes the level, feeds, lets showUpgradeTip redraw and react to a rise, then sends
 * experience images to the portrait. Gifts are given in the view; this panel just has their number
 * redrawn when assets change.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { feedHero } from "../../model/hero/growHero";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AHeroPage } from "./AHeroPage";
import { HeroAddUI } from "./HeroAddUI";
import { HeroText } from "./HeroText";

/** Position of the portrait to which the experience effects fly from the buttons. */
const PORTRAIT = { x: 265, y: 180 };
const FLIGHTS = 10;

/** Feeds a hero with experience and wins his loyalty. */
export class HeroAddPanel extends AHeroPage<HeroAddUI> {
    protected override readonly view = HeroAddUI;

    /** Gifts and every meal change what the window behind shows. */
    override show(): void {
        super.show();
        this.needRefresh = true;
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_ASSET, this.refreshGive);
    }

    /** The number of gifts changes when some are bought while the page is open. */
    private refreshGive(): void {
        // Skipped while closed, since the next show() runs initilize, which refreshes the number
        // anyway.
        if (this.isOpen) this._ui.refreshGive();
    }

    override onPanel({ nameType }: PanelEvent<HeroAddUI>): void {
        // Closing has to work without food or at a limit, so it is handled before checkFeed.
        if (nameType === "btnClose") this.close();
        else if (this._ui.checkFeed(HeroText.LEVEL_FULL, HeroText.LORD_LEVEL_REACHED)) {
            if (nameType === "btnUse") this.handleUse();
            else if (nameType === "btnOne") this.handleOne();
            else if (nameType === "btnAll") this.handleAll();
        }
    }

    private handleUse(): void {
        // Kept as a plain number, because feeding changes the hero's level and the old one is
        // needed for the comparison.
        const level = this.hero.level.v;
        // This test never wants more, unlike those of the other two buttons.
        this.feed(() => false);
        this.showUpgradeTip(this.hero.level.v > level);
        this.fly(341, 418, 500);
    }

    /** Feeds until the next level. */
    private handleOne(): void {
        const level = this.hero.level.v;
        // True while the level is still the old one, so the first rise ends the wish for more.
        const used = this.feed(() => this.hero.level.v === level);
        this.showUpgradeTip(this.hero.level.v > level);
        this.flyMany(used, 442, 496);
    }

    private handleAll(): void {
        const level = this.hero.level.v;
        // Wants more until the hero meets either limit, however many levels that takes.
        const used = this.feed(() => !this.hero.isLordLevel && !this.hero.isMaxLevel);
        this.showUpgradeTip(this.hero.level.v > level);
        this.flyMany(used, 580, 640);
        // Says which limit was met. When the food ran out before any limit, this shows nothing.
        this._ui.tellLimit(HeroText.LEVEL_FULL, HeroText.LORD_LEVEL_REACHED);
    }

    private feed(wantsMore: () => boolean): number {
        // curItem cannot be null here, because onPanel calls the handlers only after checkFeed has
        // found a food.
        return feedHero(this.hero, this._ui.curItem!.data, wantsMore);
    }

    private showUpgradeTip(rose: boolean): void {
        // Comes before the test, since experience changes even when the level does not.
        this._ui.refreshExp();
        if (!rose) {
            SoundManager.audio.play("AUDIO_WIN_TWEEN");
            return;
        }
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_REFRESH");
        EffectManager.addMovieClip("SEQ_UPGRADE_KUANG_MINI", 236, 143, this._ui, 1, 1.3);
    }

    private flyMany(count: number, minX: number, maxX: number): void {
        // Called apart from MathUtils, so this function must not depend on "this".
        const { randomIntWithMax } = MathUtils;
        // A count of 25 sends 10 images and a count of 3 sends 3. Random starts and durations keep
        // them from flying as one.
        for (let i = 0; i < Math.min(FLIGHTS, count); i++)
            this.fly(randomIntWithMax(minX, maxX), randomIntWithMax(405, 430), randomIntWithMax(500, 1200));
    }

    private fly(x: number, y: number, ms: number): void {
        EffectManager.addFlyImage("ICON_EXP_png", x, y, PORTRAIT.x, PORTRAIT.y, this._ui, ms);
    }
}
