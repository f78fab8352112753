/*
 * Lets the player pick a grail for a given hero and reports the choice through a callback.
 * initilize() stores the hero, shows the window and fills the list; a press on a row's button
 * comes back through onPanel with that row's grail. The panel changes nothing on the hero itself,
 * leaving that to the callback.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { GrailProxy } from "../../model/grail/GrailProxy";
import type { GrailVO } from "../../model/grail/GrailVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { GrailChooseItem } from "./GrailChooseItem";
import { GrailChooseUI } from "./GrailChooseUI";
import { GrailText } from "./GrailText";

/** Finds a grail of the bag for a hero. */
export class GrailChoosePanel extends TweenPanel<GrailChooseUI> {
    protected override readonly view = GrailChooseUI;
    private hero!: HeroGameVO;

    constructor(
        private readonly callback: (grail: GrailVO) => void,
        private readonly owner: unknown,
    ) {
        super();
    }

    initilize(hero: HeroGameVO): void {
        // Set before the list is filled, because the rows read the shared static field while
        // onPanel uses the instance's own.
        this.hero = GrailChooseUI.CHOOSE_HERO = hero;
        this.show();
        // Highest countIndex for this hero first: 30 comes before 10.
        this._ui.initilize(GrailProxy.instance.list.sort((a, b) => b.countIndex(hero) - a.countIndex(hero)));
    }

    override onPanel({ nameType, data: grail }: PanelEvent<GrailChooseUI | GrailChooseItem, GrailVO>): void {
        if (nameType !== "btnOn") return;
        const { lvLimit, att_limit_str } = grail.baseInfo;
        // Level is tested before attribute, so a grail failing both reports just the level.
        if (this.hero.level.v < lvLimit) EffectManager.addPopLang(GrailText.HERO_LEVEL_LOW);
        else if (!grail.suits(this.hero)) EffectManager.addPopText(Lang.load(GrailText.OTHER_ATTRIBUTE, Ink.accent, att_limit_str));
        else this.callback.call(this.owner, grail);
    }
}
