/*
 * Lays out the attribute text and the scrolling list of bonds for one hero. The page calls
 * initilize with the hero, which fills everything; after a bond is unlocked it calls refreshAtt
 * and refreshes the list itself, so the scroller is public. Taps on bonds go back to the page as
 * panel events.
 */
import { Att, BASIC_ATTS, BLOW_ATTS } from "../../config/ids/Att";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { AttUtils } from "../../model/hero/AttUtils";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import type { KarmaVO } from "../../model/lord/KarmaVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { HeroKarmaItem } from "./HeroKarmaItem";
import { HeroText } from "./HeroText";

/**
 * Built once at load and shared by all heroes; refreshAtt passes it whole, so an id added here is
 * asked for too.
 */
const SHOWN = [...BASIC_ATTS, Att.MISS, Att.ROF, Att.SPEED, ...BLOW_ATTS];

/** All attributes that count in battle, and the hero's bonds. */
export class HeroAttUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnClose: Image;
    declare readonly btnRemove: Button;
    declare readonly txtTitle: Label;
    declare readonly txtAtt: Label;
    declare readonly groupNone: Box;
    readonly scroll = new ListScroller<KarmaVO>();
    private vo!: HeroGameVO;

    constructor() {
        super("HERO_ATT_UI");
        HelpTip.create(this.btnHelp, Lang.load(HeroText.ATTRIBUTE_HELP));
        this.scroll.setPosition(461, 170, 370, 320);
        this.scroll.setRender(HeroKarmaItem, { kind: "vertical", gap: 1 });
        // HeroAttPanel.onPanel waits for this very name and takes the bond as its data.
        this.scroll.list.on("itemTap", ({ item }: { item: KarmaVO }) => EventManager.dispatchPanelEvent(this, "selectItem", item));
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnRemove]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(hero: HeroGameVO): void {
        // Stored first, because refreshAtt reads it at the end of this method.
        this.vo = hero;
        this.txtTitle.text = hero.roleInfo.name;
        // The owner's list holds the bonds of all his heroes, so those without this hero are
        // dropped.
        const bonds = hero.owner.karma.list.filter(bond => bond.baseInfo.hasHero(hero.roleInfo.id));
        this.scroll.dataList = bonds;
        this.scroll.reset();
        this.groupNone.visible = !bonds.length;
        this.refreshAtt();
    }

    refreshAtt(): void {
        this.txtAtt.text = AttUtils.lines(this.vo, SHOWN);
    }
}
