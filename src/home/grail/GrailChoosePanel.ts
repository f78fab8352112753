import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { GrailProxy } from "../../model/grail/GrailProxy";
import type { GrailVO } from "../../model/grail/GrailVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { GrailChooseUI } from "./GrailChooseUI";

/** Finds a grail of the bag for a hero. */
export class GrailChoosePanel extends TweenPanel {
    private _ui!: GrailChooseUI;
    private hero!: HeroGameVO;

    constructor(
        private readonly callback: (grail: GrailVO) => void,
        private readonly owner: unknown,
    ) {
        super();
    }

    initilize(hero: HeroGameVO): void {
        this.hero = GrailChooseUI.CHOOSE_HERO = hero;
        this.show();
        this._ui.initilize(GrailProxy.instance.list.sort((a, b) => b.countIndex(hero) - a.countIndex(hero)));
    }

    override layout(): void {
        super.layout();
        this._ui = new GrailChooseUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType !== "btnOn") return;
        const grail = data as GrailVO;
        const { lvLimit, att_limit_str } = grail.baseInfo;
        if (this.hero.level.v < lvLimit) EffectManager.addPopLang(344);
        else if (!grail.suits(this.hero)) EffectManager.addPopText(Lang.load(547, "ffff00", att_limit_str));
        else this.callback.call(this.owner, grail);
    }
}
