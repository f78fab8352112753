/*
 * Lists the player's heroes under three tabs, one for each rarity, and lets him select one.
 * `initilize` sorts the heroes into `lists` at each opening, and `changeTab` shows the list of the
 * current tab. The enter button follows the selection: changing the tab disables it and tapping a
 * hero enables it. The panel reads the result through `curHero`.
 */
import { CommonText } from "../../config/CommonText";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { JxtEnterItem } from "./JxtEnterItem";

/** The rarity behind each tab. */
const RARITIES = [2, 1, 0];

export class JxtEnterUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly groupNone: Box;
    declare readonly btnEnter: Button;
    declare readonly btnClose: Image;
    /**
     * Indexed like the tabs and `RARITIES`: `lists[0]` holds the heroes of rarity 2.
     */
    private lists: HeroGameVO[][] = [];
    private readonly tabs: TabImgCompt;
    private readonly scroll = new ListScroller<HeroGameVO>();
    /**
     * Field initialisers run as soon as `super()` returns, so the constructor can already read
     * `vo` for the help text.
     */
    private readonly vo = FubenProxy.instance.getVO(Dungeon.JXT);

    constructor() {
        super("JXT_ENTER_UI");
        HelpTip.create(this.btnHelp, this.vo.baseInfo.des);
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.scroll.setPosition(100, 130, 760, 270);
        this.scroll.setRender(JxtEnterItem, { kind: "tile", columns: 7, gap: 10 });
        this.scroll.list.on("itemTap", this.selectHero, this);
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnEnter]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        const heroes = LordProxy.instance.vo.hero.sortList;
        // Heroes with the rarities 2, 0, 2, 1 give lists of two, one and one. `filter` keeps the
        // order of `sortList`; a rarity missing from `RARITIES` would appear under no tab.
        this.lists = RARITIES.map(rare => heroes.filter(({ heroInfo }) => heroInfo.rare === rare));
        this.tabs.setFirstTab(0);
        // Must come after `lists` is filled, since `changeTab` reads the list at the selected
        // index.
        this.changeTab();
        const { leftEnterNum, status } = this.vo;
        // When no try is left, the status is dropped and the plain word for entering remains.
        this.btnEnter.text = (leftEnterNum > 0 ? status : "") + Lang.load(CommonText.ENTER);
    }

    get curHero(): HeroGameVO | null {
        return this.scroll.list.selectedItem;
    }

    private changeTab(): void {
        const heroes = this.lists[this.tabs.selectIndex];
        this.scroll.dataList = heroes;
        this.scroll.reset();
        this.groupNone.visible = !heroes.length;
        // The new list starts without a choice, so the button waits for `selectHero`.
        this.btnEnter.enabled = false;
    }

    private selectHero(): void {
        this.btnEnter.enabled = true;
        SoundManager.audio.play("AUDIO_TAB");
    }
}
