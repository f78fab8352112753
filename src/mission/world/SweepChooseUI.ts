/*
 * Holds the scrolling list of heroes and the ones picked so far, in the order of ticking. A tap
 * toggles the hero's isChoose through the list item, and list is then brought in line with it; the
 * two must agree. The OK button is enabled while at least one hero is picked.
 */
import { TEAM } from "../../config/hero/team";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Button } from "../../engine/Button";
import { tapOnce } from "../../engine/SecondTap";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { SweepChooseItem } from "./SweepChooseItem";

/** The lord's heroes, of whom five can be ticked. */
export class SweepChooseUI extends LayoutEUI {
    declare readonly btnOK: Button;
    declare readonly btnCancel: Button;

    list: HeroGameVO[] = [];
    private readonly _scroller = new ListScroller<HeroGameVO>();

    constructor() {
        super("SWEEP_CHOOSE_UI");
        this.initBtnTouch([this.btnOK, this.btnCancel]);
        this._scroller.setPosition(140, 97, 680, 300);
        this._scroller.setRender(SweepChooseItem, { kind: "tile", columns: 6, gap: 28 });
        this._scroller.list.on("itemTap", this.selectItem, this);
        tapOnce(this._scroller);
        this.addChild(this._scroller);
    }

    initilize(heroes: readonly HeroGameVO[]): void {
        // The flags are kept on the hero objects and would outlast the last choice, so they are
        // cleared along with the list.
        for (const hero of heroes) hero.isChoose = false;
        this.list = [];
        this.btnOK.enabled = false;
        this._scroller.dataList = [...heroes];
        this._scroller.reset();
    }

    selectItem({ item: hero, itemRenderer }: { item: HeroGameVO; itemRenderer: SweepChooseItem }): void {
        // A full team refuses another hero but still lets a ticked one be removed.
        if (!hero.isChoose && this.list.length >= TEAM) return;
        // The setter writes to the hero behind the item, so the lines below already read the new
        // state.
        itemRenderer.isChoose = !hero.isChoose;
        if (hero.isChoose) this.list.push(hero);
        else ArrayUtils.remove(hero, this.list);
        SoundManager.audio.play(hero.isChoose ? "AUDIO_ADD" : "AUDIO_CANCEL");
        this.btnOK.enabled = this.list.length > 0;
    }
}
