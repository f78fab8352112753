/*
 * Splits the lord's heroes over four tabs and draws the selected one with his values, equipment,
 * troop and red dots. `initilize` fills the lists and opens the first tab; `changeTab` sorts and
 * shows a list, then `select` stores the hero in `vo`. A tap in the list reaches `vo` through
 * `chooseHero` instead. Both ways end in `showHero`, which draws what depends on the selection and
 * then calls `refreshHero` and `refreshDot`. Those two can also be called alone, and do nothing
 * while `vo` is empty.
 */
import { GrailView } from "../../battle/role/GrailView";
import { ConfigGame } from "../../config/ConfigGame";
import { Feature } from "../../config/ids/Feature";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { byStrength } from "../../model/byStrength";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { HeroBodyItem } from "../equip/HeroBodyItem";
import { HeroGrailItem } from "./HeroGrailItem";
import { HeroMenuItem } from "./HeroMenuItem";
import { HeroSkinSeq } from "./HeroSkinSeq";
import { HeroText } from "./HeroText";

/** Where the seven slots stand. */
const SLOTS = [0, 76, 151, 228].map(x => [x, 0]).concat([76, 152, 228].map(x => [x, 75]));
/**
 * Fills a grid of three columns, so nine make three full rows.
 */
const TROOPS = 9;
/** The hero is drawn larger than his troop. */
const HERO_SCALE = 1.6;
const TROOP_SCALE = 0.72;
/**
 * Loyalty has to be above this to be accented: 85 is still plain, 86 is not.
 */
const LOYAL = 85;

/** All heroes, and everything about the selected one. */
export class HeroUI extends LayoutEUI {
    /** The view of the open hero window, whose hero the pages work on. */
    static get shown(): HeroUI | null {
        return Layers.getUI("HeroUI", true) as HeroUI | null;
    }

    declare readonly groupLeft: Box;
    declare readonly groupRight: Box;
    declare readonly groupHero: Box;
    declare readonly groupClose: Box;
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnTab3: Image;
    declare readonly btnArmy: Box;
    declare readonly btnHero: Box;
    declare readonly btnInfo: Image;
    declare readonly btnSkill: Image;
    declare readonly btnViscus: Image;
    declare readonly btnStar: Image;
    declare readonly btnOffice: Image;
    declare readonly btnSkin: Image;
    declare readonly btnAdd: Image;
    declare readonly btnClose: Image;
    declare readonly btnHelp: Image;
    declare readonly imgMain: Image;
    declare readonly imgExp: Image;
    declare readonly txtName: Label;
    declare readonly txtExp: Label;
    declare readonly txtBR: Label;
    declare readonly txtPow: Label;
    declare readonly txtAgi: Label;
    declare readonly txtWit: Label;
    declare readonly txtArmy: Label;
    declare readonly txtLoyal: Label;
    declare readonly txtMana: Label;
    declare readonly txtStarCur: Label;
    declare readonly txtSkillCur: Label;
    declare readonly imgLockSkin: Image;
    declare readonly txtSkin: Label;
    declare readonly imgLockViscus: Image;
    declare readonly txtViscus: Label;
    declare readonly imgLockOffice: Image;
    declare readonly txtOffice: Label;
    declare readonly imgDotSkill: Image;
    declare readonly imgDotStar: Image;
    declare readonly imgDotArmy: Image;
    declare readonly imgDotInfo: Image;

    /** The selected hero; none only while the lord has nobody. */
    vo!: HeroGameVO;
    /**
     * One list per tab, in the order of `tabImages`: index 0 for the best, then `mainAtt + 1`.
     * `splitHeroList` replaces the arrays, so look a list up when it is needed and don't hold on
     * to it.
     */
    private readonly lists: HeroGameVO[][] = [[], [], [], []];
    private readonly scroll = new ListScroller<HeroGameVO>();
    private readonly tabs: TabImgCompt;
    private readonly slots: HeroBodyItem[];
    private readonly grailItem = new HeroGrailItem();
    private readonly grail = new GrailView();
    private readonly figure = new HeroSkinSeq();
    private readonly troops: MovieClipSeq[];

