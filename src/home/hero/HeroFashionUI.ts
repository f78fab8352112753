/*
 * Pages through a hero's costumes one by one, with the figure, the name and up to four bonuses of
 * each. The flow starts in initilize, which picks a page; paging then calls changePage, which sets
 * the public vo that HeroFashionPanel acts on. After a costume is worn or taken off, refresh alone
 * is enough, since the page stays the same.
 */
import { PageCompt } from "../../core/comp/PageCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import type { FashionVO } from "../../model/lord/FashionVO";
import { HeroFashionItem } from "./HeroFashionItem";
import { HeroSkinMC } from "./HeroSkinMC";
import { showHeroName } from "./showHeroName";

/**
 * The rows are made once, so a costume's fifth attribute would have no place to show.
 */
const BONUSES = 4;

/** One costume at a time, as it looks on the hero and with what it gives. */
export class HeroFashionUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnUnlock: Button;
    declare readonly btnOn: Button;
    declare readonly btnOff: Button;
    declare readonly btnPrev: Button;
    declare readonly btnNext: Button;
    declare readonly txtTitle: Label;
    declare readonly txtName: Label;
    declare readonly txtPage: Label;
    /**
     * Set in changePage, so it has no value until the first page is shown.
     */
    vo!: FashionVO;
    private hero!: HeroGameVO;
    private readonly pages: PageCompt<FashionVO>;
    private readonly figure = new HeroSkinMC();
    private readonly items: HeroFashionItem[];

    constructor() {
        super("HERO_FASHION_UI");
        // One costume per page, which is why changePage reads just the first element.
        this.pages = new PageCompt(1, this.changePage, this);
        this.pages.gray = false;
        this.figure.position.set(236, 288);
        this.figure.scale.set(FIGURE_SCALE);
        this.figure.eventMode = "none";
        this.addChild(this.figure);
        this.items = Array.from({ length: BONUSES }, (_, i) => {
            const item = new HeroFashionItem();
            // The rows stand 60 apart, at 200, 260, 320 and 380.
            item.position.set(437, 200 + 60 * i);
            return this.addChild(item);
        });
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnUnlock, this.btnOn, this.btnOff]);
    }

    initilize(hero: HeroGameVO): void {
        const { fashion } = hero.owner;
        const { id } = hero.roleInfo;
        // Must be set before any paging, because changePage adds the hero's name to the costume's.
        this.hero = hero;
        showHeroName(this.txtTitle, hero);
        // Needs at least one costume, or changePage would find no element to read; HeroPanel tests
        // this before it opens the page.
        this.pages.dataList = fashion.getList(id);
        const worn = fashion.getActiveVO(id);
        if (worn) this.pages.gotoElementPage(worn);
        else this.pages.gotoPage(1);
    }

    refresh(): void {
        const { isOpen, isFree, isActive } = this.vo;
        this.btnUnlock.visible = !isOpen;
        this.btnOn.visible = isFree;
        this.btnOff.visible = isActive;
    }

    private changePage(): void {
        this.vo = this.pages.curPageArr[0];
        const { name, skinID, attArr } = this.vo.baseInfo;
        this.txtName.text = name + this.hero.roleInfo.name;
        this.figure.show(skinID);
        this.items.forEach((item, i) => {
            // With two attributes, rows 0 and 1 are filled, and rows 2 and 3 get null and hide.
            item.showData(attArr[i] ?? null);
        });
        this.refresh();
        SoundManager.audio.play("AUDIO_TAB");
    }
}

/** How much larger than in battle the hero is shown. */
const FIGURE_SCALE = 1.8;