    constructor() {
        super("HERO_UI", true);
        this.label = "HeroUI";
        HelpTip.create(this.btnHelp, Lang.load(HeroText.HELP));
        // The order of `SLOTS` is the order of `vo.body.list`, since `refreshHero` pairs the two
        // by index.
        this.slots = SLOTS.map(([x, y]) => this.addSlot(x, y));
        this.grailItem.position.set(35, 110);
        this.groupRight.addChild(this.grailItem);

        this.figure.position.set(40, 65);
        // The negative x scale mirrors the figure about its own origin, so that it faces the other
        // way.
        this.figure.scale.set(-HERO_SCALE, HERO_SCALE);
        this.grail.x = 90;
        this.btnHero.addChild(this.figure);
        this.btnHero.addChild(this.grail);
        this.troops = Array.from({ length: TROOPS }, (_, i) => {
            const troop = new MovieClipSeq();
            // Column from the remainder, row from the quotient: troop 5 is in column 2 and row 1,
            // at x 16 + 140 = 156 and y 36 + 60 = 96.
            troop.position.set(16 + 70 * (i % 3), 36 + 60 * Math.floor(i / 3));
            troop.scale.set(TROOP_SCALE);
            return this.btnArmy.addChild(troop);
        });

        this.showLocks();
        this.scroll.setPosition(20, 52, 200, 420);
        this.scroll.setRender(HeroMenuItem, { kind: "vertical", gap: 10 });
        this.scroll.list.on("change", this.chooseHero, this);
        this.groupLeft.addChild(this.scroll);
        this.tabs = new TabImgCompt(this.tabImages, "BTN_RADIO_UP_png", "BTN_RADIO_DOWN_png", this.changeTab, this);
        // Tells the tabs whether there is anybody to show. The list is read at the time of the
        // call, because the arrays made with the view are replaced later.
        this.tabs.checkFunc = index => this.lists[index].length > 0;
        this.initDisplayTouch([
            ...[this.btnArmy, this.btnHero, this.grailItem, this.btnInfo, this.btnSkill, this.btnViscus],
            ...[this.btnStar, this.btnOffice, this.btnSkin, this.btnAdd, this.btnClose],
        ]);
    }

    /** Selects the best hero. */
    initilize(): void {
        this.tabs.setFirstTab(0);
        this.splitHeroList();
        // Has to come last: it reads both the tab index and the lists set just before.
        this.changeTab();
    }

    /**
     * Moves the hero's figure and his troops on; they are driven from here and not by
     * `refreshHero`.
     */
    update(): void {
        this.figure.update();
        for (const troop of this.troops) troop.update();
    }

    /** Refreshes what can change while the same hero is selected. */
    refreshHero(): void {
        const { vo } = this;
        // The best list is empty when the lord has no heroes, and then `select` leaves `vo`
        // undefined.
        if (!vo) return;
        const { heroInfo, roleInfo, skillVO, grailVO, star, curLoyal } = vo;
        // The hero is still the same object with other values inside, so the list has to be told
        // to draw his row again.
        this.scroll.collection.itemUpdated(vo);
        this.txtName.textFlow = `Lv${vo.level.v} ${TxtUtils.setColor(roleInfo.name, ConstData.COLOR[heroInfo.colorIndex])}`;
        // Capped so that surplus experience can't stretch the bar: 150 of 100 gives 1, not 1.5.
        // The text rounds down, so 0.999 still reads 99% and 100% appears only when the bar is
        // full.
        const progress = Math.min(1, vo.curExp.v / vo.totalExp);
        this.txtExp.text = `${Math.floor(100 * progress)}%`;
        this.imgExp.scale.x = progress;

        this.txtBR.text = String(vo.br.v);
        // The three attributes can hold fractions, which are cut off and not rounded: 120.9 shows
        // as 120.
        this.txtPow.text = String(Math.floor(vo.pow.v));
        this.txtAgi.text = String(Math.floor(vo.agi.v));
        this.txtWit.text = String(Math.floor(vo.wit.v));
        this.txtArmy.text = String(vo.armyNum.v);
        this.txtMana.text = String(vo.mana.v);
        this.txtLoyal.text = String(curLoyal.v);
        this.txtLoyal.textColor = curLoyal.v > LOYAL ? Ink.accent : Ink.plain;
        this.txtStarCur.text = `${star.v}/${heroInfo.maxStar}`;
        this.txtSkillCur.text = `${skillVO.level.v}/${skillVO.baseInfo.maxLevel}`;

        this.slots.forEach((slot, i) => {
            slot.initData(vo.body.list[i]);
        });
        this.grailItem.initData(grailVO);
        // A hero may have no grail. The view beside him is then hidden, but it and the item are
        // still given the empty value, so neither is left out when the hero changes.
        this.grail.visible = !!grailVO;
        this.grail.initilize(grailVO);
        this.figure.show(vo.skinID);
    }

    /** Red dots on the pages where the selected hero can be improved now. */
    refreshDot(): void {
        const { vo } = this;
        if (!vo) return;
        const { skillVO, level, star, heroInfo } = vo;
        // At the highest level no further row is asked for, and `next` stays null, which keeps the
        // dot off. Otherwise the row of the coming level is judged: with the skill at 3, row 4
        // says which hero level and which goods are needed.
        const next = skillVO.isMaxLevel ? null : ConfigGame.instance.getInfo(skillVO.level.v + 1, "skill_hero");
        this.imgDotSkill.visible = !!next && level.v >= next.needLevel && !next.needVO.isLack;
        // The star is compared first, so `starNeeds` is not read at the maximum, where no step is
        // left to pay for.
        this.imgDotStar.visible = star.v < heroInfo.maxStar && !NeedUtils.isLack(heroInfo.starNeeds[star.v], false);
        this.imgDotArmy.visible = UnlockProxy.instance.isOpen(Feature.TRAIN_TROOPS) && vo.armyVO.canUpgrade;
        this.imgDotInfo.visible = this.canKarma;
    }

    /**
     * Looks through the bonds of the owner, not of the hero, for one that names this hero, is not
     * yet active, has all its heroes and can be paid. One such bond is enough. It reads `vo`
     * without a check, so a hero must be selected.
     */
    private get canKarma(): boolean {
        const { owner, roleInfo } = this.vo;
        return owner.karma.list.some(
            bond =>
                !bond.isActive && bond.baseInfo.hasHero(roleInfo.id) && bond.hasAllHero && !NeedUtils.isLack(bond.baseInfo.needArr, false),
        );
    }

    /**
     * The order must match `lists`, because the same index is used for the image, the list and the
     * tab.
     */
    private get tabImages(): Image[] {
        return [this.btnTab0, this.btnTab1, this.btnTab2, this.btnTab3];
    }

    private addSlot(x: number, y: number): HeroBodyItem {
        const slot = new HeroBodyItem();
        slot.position.set(x, y);
        // `slot.data` is read at the moment of the tap, so the event carries what the slot holds
        // then and not what it held when it was created.
        slot.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectBody", slot.data));
        return this.groupRight.addChild(slot);
    }

    /** Greys locked pages; only runs when the view is created. */
    private showLocks(): void {
        const isOpen = (id: Feature): boolean => UnlockProxy.instance.isOpen(id);
        FilterUtils.gray(this.btnAdd, !isOpen(Feature.FEED_HEROES));
        // Text and lock are opposites: for each of these pages exactly one of the two is visible.
        this.txtViscus.visible = isOpen(Feature.VISCUS);
        this.imgLockViscus.visible = !isOpen(Feature.VISCUS);
        this.txtOffice.visible = isOpen(Feature.OFFICES);
        this.imgLockOffice.visible = !isOpen(Feature.OFFICES);
    }

    /** The first tab has the ten best heroes, the others all heroes of one main attribute. */
    private splitHeroList(): void {
        const heroes = LordProxy.instance.vo.hero.sortList;
        // `slice` and `filter` make new arrays, so the sorting in `changeTab` doesn't disturb the
        // order of `sortList`.
        this.lists[0] = heroes.slice(0, 10);
        for (const main of [0, 1, 2]) {
            const list = heroes.filter(hero => hero.roleInfo.mainAtt === main);
            // Shifted by one because tab 0 belongs to the best: main attribute 0 goes to tab 1,
            // attribute 2 to tab 3. The image of an attribute nobody has is disabled.
            this.lists[main + 1] = list;
            MethodUtils.imgEnabled(this.tabImages[main + 1], list.length > 0);
        }
    }

    /** Selects a hero: among the best, or else on the tab of his kind. */
    choose(hero: HeroGameVO): void {
        // A hero outside the first ten whose main attribute is 1 is looked for on tab 2. The lists
        // must already be filled, and he must be in one of them.
        this.tabs.setFirstTab(this.lists[0].includes(hero) ? 0 : hero.roleInfo.mainAtt + 1);
        this.changeTab();
        const list = this.lists[this.tabs.selectIndex];
        // Taken only after `changeTab`, which sorts the list again and so may move him. It also
        // selects row 0 for a moment, which the next line replaces.
        const index = list.indexOf(hero);
        this.select(index);
        // Height divided by count is the average height of a row, gaps included: ten rows in 900
        // put index 4 at 360. Near the end this can lie beyond the last position, so `clamp` has
        // to follow.
        this.scroll.scrollV = (this.scroll.list.height / list.length) * index;
        this.scroll.clamp();
    }

    private changeTab(): void {
        const list = this.lists[this.tabs.selectIndex];
        // Sorts the stored array itself and not a copy, so that an index into `lists` and a row on
        // the screen mean the same hero.
        list.sort(byStrength);
        this.scroll.reset();
        this.scroll.showListDelay(list);
        // With an empty list this sets `vo` to undefined, and `showHero` hides the hero's group.
        this.select(0);
    }

    /** Selects the best hero with a weapon, if there is one. */
    showDressed(): void {
        const index = this.lists[this.tabs.selectIndex].findIndex(({ body }) => body.list[0].equip);
        // Index 0 is left out because `changeTab` has already selected it, and -1 means that
        // nobody on this tab carries a weapon.
        if (index > 0) this.select(index);
    }

    /**
     * The index counts within the current tab, so the tab has to be set before. `vo` is assigned
     * here directly and doesn't wait for the list's change event.
     */
    private select(index: number): void {
        this.scroll.list.selectedIndex = index;
        this.vo = this.lists[this.tabs.selectIndex][index];
        this.showHero();
    }

    /**
     * The way taken by a tap in the list, which brings the hero along and so needs no index. Only
     * this way plays the click; `select` stays silent.
     */
    private chooseHero({ item }: { item: HeroGameVO }): void {
        this.vo = item;
        this.showHero();
        SoundManager.audio.play("AUDIO_CLICK");
    }

    private showHero(): void {
        const { vo } = this;
        this.groupHero.visible = !!vo;
        if (!vo) return;
        // Skins are looked up with the owner, by role id, and decide whether the lock or the text
        // is shown.
        const hasFashion = vo.owner.fashion.isExist(vo.roleInfo.id);
        this.imgLockSkin.visible = !hasFashion;
        this.txtSkin.visible = hasFashion;
        this.imgMain.source = vo.roleInfo.iconMain;
        // Drawn once per selection and given to all the troop clips, so they all show the same
        // pose.
        const pose = MathUtils.checkOdds(50) ? "attack0" : "stand0";
        const clip = AssetDict.getRoleFrame(vo.armyVO.baseInfo.skinID, pose);
        for (const troop of this.troops) troop.setSquences(clip);
        this.refreshHero();
        this.refreshDot();
    }

    /**
     * Destroys the animated parts along with the view. `update` uses the same objects, so it must
     * not be called after this.
     */
    protected override overRemoveStage(): void {
        this.figure.destroy();
        this.grail.destroy();
        for (const troop of this.troops) troop.destroy();
    }
}
